import { useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { emitNamed, listenNamed } from '../../../core/events';
import { loadOr, storage } from '../../../core/storage/storage';
import type { DraftKey } from '../../../core/storage/storageKeys';

const A_WEEK = 7 * 86_400_000;

/** The route keys of forms that have been sent and got no answer yet. */
const unanswered = new Set<string>();
const eventOf = (routeKey: string) => `sent ${routeKey}`;

export const mayBeSaved = (routeKey: string) => unanswered.has(routeKey);

export function noteSent(routeKey: string, isUnanswered: boolean) {
  if (isUnanswered) unanswered.add(routeKey);
  else unanswered.delete(routeKey);
  emitNamed(eventOf(routeKey), isUnanswered);
}

const sendingOf = (routeKey: string) => `sending ${routeKey}`;

/** For a save that is being sent. Call what it returns if the save turns out to have arrived after all. */
export function followForms(routeKey: string) {
  const followed: (() => void)[] = [];
  emitNamed(sendingOf(routeKey), followed);
  return () => followed.forEach((saved) => saved());
}

/** `follow` is called when the form is being sent, and what it returns if a late answer says that it was saved. */
export function useFollowed(follow: () => () => void) {
  const { key } = useRoute();
  const begin = useEffectEvent((followed: (() => void)[]) => void followed.push(follow()));
  useEffect(() => listenNamed<(() => void)[]>(sendingOf(key), (followed) => begin(followed)), [key]);
}

export const markOf = (draft: DraftKey): DraftKey => `sent ${draft}`;

/**
 * Stores beside a draft that it may have been saved. Otherwise the broker could
 * save it twice after the app has started again.
 */
export function useSentMark(draft: DraftKey | undefined) {
  const { key } = useRoute();
  useEffect(() => {
    if (!draft) return;
    const mark = markOf(draft);
    void loadOr(mark, false).then((wasSent) => wasSent && unanswered.add(key));
    const stop = listenNamed<boolean>(eventOf(key), (isUnanswered) => {
      if (isUnanswered) void storage.save({ key: mark, data: true, expires: A_WEEK });
      else void storage.remove({ key: mark });
    });
    return () => {
      stop();
      unanswered.delete(key);
    };
  }, [draft, key]);
}
