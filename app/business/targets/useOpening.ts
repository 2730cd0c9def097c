import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';

import { useWork } from '../../core/useWork';

type Opener = () => void;

/**
 * Looks up what is to be opened, one thing at a time, and says what went wrong. A broker who has gone on by then is
 * left where he is.
 */
export function useOpening() {
  const work = useWork();
  const navigation = useContext(NavigationContext);
  return (find: () => Promise<Opener | undefined | void>) =>
    work(async () => {
      const open = await find();
      if (navigation?.isFocused() ?? true) open?.();
    });
}
