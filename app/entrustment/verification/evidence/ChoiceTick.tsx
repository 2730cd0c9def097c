/*
 * Draws the tick beside a choice. A fixed choice looks ticked and grey, whatever `isChosen` says.
 */
import { colors } from '../../../core/theme/theme';
import { TickMark } from '../../../widgets/buttons/TickMark';

type Props = { isChosen: boolean; isFixed?: boolean };

export const ChoiceTick = ({ isChosen, isFixed = false }: Props) => (
  <TickMark
    isChosen={isChosen || isFixed}
    color={isFixed ? '#EAEAEA' : undefined}
    emptyColor={colors.faint}
  />
);
