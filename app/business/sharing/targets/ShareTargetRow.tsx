/*
 * Draws a row of round buttons, one for each target that the caller names, and reports which one
 * was pressed. The keys of `names` decide which buttons appear, and its values are their labels.
 * Icons and colors come from `looks`, while `platforms` holds separate names for the statistics,
 * so a label can change without changing what is counted.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { IconFont } from '../../../core/theme/IconFont';
import type { IconName } from '../../../core/theme/iconGlyphs';
import { colors, space, text } from '../../../core/theme/theme';

/**
 * Also the keys by which a WeChat payload is picked. A new target needs an entry in both records
 * below, or the types no longer fit.
 */
export type ShareTarget = 'friend' | 'moments' | 'album';

/** Names in the office's statistics. */
export const platforms: Record<ShareTarget, string> = {
  friend: '微信好友',
  moments: '朋友圈',
  album: '保存相册',
};

const looks: Record<ShareTarget, { icon: IconName; color: string }> = {
  friend: { icon: 'weixin', color: '#3DBD5D' },
  moments: { icon: 'pengyouquan', color: '#F6A23B' },
  album: { icon: 'baocunxiangce', color: colors.accent },
};

/**
 * The buttons follow the order of the keys in `names`. A key with an undefined value would still
 * get a button, without a label, so a target that isn't offered must be left out altogether.
 */
type Props = {
  /** The targets to offer, with their names. */
  names: Partial<Record<ShareTarget, string>>;
  /**
   * Called on every press. The row doesn't hold back a second tap during sending; the sheet that
   * uses it does.
   */
  onPress: (target: ShareTarget) => void;
};

/** Buttons for the places to which something can be sent. */
export const ShareTargetRow = ({ names, onPress }: Props) => (
  <View style={styles.row}>
    {(Object.keys(names) as ShareTarget[]).map((target) => (
      <Pressable key={target} role="button" onPress={() => onPress(target)} style={styles.target}>
        <View style={[styles.icon, { backgroundColor: looks[target].color }]}>
          <IconFont name={looks[target].icon} size={24} color={colors.surface} />
        </View>
        <Text style={styles.name}>{names[target]}</Text>
      </Pressable>
    ))}
  </View>
);

/**
 * Three targets of a third each fill the row, and fewer are centered. The radius of 22 is half of
 * 44, which makes the icon's background a circle.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  target: { width: '33.3%', alignItems: 'center', gap: space.small },
  icon: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center', borderRadius: 22 },
  name: { fontSize: text.small, color: colors.text },
});
