import type { ComponentProps } from 'react';
// eslint-disable-next-line no-restricted-syntax -- the one place that may
import { ScrollView as BareScrollView } from 'react-native';

import { forgetTouch } from '../native/touch/doubleTaps';
import { scrollsByClock } from '../native/touch/scrollsByClock';
import { useBoxInSight } from './useBoxInSight';

/**
 * What scrolls in this app. While the keyboard is open, a tap does what it is meant for: the toolkit's
 * own one, anywhere around a button, would take the first tap to close the keyboard.
 */
export const ScrollView = (props: ComponentProps<typeof BareScrollView>) => (
  <BareScrollView
    keyboardShouldPersistTaps="handled"
    onResponderGrant={forgetTouch}
    // A tap on an iPhone's clock moves nothing if it could mean more than one, such as the tabs above a list. Where two
    // scroll up and down on a screen, the lesser one has to say no.
    scrollsToTop={scrollsByClock && !props.horizontal}
    {...useBoxInSight(props)}
  />
);
