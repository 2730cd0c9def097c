import { emit, isHeard, listen } from '../events';
import { isIOS } from '../native/platform';
import { whenReady } from '../navigation/navigation';
import { context } from './context';
import { loadPerson } from './person';

/** In ms. If the session ends this soon after a tap on a notification, it was over before, as in the morning. */
const AT_ONCE = 30_000;

type Payload = Record<string, unknown> | undefined;
type Tapped = { payload: Payload; by: ReturnType<typeof loadPerson>; at: number };
let last: Tapped | undefined;
/** He has to sign in before he can read it, or is just doing so. */
let waiting: Tapped | undefined;
let hasTapped = false;

/** Whether the broker has tapped a notification since the app was started. */
export const hasTappedNotification = () => hasTapped;

/** For the start of the app: an iPhone tells of the notification that has started it at once, and only once. */
export function hearTappedNotifications() {
  listen('pushNotificationTaped', (notice) => {
    hasTapped = true;
    const payload = isIOS ? notice : (notice?.extras as Payload);
    // Lets the screens that are just opening subscribe first.
    whenReady(() => setTimeout(() => tapNotification(payload), 20));
  });
}

/** Opens a tapped notification. On the sign-in screen it waits until its broker has signed in. */
export function tapNotification(payload: Payload) {
  hasTapped = true;
  last = { payload, by: loadPerson(), at: Date.now() };
  if (context.managerSid && isHeard('OpenNotification')) emit('OpenNotification', payload);
  else waiting = last;
}

listen('sessionEnded', () => {
  if (last && Date.now() - last.at < AT_ONCE) waiting = last;
  last = undefined;
});

/** For a broker who has just signed in. Another one must not read it, if the phone knows whose it was. */
export async function openWaitingNotification() {
  const missed = waiting;
  waiting = undefined;
  if (!missed) return;
  const { id } = await missed.by;
  if (!id || id === (await loadPerson()).id) tapNotification(missed.payload);
}
