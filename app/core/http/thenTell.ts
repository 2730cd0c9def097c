import { Interrupted } from './failures';

/**
 * Hands on the answer to a change and lets `tellOthers` reload whatever shows what it was about. A refusal may mean that
 * somebody else was quicker, and without an answer the office may have stored it all the same.
 */
export async function thenTell<Answer>(answer: Promise<Answer>, tellOthers: () => void) {
  let isOver = true;
  try {
    return await answer;
  } catch (error) {
    isOver = !(error instanceof Interrupted);
    throw error;
  } finally {
    if (isOver) tellOthers();
  }
}
