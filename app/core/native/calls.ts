import type { Operation, operations } from '../../../phone/operations';
import { Cancelled, Explained } from '../http/failures';

type Call = { seq: number; method: Operation; param?: object };
type Answer<Result = unknown> = {
  seq: number;
  success: boolean;
  /** Missing if it has failed. */
  result?: Result;
  message: string;
  /** Whether the broker himself has ended it. */
  isCancelled?: boolean;
};

// The functions of `phone/operations.ts` say what each operation takes and answers.
type Operations = typeof operations;
/** Those that take nothing there still get an object, if the company's own part reads it. */
type ParamOf<Name extends Operation> = Operations[Name] extends () => unknown
  ? [param?: object]
  : Parameters<Operations[Name]>;
type ResultOf<Name extends Operation> = Awaited<ReturnType<Operations[Name]>>;

/** What carries out the operations: a native module or the phone folder. */
export type Phone = { execute(call: Call, hear: (answer: Answer) => void): void };

const callOf = (method: Operation, param?: object): Call => ({ seq: 1, method, ...(param && { param }) });

export function callsTo(phone: Phone) {
  /** Never fails: `success` says whether it worked. */
  const call = <Name extends Operation>(method: Name, ...[param]: ParamOf<Name>) =>
    new Promise<Answer<ResultOf<Name>>>((resolve) => {
      try {
        phone.execute(callOf(method, param), (answer) => resolve(answer as Answer<ResultOf<Name>>));
      } catch {
        resolve({ seq: 1, success: false, message: '' });
      }
    });

  return {
    call,

    /** Waits for the result. Fails with the phone's message, or with `Cancelled` if the broker has ended it. */
    async ask<Name extends Operation>(method: Name, ...param: ParamOf<Name>): Promise<ResultOf<Name>> {
      const { success, result, message, isCancelled } = await call(method, ...param);
      if (isCancelled) throw new Cancelled(message);
      if (!success) throw new Explained(message);
      return result as ResultOf<Name>;
    },

    /** Expects nothing back and never fails. */
    fire<Name extends Operation>(method: Name, ...[param]: ParamOf<Name>) {
      try {
        phone.execute(callOf(method, param), () => {});
      } catch {
        return '';
      }
    },
  };
}
