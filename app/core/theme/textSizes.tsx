import { isWeb } from '../native/platform';

/**
 * Keeps the text size that is set on the phone from changing the app's texts: layouts
 * count on their sizes. React Native has no switch for that, and a browser needs none.
 */
export function keepTextSizes() {
  if (isWeb) return;
  const library = require('react-native');
  for (const name of ['Text', 'TextInput']) {
    const Original = library[name];
    const Steady = (props: object) => <Original allowFontScaling={false} {...props} />;
    Object.defineProperty(library, name, { value: Object.assign(Steady, Original) });
  }
}
