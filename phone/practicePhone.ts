import { onEvent, raise } from './events';
import { Explained } from './Explained';
import { operations } from './operations';
import { isPractice } from './practice/isPractice';
import { withoutIdentity } from './practice/withoutIdentity';

type Call = { seq: number; method: string; param?: object };
type Answer = { seq: number; success: boolean; result: unknown; message: string };

const forced = new Map<string, unknown>();

/** The phone's side of the bridge, and the handle with which a tester drives it. */
export const practicePhone = {
  /** Every operation that the app asked for, oldest first. */
  calls: [] as { method: string; param?: object }[],

  /** Settles every later call of the operation with this result, or fails it with this error. Without either, it works again. */
  answer(method: string, ...result: [resultOrError?: unknown]) {
    if (result.length) forced.set(method, result[0]);
    else forced.delete(method);
  },

  /** Raises an event of the phone: a tapped notice, a new chat message. */
  send: raise,

  /** The hardware back key. The app says what it does. */
  back: () => {},

  /** Opens any screen by its name. The app says how. */
  open: (_route: string, _params?: object) => {},

  onEvent,

  async execute({ seq, method, param }: Call, callback: (answer: Answer) => void) {
    // Nobody drives a release build, and nothing is recorded there.
    if (isPractice) practicePhone.calls.push({ method, ...(param && { param: withoutIdentity(param) }) });
    callback(await settle(method, param).then(succeeded(seq), failed(seq)));
  },
};

async function settle(method: string, param: object = {}) {
  if (!forced.has(method)) return operations[method]?.(param as never);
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
});

// A tester's errors come from another window, where "Error" is another class.
const isError = (value: unknown): value is Error =>
  Object.prototype.toString.call(value) === '[object Error]';
