/*
 * Tells whoever built the package which server addresses are missing. The names follow the
 * instructions on a line of their own, joined by the Chinese list comma: `a` and `b` read `a、b`.
 * It offers no button, since only a new build helps.
 */
import { StyleSheet, Text, View } from 'react-native';

import { colors, space, text } from '../core/theme/theme';

/** Shown instead of the app to whoever has built it without its hosts. */
export const MissingHosts = ({ names }: { names: string[] }) => (
  <View role="alert" style={styles.page}>
    <Text style={styles.title}>此安装包没有配置服务器地址</Text>
    <Text
      style={styles.text}
    >{`请在 app/core/settings.ts 中填写以 https 开头的地址后重新打包：\n${names.join('、')}`}</Text>
  </View>
);

const styles = StyleSheet.create({
  page: {
    flex: 1,
    justifyContent: 'center',
    gap: space.medium,
    padding: space.large,
    backgroundColor: colors.surface,
  },
  title: { fontSize: text.title, fontWeight: 'bold', color: colors.danger },
  text: { fontSize: text.medium, lineHeight: 24, color: colors.text },
});
