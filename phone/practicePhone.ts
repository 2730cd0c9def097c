import { onEvent, raise } from './events';
import { Cancelled, Explained } from './Explained';
import { type Operation, operations } from './operations';
import { isPractice } from './practice/isPractice';
import { withoutIdentity } from './practice/withoutIdentity';

type Call = { seq: number; method: Operation; param?: object };
type Answer = { seq: number; success: boolean; result: unknown; message: string; isCancelled?: boolean };

const forced = new Map<Operation, unknown>();

/** Answers the app's calls to the phone, and lets testers drive it. */
export const practicePhone = {
  /** The app's calls, oldest first. */
  calls: [] as { method: string; param?: object }[],

  /** Sets the result or error of all later calls to `method`. Without one the phone answers them again. */
  answer(method: Operation, ...result: [resultOrError?: unknown]) {
    if (result.length) forced.set(method, result[0]);
    else forced.delete(method);
  },

  /** Sends the app an event of the phone, such as a tapped notification or a new chat message. */
  send: raise,

  /** Presses the hardware back key. The app sets this function. */
  back: () => {},

  /** Opens a screen by its route name. The app sets this function. */
  open: (_route: string, _params?: object) => {},

  /** Whether a tap does anything. For a moment after something has moved it may not. The app sets this function. */
  takesTaps: () => true,

  /** Whether the last tap did nothing because of that. Whoever meant it taps again. The app sets this function. */
  hasDroppedTap: () => false,

  onEvent,

  async execute({ seq, method, param }: Call, callback: (answer: Answer) => void) {
    // Release builds for phones record nothing.
    if (isPractice) practicePhone.calls.push({ method, ...(param && { param: withoutIdentity(param) }) });
    callback(await settle(method, param).then(succeeded(seq), failed(seq)));
  },
};

async function settle(method: Operation, param: object = {}) {
  if (!forced.has(method)) return operations[method](param as never);
  const answer = forced.get(method);
  if (isError(answer)) throw new Explained(answer.message);
  return answer;
}

const succeeded = (seq: number) => (result: unknown) => ({ seq, success: true, result, message: '' });
const failed = (seq: number) => (error: Error) => ({
  seq,
  success: false,
  result: undefined,
  message: error instanceof Explained ? error.message : '',
  isCancelled: error instanceof Cancelled,
});

// An error from a tester may come from another window, where `instanceof Error` is false.
const isError = (value: unknown): value is Error =>
  Object.prototype.toString.call(value) === '[object Error]';
