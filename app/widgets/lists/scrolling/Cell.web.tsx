import { type RefObject, useLayoutEffect } from 'react';
import { View, type ViewProps, type ViewStyle } from 'react-native';

type Props = ViewProps & { index: number; ref: RefObject<HTMLElement> };

/**
 * A list puts new rows in the place of old ones, anywhere among the others. Without this the Tab key would pass over some
 * and soon leave the list. Firefox and Safari don't know it yet.
 */
export function Cell({ index, ref, style, ...props }: Props) {
  useLayoutEffect(() => ref.current.parentElement!.style.setProperty('reading-flow', 'source-order'), [ref]);
  const order = { readingOrder: String(index) } as ViewStyle;
  return <View {...props} ref={ref as RefObject<never>} style={[style, order]} />;
}
