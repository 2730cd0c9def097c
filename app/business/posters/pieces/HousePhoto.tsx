/*
 * Fills a box with the picture, or centres an icon and a text in it. The picture is positioned
 * absolutely and gives the box no height, so the caller's style must do that.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';

import { IconFont } from '../../../core/theme/IconFont';
import { colors } from '../../../core/theme/theme';
import { PosterPicture } from '../PosterPicture';

type Props = { url?: string | number; style: StyleProp<ViewStyle> };

/** The first picture, or a text if there is none yet. */
export const HousePhoto = ({ url, style }: Props) => (
  <View style={[styles.photo, style]}>
    {url ? (
      <PosterPicture source={url} style={StyleSheet.absoluteFill} />
    ) : (
      <>
        <IconFont name="xiangji" size={20} color={colors.faint} />
        <Text style={styles.missing}>待拍摄</Text>
      </>
    )}
  </View>
);

/**
 * The caller's style comes after photo and can override it; overflow: 'hidden' cuts the picture to
 * the caller's radius.
 */
const styles = StyleSheet.create({
  photo: {
    overflow: 'hidden',
    flexDirection: 'row',
    gap: 6,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#ECEFF5',
  },
  missing: { fontSize: 15, color: colors.faint },
});
