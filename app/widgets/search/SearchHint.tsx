import { Image, StyleSheet, Text, View } from 'react-native';

import { colors, space, text } from '../../core/theme/theme';

/** Says what can be searched for, while nothing is typed yet. */
export const SearchHint = ({ children }: { children?: string }) => (
  <View style={styles.hint}>
    <Image source={require('../../assets/img/statusView/noHistory.png')} style={styles.picture} />
    <Text style={styles.text}>{children}</Text>
  </View>
);

const styles = StyleSheet.create({
  // High enough to be seen above the keyboard, also on small phones and below a title.
  hint: { alignItems: 'center', gap: space.medium, paddingTop: 32, paddingHorizontal: space.large },
  picture: { width: 120, height: 120 },
  text: { fontSize: text.normal, textAlign: 'center', color: colors.faint },
});
