type Transition = { target?: string; data: { closing: boolean } };

/** The keys of the screens that have last begun to go and to come. */
let going: string | undefined;
let coming: string | undefined;
const subscribers = new Set<() => void>();

const tell = () => subscribers.forEach((notify) => notify());

/**
 * For an iPhone's navigator. While a swipe back ends, the page below already takes taps (from iOS 26 on), and the upper
 * one is still the last in the state.
 */
export const swipeListeners = {
  transitionStart({ target, data: { closing } }: Transition) {
    if (closing) going = target;
    else coming = target;
    tell();
  },
  gestureCancel: ({ target }: Pick<Transition, 'target'>) => staysOpen(target),
};

/** After all, no swipe closes this screen. */
export function staysOpen(screen?: string) {
  if (screen !== going) return;
  coming = screen;
  tell();
}

/** The key of the screen that shows while this one is swiped away. */
export const uncoveredBy = (screen?: string) => (screen === going && screen !== coming ? coming : undefined);

export function onSwipe(changed: () => void) {
  subscribers.add(changed);
  return () => void subscribers.delete(changed);
}
