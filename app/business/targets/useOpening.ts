import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';

import { type Here, useWork } from '../../core/useWork';

type Opener = () => void;

/**
 * Looks up what is to be opened, one thing at a time, and says what went wrong. A broker who has gone on by then is
 * left where he is.
 */
export function useOpening() {
  const work = useWork();
  const navigation = useContext(NavigationContext);
  return (find: (here: Here) => Promise<Opener | undefined | void>) =>
    work(async (here) => {
      const open = await find(here);
      if (navigation?.isFocused() ?? true) open?.();
    });
}
