import { useState } from 'react';
import { RefreshControl, type RefreshControlProps } from 'react-native';

import { isIOS } from '../../../core/native/platform';
import { colors } from '../../../core/theme/theme';
import { useIsFrontScreen } from '../../page/front/useIsFront';
import { pullText } from './pullText';

export type PullProps = RefreshControlProps & { loadedAt?: number };

/** Only iPhones show `title`. */
export function PullToRefresh({ loadedAt, ...props }: PullProps) {
  // An iPhone can't end a wheel on a page that is covered (react-native #41515). So it ends when the broker leaves, for
  // the rest of that pull. Another tab covers the page even before that, so when he is back he gets another wheel.
  const isFront = useIsFrontScreen();
  const [wasLeft, setWasLeft] = useState(false);
  if (wasLeft ? !props.refreshing : props.refreshing && !isFront) setWasLeft(!wasLeft);
  const [wheel, setWheel] = useState({ number: 0, isStuck: false });
  if (wheel.isStuck ? isFront : isIOS && props.refreshing && !isFront)
    setWheel({ number: wheel.number + Number(wheel.isStuck), isStuck: !wheel.isStuck });
  const refreshing = props.refreshing && !wasLeft;

  return (
    <RefreshControl
      key={wheel.number}
      title={pullText(refreshing ? 'refreshing' : 'pulling', loadedAt)}
      titleColor={colors.faint}
      tintColor={colors.faint}
      colors={[colors.active]}
      {...props}
      refreshing={refreshing}
    />
  );
}
