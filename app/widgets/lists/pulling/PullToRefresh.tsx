import { useState } from 'react';
import { RefreshControl, type RefreshControlProps } from 'react-native';

import { colors } from '../../../core/theme/theme';
import { useIsFrontScreen } from '../../page/front/useIsFront';
import { pullText } from './pullText';

export type PullProps = RefreshControlProps & { loadedAt?: number };

/** Only iPhones show `title`. */
export function PullToRefresh({ loadedAt, ...props }: PullProps) {
  // An iPhone can't end a wheel on a page that is covered (react-native #41515). So it ends when the broker leaves, for
  // the rest of that pull.
  const isFront = useIsFrontScreen();
  const [wasLeft, setWasLeft] = useState(false);
  if (wasLeft ? !props.refreshing : props.refreshing && !isFront) setWasLeft(!wasLeft);
  const refreshing = props.refreshing && !wasLeft;

  return (
    <RefreshControl
      title={pullText(refreshing ? 'refreshing' : 'pulling', loadedAt)}
      titleColor={colors.faint}
      tintColor={colors.faint}
      colors={[colors.active]}
      {...props}
      refreshing={refreshing}
    />
  );
}
