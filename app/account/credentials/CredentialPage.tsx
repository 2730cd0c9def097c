import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { Page } from '../../widgets/page/Page';

export const CredentialPage = ({ title, children }: { title: string; children: ReactNode }) => (
  <Page title={title}>
    <ScrollView contentContainerStyle={styles.form} keyboardShouldPersistTaps="handled">
      {children}
    </ScrollView>
  </Page>
);

const styles = StyleSheet.create({ form: { padding: 30, paddingTop: 24, gap: 12 } });
