/*
 * Draws the head of a visitor: the picture or a placeholder, the name on one line, and a row of
 * chips for the tags. The first chip is fixed and doesn't depend on the record. Whatever the
 * caller passes as children follows below the chips.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { colors, radius, space, text } from '../../core/theme/theme';
import { listOf } from '../../core/tool/arrays';
import { BLACKLISTED, LINKED, type VisitorDetailRecord } from '../../domain/leads/visitors';
import { Picture } from '../../widgets/media/Picture';
import { Chip } from '../Chip';

/**
 * Colours by the name of the tag, not by its id. A name that isn't here gets the orange #FB9716.
 */
const looks: Record<string, string> = { [BLACKLISTED]: '#333333', [LINKED]: '#249FE6' };

type Props = {
  /**
   * Just these three fields, so that other records which have them fit too.
   */
  visitor: Pick<VisitorDetailRecord, 'visitorName' | 'imageUrl' | 'visitorTagModels'>;
  /** Leaves room for a button after the name. */
  hasMenu?: boolean;
  /** Shown below the tags. */
  children?: ReactNode;
};

/**
 * The name of a tag is also the key of its chip, so the names within one visitor have to differ.
 * An empty `imageUrl` counts as no picture.
 */
export const VisitorHead = ({
  visitor: { visitorName, imageUrl, visitorTagModels },
  hasMenu,
  children,
}: Props) => (
  <View style={styles.head}>
    {imageUrl ? (
      <Picture url={imageUrl} size="240x240" style={styles.face} />
    ) : (
      <View style={[styles.face, styles.noFace]}>
        <Text style={styles.noFaceText}>暂无图片</Text>
      </View>
    )}
    <View style={styles.facts}>
      <Text numberOfLines={1} style={[styles.name, hasMenu && styles.besideMenu]}>
        {visitorName}
      </Text>
      <View style={styles.chips}>
        <Chip text="Velmora小程序" color={colors.active} />
        {listOf(visitorTagModels).map(({ name }) => (
          <Chip key={name} text={name} color={looks[name] ?? '#FB9716'} />
        ))}
      </View>
      {children}
    </View>
  </View>
);

/**
 * `besideMenu` keeps 24 free at the right, so a long name is cut off before it runs under the
 * button.
 */
const styles = StyleSheet.create({
  head: { flex: 1, flexDirection: 'row', gap: 12 },
  face: { width: 52, height: 52, borderRadius: radius.small },
  noFace: { alignItems: 'center', justifyContent: 'center', backgroundColor: '#DDE1E8' },
  noFaceText: { fontSize: 10, color: '#5F6672' },
  facts: { flex: 1, gap: space.tiny },
  name: { fontSize: text.medium, fontWeight: 'bold', lineHeight: 22, color: colors.text },
  besideMenu: { marginRight: 24 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 5 },
});
