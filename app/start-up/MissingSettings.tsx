/*
 * Names the settings that are missing from a build and says where each kind belongs. The
 * instructions are one string that ends in a line break, so the joined names start on a new line.
 * There is nothing to press, since the app must be built again.
 */
import { StyleSheet, Text, View } from 'react-native';

import { colors, space, text } from '../core/theme/theme';

/** Shown instead of the app to whoever has built it without its own settings. */
export const MissingSettings = ({ names }: { names: string[] }) => (
  <View role="alert" style={styles.page}>
    <Text style={styles.title}>此安装包的配置不完整</Text>
    <Text style={styles.text}>
      {'请在 app/core/settings.ts 中填写以下各项后重新打包，其中地址须以 https 开头；' +
        'ios、android 和 updates 的各项在 app.json 中，不能含有 example：\n' +
        names.join('、')}
    </Text>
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
