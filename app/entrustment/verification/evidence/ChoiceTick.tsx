import { IconFont } from '../../../core/theme/IconFont';
import { colors } from '../../../core/theme/theme';

type Props = { isChosen: boolean; isFixed?: boolean };

/** Whether a row of a picker is chosen. */
export const ChoiceTick = ({ isChosen, isFixed }: Props) => (
  <IconFont
    name={isChosen || isFixed ? 'xuanzhong' : 'weixuanzhong'}
    size={18}
    color={isFixed ? '#EAEAEA' : isChosen ? colors.active : colors.faint}
  />
);
