/** When the hand did what is being handled, in ms. Only good to be compared with another one. */
export function eventTime() {
  'worklet';
  return Date.now();
}
