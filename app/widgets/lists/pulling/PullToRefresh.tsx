import { RefreshControl, type RefreshControlProps } from 'react-native';

import { colors } from '../../../core/theme/theme';
import { pullText } from './pullText';

export type PullProps = RefreshControlProps & { loadedAt?: number };

/** Only iPhones show `title`. */
export function PullToRefresh({ loadedAt, ...props }: PullProps) {
  return (
    <RefreshControl
      title={pullText(props.refreshing ? 'refreshing' : 'pulling', loadedAt)}
      titleColor={colors.faint}
      tintColor={colors.faint}
      colors={[colors.active]}
      {...props}
    />
  );
}
