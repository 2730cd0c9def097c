/*
 * Shows one rule of lead packages: its title and a paragraph for each child. The rule arrives
 * complete in the route's parameters, so nothing is loaded here.
 */
import { StyleSheet, Text } from 'react-native';

import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { ScrollView } from '../../core/theme/ScrollView';
import { colors, space, text } from '../../core/theme/theme';
import { listOf } from '../../core/tool/arrays';
import { Page } from '../../widgets/page/Page';

/**
 * The text of a paragraph is also its key, so the paragraphs of one rule have to differ from each
 * other.
 */
export const BundledRuleDetail = ({ route: { params } }: ScreenProps<'BundledRuleDetail'>) => (
  <Page title="潜客包使用规则">
    <ScrollView contentContainerStyle={styles.content}>
      <Text role="heading" style={styles.title}>
        {params.detail.title}
      </Text>
      {listOf(params.detail.children).map(({ desc }) => (
        <Text key={desc} style={styles.paragraph}>
          {desc}
        </Text>
      ))}
    </ScrollView>
  </Page>
);

const styles = StyleSheet.create({
  content: { gap: space.medium, padding: space.medium },
  title: { fontSize: text.large, fontWeight: '600', lineHeight: 26, color: colors.text },
  paragraph: { fontSize: text.medium, lineHeight: 24, color: colors.text },
});
