import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colors } from '../../core/theme/theme';

/** A bar for the `FooterItem`s of one or several visitors. */
export function VisitorFooter({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  // White down to the edge of the phone, also on a grey page.
  const edge = { height: 54 + bottom, marginBottom: -bottom, paddingBottom: bottom };
  return <View style={[styles.footer, edge]}>{children}</View>;
}

const styles = StyleSheet.create({
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.line,
    backgroundColor: colors.surface,
  },
});
