import { use } from 'react';
import type { TextInputProps, TextProps } from 'react-native';

import { isAndroid, isWeb } from '../native/platform';
import { namedFont } from './namedFont';

/**
 * Keeps the text size that is set on the phone from changing the app's texts: layouts
 * count on their sizes. React Native has no switch for that, and a browser needs none.
 */
export function keepTextSizes() {
  if (isWeb) return;
  const library = require('react-native');
  const { Text, TextInput, unstable_TextAncestorContext: InText } = library;

  function SteadyText({ style, ...props }: TextProps) {
    const isInText = use<boolean>(InText);
    const font = isAndroid && namedFont(style, isInText);
    return <Text allowFontScaling={false} {...props} style={font ? [style, font] : style} />;
  }
  const SteadyInput = (props: TextInputProps) => <TextInput allowFontScaling={false} {...props} />;

  Object.defineProperty(library, 'Text', { value: Object.assign(SteadyText, Text) });
  Object.defineProperty(library, 'TextInput', { value: Object.assign(SteadyInput, TextInput) });
}
