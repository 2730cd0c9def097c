import { hashKey } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef } from 'react';

/** Loads the same houses once more when the app asks for them at another time. What shows stays until they have come. */
export function useAskedAgain(houses: object, askedAt: number, refetch: () => unknown) {
  const id = hashKey([houses]);
  const last = useRef({ id, askedAt });
  const load = useEffectEvent(() => void refetch());
  useEffect(() => {
    if (last.current.id === id && last.current.askedAt !== askedAt) load();
    last.current = { id, askedAt };
  }, [id, askedAt]);
}
