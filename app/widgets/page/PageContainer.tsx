import type { ReactNode } from 'react';
import { KeyboardAvoidingView, type StyleProp, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { getPageDimensions } from '../../core/native/metrics';

type Props = {
  /** By default the status bar's height. */
  paddingTop?: number;
  /** By default the height of the soft keys or the home indicator. */
  paddingBottom?: number;
  border?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

const measures = { ...getPageDimensions(), headerHeight: 44 };

function Container({ border, style, children, ...props }: Props) {
  const { top, bottom } = useSafeAreaInsets();
  const { paddingTop = top, paddingBottom = bottom } = props;
  return (
    <KeyboardAvoidingView
      behavior="padding"
      // The keyboard covers the phone's own bar, for which the page already leaves room.
      keyboardVerticalOffset={-paddingBottom}
      style={{ flex: 1 }}
    >
      <View
        style={[
          { flex: 1, paddingTop, paddingBottom },
          border && { borderWidth: 1, borderColor: 'red' },
          style,
        ]}
      >
        {children}
      </View>
    </KeyboardAvoidingView>
  );
}

/** A page as high as the window, clear of the phone's bars and the keyboard. It also publishes the page's measures. */
export const PageContainer = Object.assign(Container, measures);
