import { context } from '../session/context';
import { CutOff, Interrupted, Unanswered } from './failures';

/** The request was given up before it could change anything. */
const isOver = (error: unknown) => error instanceof Interrupted && !(error instanceof CutOff);

/**
 * Returns the answer to a change, and has `tellOthers` reload whatever shows the changed record.
 * That happens after a refusal, too, since a colleague may have been quicker, and without an answer,
 * since the office may have saved it all the same; then once more when the answer comes after all.
 */
export async function thenTell<Answer>(answer: Promise<Answer>, tellOthers: () => void) {
  const { managerSid } = context;
  // The next broker's screens show nothing of it.
  const tell = () => context.managerSid === managerSid && tellOthers();
  try {
    const known = await answer;
    tell();
    return known;
  } catch (error) {
    if (!isOver(error)) tell();
    tellLater(error, tell);
    throw error;
  }
}

/** Runs `tellOthers` when the answer to a change comes after the app has stopped waiting, even if it is a refusal. */
export function tellLater(error: unknown, tellOthers: () => void) {
  const tellUnlessOver = (reason: unknown) => {
    if (!isOver(reason)) tellOthers();
  };
  if (error instanceof Unanswered) void error.late?.then(() => tellOthers(), tellUnlessOver);
}
