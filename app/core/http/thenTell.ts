import { Interrupted, Unanswered } from './failures';

/**
 * Returns the answer to a change, and has `tellOthers` reload whatever shows the changed record.
 * That happens after a refusal, too, since a colleague may have been quicker, and without an answer,
 * since the office may have saved it all the same; then once more when the answer comes after all.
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
