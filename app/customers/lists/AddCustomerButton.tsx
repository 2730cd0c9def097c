/*
 * Shows the round button that opens the customer form and hands `from` on to it. Without the right
 * `KIV_ORDER_ADD` nothing is rendered, whereas an open filter only hides the button through
 * `isHidden`.
 */
import type { Animated } from 'react-native';

import { push } from '../../core/navigation/navigation';
import { useRights } from '../../core/session/permissions';
import { RoundButton } from '../../widgets/buttons/RoundButton';
import { SlidingButtons } from '../../widgets/buttons/SlidingButtons';
import { useIsFilterOpen } from '../../widgets/filters/bar/useIsFilterOpen';

type Props = {
  slide: Animated.Value;
  /** Where the button is, for the usage points. */
  from?: string;
};

export function AddCustomerButton({ slide, from }: Props) {
  const rights = useRights();
  const isCovered = useIsFilterOpen();
  // This return has to stay below both hooks, because React needs them to run in the same order on
  // every render.
  if (!rights.holds('KIV_ORDER_ADD')) return null;
  return (
    <SlidingButtons slide={slide} isHidden={isCovered}>
      <RoundButton icon="tuoke" label="录客" onPress={() => push('AddAndModifyCustomer', { from })} />
    </SlidingButtons>
  );
}
