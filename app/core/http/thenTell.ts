import { Interrupted, Unanswered } from './failures';

/**
 * Hands on the answer to a change and lets `tellOthers` reload whatever shows what it was about. A refusal may mean that
 * somebody else was quicker, and without an answer the office may have stored it all the same: once it answers after
 * all, the others hear again.
 */
export async function thenTell<Answer>(answer: Promise<Answer>, tellOthers: () => void) {
  const tellUnlessOver = (error: unknown) => {
    if (!(error instanceof Interrupted)) tellOthers();
  };
  try {
    const known = await answer;
    tellOthers();
    return known;
  } catch (error) {
    tellUnlessOver(error);
    if (error instanceof Unanswered) void error.late?.then(tellOthers, tellUnlessOver);
    throw error;
  }
}
