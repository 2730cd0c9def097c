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

/**
 * What a form does when an answer comes only after the app has stopped waiting. `isCertain`: whoever has sent
 * the form has also read the answer.
 */
export type LateAnswer = { saved: (isCertain: boolean) => unknown; refused?: () => void };

const sendingOf = (routeKey: string) => `sending ${routeKey}`;

/** Called right before a save is sent. Returns what the forms of this screen do if its answer comes late. */
export function followForms(routeKey: string): Required<LateAnswer> {
  const forms: LateAnswer[] = [];
  emitNamed(sendingOf(routeKey), forms);
  return {
    saved: (isCertain) => forms.forEach((form) => void form.saved(isCertain)),
    refused: () => forms.forEach((form) => form.refused?.()),
  };
}

/** Calls `follow` whenever the form is sent. */
export function useFollowed(follow: () => LateAnswer) {
  const { key } = useRoute();
  const join = useEffectEvent((forms: LateAnswer[]) => void forms.push(follow()));
  useEffect(() => listenNamed<LateAnswer[]>(sendingOf(key), (forms) => join(forms)), [key]);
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
