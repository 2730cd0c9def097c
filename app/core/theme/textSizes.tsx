import { isWeb } from '../native/platform';

/**
 * Every layout counts on the sizes of its texts, so the text size that is set on the phone changes none of them.
 * React Native has no switch for that, and a browser needs none.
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
