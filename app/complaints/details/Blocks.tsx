/*
 * Draws a list of blocks from top to bottom, each with a table of facts, then optional content,
 * then optional evidence files. The helpers build lines that hide themselves when their value is
 * missing, so callers can pass on incomplete records without checking them first.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { NARROWNESS } from '../../core/theme/ScreenRatio';
import { colors, space, text } from '../../core/theme/theme';
import { isEmpty } from '../../core/tool/emptiness';
import type { Evidence } from '../../domain/complaints/complaintRecord';
import { type Fact, FactTable } from '../../widgets/details/FactTable';
import { FormStyles } from '../../widgets/forms/FormStyles';
import { UploadGrid } from '../../widgets/uploads/tiles/UploadGrid';

/** Some lines of a complaint or an appeal, with evidence. */
export type Block = {
  /**
   * Serves as the React key, so it must be unique within one list of blocks.
   */
  key: string;
  /** Leaves a gap above. */
  isApart?: boolean;
  facts: Fact[];
  /** Replaces texts, below the lines. */
  below?: ReactNode;
  /**
   * The title is written without its colon, which is added when it is drawn.
   */
  evidence?: Evidence & { title: string };
};

/** A line that is hidden if its value is missing. */
export const known = (label: string, value: string | null | undefined): Fact => ({
  label,
  text: value,
  shown: !isEmpty(value),
});

/**
 * Both lines hide on their own, so a matter that is not yet decided gives a block without visible
 * lines.
 */
export const handling = (time: string | null | undefined, result: string | null | undefined) => [
  known('处理时间：', time),
  known('处理结果：', result),
];

/**
 * Keeps the order of the list. A missing `below` or `evidence` leaves no empty padding behind,
 * because its wrapper is left out with it.
 */
export const Blocks = ({ blocks }: { blocks: Block[] }) => (
  <View style={styles.blocks}>
    {blocks.map(({ key, isApart, facts, below, evidence }) => (
      <View key={key} style={[styles.block, isApart && styles.apart]}>
        <FactTable labelWidth={80} facts={facts} />
        {below && <View style={styles.below}>{below}</View>}
        {evidence && <EvidenceFiles {...evidence} />}
      </View>
    ))}
  </View>
);

function EvidenceFiles({ title, imageModels, videoModels }: NonNullable<Block['evidence']>) {
  // Either list may be missing or null. Images come before videos, so two images and one video
  // give a grid of three with the video last.
  const files = [...(imageModels ?? []), ...(videoModels ?? [])];
  // Without files the title is dropped as well, so callers may pass evidence that turns out to be
  // empty.
  if (!files.length) return null;
  return (
    <View style={styles.evidence}>
      <Text style={styles.title}>{title + '：'}</Text>
      <View style={FormStyles.files}>
        <UploadGrid disabled items={files} uploads={[]} change={() => {}} addText="" sources={{}} />
      </View>
    </View>
  );
}

/**
 * The gap of a block set apart is mostly its top border, 10 thick and in the colour `colors.page`.
 */
const styles = StyleSheet.create({
  blocks: { paddingTop: space.small },
  below: { paddingTop: 10, paddingHorizontal: space.medium },
  block: { paddingVertical: 6 },
  apart: {
    marginTop: space.small,
    paddingTop: space.medium,
    borderTopWidth: 10,
    borderTopColor: colors.page,
  },
  evidence: { gap: 11, paddingTop: 10, paddingHorizontal: space.medium },
  title: { fontSize: text.normal * NARROWNESS, color: colors.faint },
});
