/*
 * Shows a fixed page of two sections: the numbered rules for survey photos, and examples of bad
 * photos with a caption above each picture. Both lists come from guideTexts, so a new rule or
 * example needs no change here. The text of a rule and the file name of an example serve as React
 * keys and must be unique within their list.
 */
import { StyleSheet, Text, View } from 'react-native';

import { settings } from '../../core/settings';
import { ScrollView } from '../../core/theme/ScrollView';
import { colors, radius, space, text } from '../../core/theme/theme';
import { Picture } from '../../widgets/media/Picture';
import { Page } from '../../widgets/page/Page';
import { badExamples, rules } from './guideTexts';

/**
 * The pictures come from the production web host whatever environment the app runs in. File names
 * are appended directly, so the slash at the end is needed.
 */
const folder = settings.environments.production.webHost + '/mobile/davur/webView/';

/** Rules and examples for the photos of a survey. */
export const AppointGuide = () => (
  <Page title="实勘指引" background={colors.page}>
    <ScrollView>
      <View style={styles.section}>
        <Text role="heading" style={styles.title}>
          上传规则
        </Text>
        {rules.map((rule, index) => (
          <View key={rule} style={styles.rule}>
            <Text style={styles.number}>{index + 1}.</Text>
            <Text style={styles.text}>{rule}</Text>
          </View>
        ))}
      </View>
      <View style={[styles.section, styles.examples]}>
        <Text role="heading" style={styles.title}>
          错误示例
        </Text>
        {badExamples.map(([caption, name]) => (
          <View key={name} style={styles.example}>
            <Text style={styles.caption}>{caption}</Text>
            <Picture url={folder + name} style={styles.picture} />
          </View>
        ))}
      </View>
    </ScrollView>
  </Page>
);

/**
 * The fixed width of the number lines up the rule texts, and `flex: 1` lets a long rule wrap
 * beside its number.
 */
const styles = StyleSheet.create({
  section: { gap: space.medium, padding: space.medium, backgroundColor: colors.surface },
  examples: { marginTop: 10 },
  title: { fontSize: text.large, fontWeight: '600', color: colors.text },
  rule: { flexDirection: 'row', gap: space.tiny },
  number: { width: 18, fontSize: text.normal, lineHeight: 22, color: colors.active },
  text: { flex: 1, fontSize: text.normal, lineHeight: 22, color: colors.text },
  example: { gap: space.small },
  caption: { fontSize: text.normal, color: colors.danger },
  picture: { width: '100%', height: 172, borderRadius: radius.small },
});
