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
    isBeside,
    losesNothing,
    isClosed,
    ...leaving
  }: DraftOptions<Form> &
    LeaveOptions & {
      /** Leaving loses nothing: the input is passed on, or there is none that could be saved. */
      losesNothing?: boolean;
      /** The record can't be changed now, and so takes nothing that was typed before. */
      isClosed?: boolean;
    },
) {
  const { openedForm } = state;
  useEffect(
    () => (isClosed ? undefined : keepDraft(openedForm, { name, draft, offer, isBeside })),
    [openedForm, name, draft, offer, isBeside, isClosed],
  );
  useLeaveQuestion(state, { ...leaving, isKept: !!draft || losesNothing });
}
