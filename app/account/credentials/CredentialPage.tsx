/*
 * Puts the fields of a credential form into a scroll view on a titled page, so that a low screen
 * still reaches all of them.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { ScrollView } from '../../core/theme/ScrollView';
import { Page } from '../../widgets/page/Page';

export const CredentialPage = ({ title, children }: { title: string; children: ReactNode }) => (
  <Page title={title}>
    <ScrollView contentContainerStyle={styles.form}>{children}</ScrollView>
  </Page>
);

const styles = StyleSheet.create({ form: { padding: 30, paddingTop: 24, gap: 12 } });
