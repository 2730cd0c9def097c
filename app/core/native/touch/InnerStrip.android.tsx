import type { ScrollViewProps } from 'react-native';
// eslint-disable-next-line no-restricted-syntax -- here the outermost strip takes a finger, unless a gesture comes first
import { ScrollView } from 'react-native-gesture-handler';

import { forgetTouch } from './doubleTaps';

export const InnerStrip = (props: ScrollViewProps) => (
  <ScrollView keyboardShouldPersistTaps="handled" onResponderGrant={forgetTouch} {...props} />
);
