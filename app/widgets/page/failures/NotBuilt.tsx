/*
 * Shows a page titled with the current route's name and a line saying that it is under
 * construction.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { StyleSheet, Text } from 'react-native';

import { colors, text } from '../../../core/theme/theme';
import { Page } from '../Page';

/** Stands in for a screen that is still to be built. */
export function NotBuilt() {
  const { name } = useRoute();
  // In a tab navigator `null` leaves the arrow's place empty; `undefined` makes `Page` draw its
  // back button.
  const isTab = useNavigation().getState()?.type === 'tab';
  return (
    <Page title={name} left={isTab ? null : undefined}>
      <Text style={styles.text}>{'“' + name + '”正在建设中'}</Text>
    </Page>
  );
}

const styles = StyleSheet.create({
  text: { marginTop: 160, textAlign: 'center', fontSize: text.normal, color: colors.muted },
});
