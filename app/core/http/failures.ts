/**
 * Its message is written for the broker. Every other error speaks the program's own language, which he never gets
 * to read.
 */
export class Explained extends Error {}

/** The server answered and said no. `status` is its code. Some refusals give no reason. */
export class Refused extends Explained {
  status: string;
  result: unknown;

  constructor(status: string, message: string | null, result?: unknown) {
    super(message ?? '');
    this.status = status;
    this.result = result;
  }
}

/** The server has no such record, and so there is nothing to edit. */
export class Missing extends Explained {}

/** `ending` tells what has become of it, where that is known. */
export function needed<Record>(record: Record | null | undefined, ending = '没有信息') {
  if (!record) throw new Missing(ending);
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

/** Nobody waits any more for what was sent: what it was to save may be saved all the same. */
export class Unanswered extends RequestFailed {
  /** Settles if the answer comes after all. */
  late?: Promise<unknown>;

  /** The failure of a request that still goes on. */
  static whileGoingOn(message: string, request: Promise<unknown>) {
    const failure = new Unanswered(message);
    failure.hear(request);
    return failure;
  }

  hear(late: Promise<unknown>) {
    // The waiting may have ended twice: by the broker, and by the silence of the line.
    this.late = late.catch((error) => {
      if (error instanceof Unanswered && error.late) return error.late;
      throw error;
    });
    this.late.catch(() => {});
  }
}

/** The request was given up: its screen closed, the session ended or a face check is due. Nothing to tell. */
export class Interrupted extends Error {}

/** What to tell the broker about a failure; empty when the app is already dealing with it. */
export function failureText(error: unknown, otherwise = '当前网络异常！') {
  if (error instanceof Interrupted) return '';
  return (error instanceof Explained && error.message) || otherwise;
}
