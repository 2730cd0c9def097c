/*
 * Draws a tile that can be tapped in place of a code. It shares `tileStyles` with the photo tiles
 * and so lines up with them. It keeps no state: the caller decides when it appears and what a tap
 * loads.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { colors, space, text } from '../../core/theme/theme';
import { tileStyles } from '../../widgets/uploads/tiles/tileStyles';

/** Shown among the photos if a code couldn't be loaded. A tap tries again. */
export const MissingCode = ({ onPress }: { onPress: () => void }) => (
  <Pressable role="button" onPress={onPress} style={tileStyles.column}>
    <View style={[tileStyles.tile, styles.tile]}>
      <Text style={styles.missing}>二维码加载失败</Text>
      <Text style={styles.again}>重新加载</Text>
    </View>
  </Pressable>
);

const styles = StyleSheet.create({
  tile: { gap: space.tiny },
  missing: { fontSize: text.small, color: colors.muted },
  again: { fontSize: text.small, fontWeight: 'bold', color: colors.active },
});
