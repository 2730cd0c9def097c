/*
 * Fills a window with the contacts of a house or product, the remaining looks for today and a
 * button to close it. One `useNumberLooks` serves all rows: a press in a row goes to its `look`,
 * and the counts that come back appear in the single line above the list. Rows therefore hold no
 * counts of their own.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useRights } from '../../../core/session/permissions';
import { IconFont } from '../../../core/theme/IconFont';
import { ScrollView } from '../../../core/theme/ScrollView';
import { colors, space } from '../../../core/theme/theme';
import { isFigure } from '../../../core/tool/numbers';
import { ThemedButton } from '../../../widgets/buttons/ThemedButton';
import { AppWindow } from '../../../widgets/dialogs/windows/AppWindow';
import { Backdrop } from '../../../widgets/dialogs/windows/Backdrop';
import { DarkStatusBar } from '../../../widgets/page/front/LightStatusBar';
import { ContactRow } from './ContactRow';
import type { ContactSource } from './contactSource';
import { useNumberLooks } from './useNumberLooks';

type Props = { source: ContactSource; visible: boolean; onClose: () => void };

/** The contacts whom the broker can call. Looking up a number counts against a daily limit. */
export function ContactSheet({ source, visible, onClose }: Props) {
  // The right to real numbers is asked for here and passed down, so that the rows needn't know
  // about permissions.
  const { holds } = useRights();
  // `visible` lets the hook load the counts each time the sheet opens, if the source has
  // `countsAtOnce`. For other sources `left` stays undefined until the office has answered a first
  // look.
  const { left, look } = useNumberLooks(source, visible);
  // The window reaches under the status bar and the bottom edge, so the insets are added to the
  // sheet's own padding. With a top inset of 47, the title starts 87 below the edge.
  const { top, bottom } = useSafeAreaInsets();
  return (
    <AppWindow visible={visible} onBack={onClose}>
      <DarkStatusBar />
      {/* Or Enter would look up the first number. */}
      <Backdrop isDark={false} />
      <View style={[styles.sheet, { paddingTop: top + 40, paddingBottom: bottom + 23 }]}>
        <Text role="heading" style={styles.title}>
          联系房源
        </Text>
        {/* Keeps its height while it is empty: if the rows moved, brokers would press the wrong one. */}
        <Text style={styles.left}>
          {left && (
            <>
              今日还可查看:
              <Amount count={left.virtualNumberCount}>套房源小号号码</Amount>
              <Amount count={left.realNumberCount}>套房源真实号码</Amount>
            </>
          )}
        </Text>
        <ScrollView style={styles.list}>
          {source.contacts.map((contact) => (
            <ContactRow
              key={contact.contactId}
              source={source}
              contact={contact}
              hasRealNumbers={holds('REAL_NUMBER_PARAMETER_SELECT')}
              onLook={look}
            />
          ))}
        </ScrollView>
        <ThemedButton type="view" accessibilityLabel="关闭" onPress={onClose} style={styles.close}>
          <IconFont name="guanbi" size={30} color={colors.faint} />
        </ThemedButton>
      </View>
    </AppWindow>
  );
}

/**
 * A kind that is switched off has no count, and one that the server left out arrives as NaN.
 * `isFigure` decides whether there is something to show, and its false renders nothing, so the
 * other kind can still stand alone.
 */
const Amount = ({ count, children }: { count: number | undefined; children: string }) =>
  isFigure(count) && (
    <>
      <Text style={styles.amount}>{` ${count} `}</Text>
      {children}
    </>
  );

/**
 * The `minHeight` of `left` equals its line height, which reserves exactly one line before the
 * counts arrive. The list takes the height that remains, which keeps the close button below it
 * however many contacts there are.
 */
const styles = StyleSheet.create({
  sheet: {
    flex: 1,
    paddingHorizontal: space.medium,
    backgroundColor: colors.surface,
  },
  title: { fontSize: 23, fontWeight: 'bold', color: colors.text },
  left: { minHeight: 18, marginTop: space.small, fontSize: 12, lineHeight: 18, color: '#878C98' },
  amount: { color: colors.price },
  list: { flex: 1, marginVertical: space.medium },
  close: { alignSelf: 'center' },
});
