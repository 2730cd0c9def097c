import { useEffect } from 'react';

import { type LeaveOptions, useLeaveQuestion } from './leaving/useLeaveQuestion';
import { type DraftOptions, keepDraft } from './record/keepDraft';
import type { FormState } from './useForm';

/** Stores what a broker writes in case the session or the app ends, and asks before he leaves it behind. */
export function useKeptInput<Form extends object>(
  state: FormState<Form>,
  {
    name,
    draft,
    offer,
    isHandedOn,
    isClosed,
    ...leaving
  }: DraftOptions &
    LeaveOptions & {
      /** Leaving passes the input on, so that it needs no question. */
      isHandedOn?: boolean;
      /** The record can't be changed now, and so takes nothing that was typed before. */
      isClosed?: boolean;
    },
) {
  const { own } = state;
  useEffect(
    () => (isClosed ? undefined : keepDraft(own, { name, draft, offer })),
    [own, name, draft, offer, isClosed],
  );
  useLeaveQuestion(state, { ...leaving, isKept: !!draft || isHandedOn });
}
