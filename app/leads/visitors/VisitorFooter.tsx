import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { screen } from '../../core/native/metrics';
import { colors } from '../../core/theme/theme';

/** A bar for the `FooterItem`s of one or several visitors. */
export const VisitorFooter = ({ children }: { children: ReactNode }) => (
  <View style={styles.footer}>{children}</View>
);

const styles = StyleSheet.create({
  footer: {
    // White down to the edge of the phone, also on a grey page.
    height: 54 + screen.statusButtonHeight,
    marginBottom: -screen.statusButtonHeight,
    paddingBottom: screen.statusButtonHeight,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.line,
    backgroundColor: colors.surface,
  },
});
