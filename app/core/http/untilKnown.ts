import { Unanswered } from './failures';

/**
 * Returns the answer to a change that the same tap would take back, such as that of a switch. If the answer is lost,
 * `isDone` asks the office whether the change has arrived: told of a failure, the broker would tap again and undo it.
 */
export async function untilKnown<Answer>(answer: Promise<Answer>, isDone: () => Promise<boolean>) {
  try {
    return await answer;
  } catch (error) {
    if (error instanceof Unanswered && (await isDone().catch(() => false))) return true;
    throw error;
  }
}
