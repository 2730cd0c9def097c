import type { Operation } from '../../../phone/operations';
import { Cancelled, Explained } from '../http/failures';

type Call = { seq: number; method: Operation; param?: object };
type Answer<Result = unknown> = {
  seq: number;
  success: boolean;
  result: Result;
  message: string;
  /** Whether the broker himself has ended it. */
  isCancelled?: boolean;
};

/** What carries out the operations: a native module or the phone folder. */
export type Phone = { execute(call: Call, hear: (answer: Answer) => void): void };

const callOf = (method: Operation, param?: object): Call => ({ seq: 1, method, ...(param && { param }) });

export function callsTo(phone: Phone) {
  /** Never fails: `success` says whether it worked. */
  const call = <Result>(method: Operation, param?: object) =>
    new Promise<Answer<Result>>((resolve) => {
      try {
        phone.execute(callOf(method, param), (answer) => resolve(answer as Answer<Result>));
      } catch {
        resolve({ seq: 1, success: false, result: undefined as Result, message: '' });
      }
    });

  return {
    call,

    /** Waits for the result. Fails with the phone's message, or with `Cancelled` if the broker has ended it. */
    async ask<Result>(method: Operation, param?: object) {
      const { success, result, message, isCancelled } = await call<Result>(method, param);
      if (isCancelled) throw new Cancelled(message);
      if (!success) throw new Explained(message);
      return result;
    },

    /** Expects nothing back and never fails. */
    fire(method: Operation, param?: object) {
      try {
        phone.execute(callOf(method, param), () => {});
      } catch {
        return '';
      }
    },
  };
}
