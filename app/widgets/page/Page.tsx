import type { ReactNode } from 'react';
import {
  type GestureResponderEvent,
  KeyboardAvoidingView,
  StyleSheet,
  Text,
  useWindowDimensions,
  View,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colors, text } from '../../core/theme/theme';
import { BackButton } from './BackButton';

type Props = {
  title?: string;
  /** Shown instead of the title, as wide as the page: a box that opens a search, say. */
  box?: ReactNode;
  /** Shown to the right of the title, usually a `ThemedButton` of type `text`. */
  right?: ReactNode;
  /** Shown instead of the back arrow; `null` leaves its place empty. */
  left?: ReactNode;
  onBackPress?: (event: GestureResponderEvent) => void;
  /** Shown below the content without scrolling, like the main button of a form. */
  footer?: ReactNode;
  background?: string;
  /** The content makes room for the keyboard itself. */
  isLifted?: boolean;
  children?: ReactNode;
};

/** The frame of a screen: header, content and footer, clear of the phone's bars. */
export function Page({
  title,
  box,
  right,
  left,
  onBackPress,
  footer,
  background = colors.surface,
  isLifted,
  children,
}: Props) {
  const { top, bottom } = useSafeAreaInsets();
  const isLong = (title?.length ?? 0) > 12;
  return (
    <KeyboardAvoidingView
      behavior="padding"
      enabled={!isLifted}
      // The keyboard covers the phone's own bar, for which the page already leaves room.
      keyboardVerticalOffset={-bottom}
      style={styles.window}
    >
      <View style={[styles.page, { paddingBottom: bottom, backgroundColor: background }]}>
        <View style={[styles.header, { height: top + HEADER, paddingTop: top }]}>
          <View style={box ? undefined : styles.left}>
            {left === undefined ? <BackButton onBackPress={onBackPress} /> : left}
          </View>
          {box ? (
            <View style={styles.box}>{box}</View>
          ) : (
            !!title && (
              <Text role="heading" numberOfLines={1} style={[styles.title, isLong && styles.longTitle]}>
                {title}
              </Text>
            )
          )}
          <View style={box ? styles.besideBox : styles.right}>{right}</View>
        </View>
        <View style={styles.content}>{children}</View>
        {footer}
      </View>
    </KeyboardAvoidingView>
  );
}

const HEADER = 44;

/** The height below the header, between the phone's bars. */
export function usePageRoom() {
  const { top, bottom } = useSafeAreaInsets();
  return useWindowDimensions().height - top - HEADER - bottom;
}

const styles = StyleSheet.create({
  window: { flex: 1 },
  page: { flex: 1 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: colors.surface,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#d9d8d9',
  },
  // Equal sides keep the title in the middle whatever stands beside it.
  left: { flex: 1, alignItems: 'flex-start', paddingRight: 15 },
  right: { flex: 1, alignItems: 'flex-end', paddingRight: 15 },
  box: { flex: 1 },
  besideBox: { minWidth: 15, alignItems: 'flex-end', paddingRight: 15 },
  title: { maxWidth: '64%', fontSize: text.large, fontWeight: 'bold', color: colors.text },
  longTitle: { fontSize: 13 },
  content: { flex: 1 },
});
