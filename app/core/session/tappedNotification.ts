import { emit, listen } from '../events';
import { context } from './context';
import { loadPerson } from './person';

/** In ms. If the session ends this soon after a tap on a notification, it was over before, as in the morning. */
const AT_ONCE = 30_000;

type Payload = Record<string, unknown> | undefined;
type Tapped = { payload: Payload; by: ReturnType<typeof loadPerson>; at: number };
let last: Tapped | undefined;
/** He has to sign in before he can read it. */
let waiting: Tapped | undefined;

/** Opens a tapped notification. On the sign-in screen it waits until its broker has signed in. */
export function tapNotification(payload: Payload) {
  last = { payload, by: loadPerson(), at: Date.now() };
  if (context.managerSid) emit('OpenNotification', payload);
  else waiting = last;
}

listen('sessionEnded', () => {
  if (last && Date.now() - last.at < AT_ONCE) waiting = last;
  last = undefined;
});

/** For a broker who has just signed in. */
export async function openWaitingNotification() {
  const missed = waiting;
  waiting = undefined;
  if (missed && (await missed.by).id === (await loadPerson()).id) tapNotification(missed.payload);
}
