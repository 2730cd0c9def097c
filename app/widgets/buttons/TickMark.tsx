import { IconFont } from '../../core/theme/IconFont';
import { colors } from '../../core/theme/theme';

type Props = { isChosen: boolean; size?: number; color?: string; emptyColor?: string };

/** A ticked disc for what is chosen, an empty circle for what isn't. */
export const TickMark = ({
  isChosen,
  size = 18,
  color = colors.active,
  emptyColor = colors.prompt,
}: Props) => (
  <IconFont
    name={isChosen ? 'xuanzhong' : 'weixuanzhong'}
    size={size}
    color={isChosen ? color : emptyColor}
  />
);
