/*
 * Describes the pictures, videos and recordings of a proof as form rows. Each description carries
 * a `none` text of its own, which is taken off before the form sees the row. The lock decides
 * between the normal row and a plain box with that text.
 */
import { StyleSheet, Text, View } from 'react-native';

import { colors, radius, text } from '../../../core/theme/theme';
import type { RoomRecord } from '../../../domain/houses/roomRecord';
import type { FormRow } from '../../../widgets/forms/FormRow';
import { evidencePictures } from '../evidenceFiles';
import { EvidenceAudioTiles } from './EvidenceAudioTiles';
import type { HouseProof } from './proof';

/** The evidence for a house. While the office checks it, nothing can be changed, and empty parts say so. */
export function evidenceRows(house: RoomRecord, isLocked: boolean, proof: HouseProof): FormRow<HouseProof>[] {
  // Each row names its `field`, by which the step below finds its files in the proof. Recordings
  // have no `maximum` here, because their picker enforces the limit.
  const rows: (FormRow<HouseProof> & { field: keyof HouseProof; none: string })[] = [
    {
      ...evidencePictures,
      label: '图片：最多可上传20张图片',
      field: 'images',
      maximum: 20,
      none: '暂无图片',
    },
    {
      label: '视频：最多上传3个视频，限制300M以内；',
      kind: 'videos',
      field: 'videos',
      maximum: 3,
      none: '暂无视频',
    },
    {
      label: '录音：最多上传3条录音，可选择过去7天内房源中的跟进录音',
      kind: 'custom',
      isHigh: true,
      field: 'recordings',
      // Draws from the values that the form passes in, not from `proof`, and replaces the whole
      // list of recordings at each change.
      draw: ({ recordings }, { change }) => (
        <EvidenceAudioTiles
          house={house}
          recordings={recordings}
          isLocked={isLocked}
          onChange={(calls) => change({ recordings: calls })}
        />
      ),
      none: '暂无录音',
    },
  ];
  // In audit with two pictures and no videos, the pictures keep their row, locked, and the videos
  // turn into a box saying 暂无视频. Without the lock an empty row stays, as it is where files are
  // added.
  return rows.map(({ none, ...row }) =>
    isLocked && !proof[row.field].length
      ? { label: row.label!, kind: 'custom', isHigh: true, draw: () => <Nothing text={none} /> }
      : { ...row, locked: () => isLocked },
  ) as FormRow<HouseProof>[];
}

const Nothing = ({ text: said }: { text: string }) => (
  <View style={styles.box}>
    <Text style={styles.text}>{said}</Text>
  </View>
);

const styles = StyleSheet.create({
  box: {
    width: 105,
    height: 80,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.small,
    backgroundColor: colors.page,
  },
  text: { fontSize: text.small, color: colors.faint },
});
