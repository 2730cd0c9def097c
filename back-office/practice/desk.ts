import type { Fields } from '../answers.ts';
import { type Asked, isFlat, relativePath } from '../http/request.ts';
import { openOffice } from '../office.ts';

/** `status` is that of the envelope. Without one it is the HTTP status, or 0 for a dropped connection. */
type Logged = Omit<Asked, 'form'> & { status: string | number | null };

type ForcedAnswer = {
  path: string;
  status?: string;
  message?: string;
  result?: unknown;
  http?: number;
  delay?: number;
  /** Kept back until a tester releases it. */
  isHeld?: boolean;
  released?: Promise<void>;
  /** The office does what it is asked, but its reply never arrives. */
  isLost?: boolean;
  times: number;
};

/** The office, and what testers read and set beside it. */
export const openDesk = () => ({
  office: openOffice(),
  log: [] as Logged[],
  forced: [] as ForcedAnswer[],
  held: [] as (() => void)[],
});

export type Desk = ReturnType<typeof openDesk>;

export function force(desk: Desk, { times = 1, path = '', ...answer }: Fields) {
  const released = answer.isHeld ? new Promise<void>((go) => desk.held.push(go)) : undefined;
  desk.forced.push({ ...answer, released, path: relativePath(path), times });
}

/** Lets all answers go that are held, also to requests that are still to come. */
export const release = (desk: Desk) => desk.held.splice(0).forEach((go) => go());

export function takeForced(desk: Desk, path: string) {
  const found = desk.forced.find((answer) =>
    answer.path.endsWith('*') ? path.startsWith(answer.path.slice(0, -1)) : path === answer.path,
  );
  if (found && --found.times <= 0) desk.forced.splice(desk.forced.indexOf(found), 1);
  return found;
}

/** The log keeps so many requests, and of each so many characters. */
const most = { requests: 2000, characters: 50_000 };

function shortened(body: unknown) {
  if (!isFlat(body)) return '(nested too deep to be shown)';
  const text = JSON.stringify(body);
  return text.length > most.characters ? `${text.slice(0, most.characters)}…` : body;
}

export function write(desk: Desk, { form, body, ...asked }: Asked) {
  const entry: Logged = { ...asked, body: shortened(body), status: null };
  desk.log = [...desk.log, entry].slice(-most.requests);
  return entry;
}
