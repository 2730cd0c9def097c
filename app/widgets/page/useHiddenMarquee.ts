import { useEffect } from 'react';

import { emit } from '../../core/events';

/** Takes the running notice off the home page for as long as this screen lies over it. */
export const useHiddenMarquee = () =>
  useEffect(() => {
    emit('MarqueeReset', false);
    return () => emit('MarqueeReset', true);
  }, []);
