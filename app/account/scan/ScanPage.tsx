/*
 * Lays out the scan pages alike: a picture with the children below it in the middle, and the
 * buttons in the footer. It holds no state; texts and actions come from the page that uses it.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { space } from '../../core/theme/theme';
import { Page } from '../../widgets/page/Page';

/**
 * `picture` is a number because that is what `require` gives for an image on a phone.
 */
type Props = { title?: string; picture: number; buttons: ReactNode; children: ReactNode };

export const ScanPage = ({ title, picture, buttons, children }: Props) => (
  <Page title={title} footer={<View style={styles.buttons}>{buttons}</View>}>
    <View style={styles.content}>
      <Image source={picture} style={styles.picture} />
      {children}
    </View>
  </Page>
);

const styles = StyleSheet.create({
  content: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.small,
    paddingHorizontal: 40,
  },
  picture: { width: 120, height: 120, marginBottom: space.small },
  buttons: { gap: space.small, padding: 30 },
});
