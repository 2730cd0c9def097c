/** An error whose message is written for the broker. He never gets to read the messages of other errors. */
export class Explained extends Error {}

/** The status of a refusal to a broker without the right. */
export const NO_RIGHT = 'E0007';

/** The server answered and said no. `status` is its code. Some refusals give no reason. */
export class Refused extends Explained {
  status: string;
  result: unknown;

  constructor(status: string, message: string | null, result?: unknown) {
    super(message || (status === NO_RIGHT ? '权限不足' : ''));
    this.status = status;
    this.result = result;
  }
}

/** The server has no such record, and so there is nothing to edit. */
export class Missing extends Explained {}

/** Returns the record, or throws `Missing` if there is none, with a message that says what has become of it. */
export function needed<Record>(record: Record | null | undefined, message = '没有信息') {
  if (!record) throw new Missing(message);
  return record;
}

/** No usable answer came. `http` is the HTTP status, if there was one. */
export class RequestFailed extends Explained {
  http?: number;

  constructor(message: string, http?: number) {
    super(message);
    this.http = http;
  }
}

/**
 * The request went out, but the app has stopped waiting for the answer. The server
 * may have saved it all the same.
 */
export class Unanswered extends RequestFailed {
  /** Settles when the answer comes after all. */
  late?: Promise<unknown>;

  /** The failure of a request that still goes on. */
  static whileGoingOn(message: string, request: Promise<unknown>) {
    const failure = new Unanswered(message);
    failure.hear(request);
    return failure;
  }

  hear(late: Promise<unknown>) {
    // The app may stop waiting twice: first the broker does, then the connection times
    // out. The second failure has its own `late`.
    this.late = late.catch((error) => {
      if (error instanceof Unanswered && error.late) return error.late;
      throw error;
    });
    this.late.catch(() => {});
  }
}

/**
 * The request was given up because its screen closed, the session ended or a face
 * check is due. The broker isn't told.
 */
export class Interrupted extends Error {}

/** A save that was interrupted after it had been sent. The server may have stored it all the same. */
export class CutOff extends Interrupted {}

/** The broker has closed what the phone had opened for him. He knows, so nothing is told. */
export class Cancelled extends Interrupted {}

/** Whether the server may have stored a change all the same. */
export const mayBeStored = (error: unknown) => error instanceof Unanswered || error instanceof CutOff;

/**
 * What to tell the broker about a failure; empty when the app is already dealing with it. `otherwise` is for refusals
 * without a reason and for faults of the app: a failure of the line always has a text of its own.
 */
export function failureText(error: unknown, otherwise = '操作失败') {
  if (error instanceof Interrupted) return '';
  return (error instanceof Explained && error.message) || otherwise;
}
