/**
 * Returns the keys after `key` has been moved to a new place. Fixed rows keep
 * theirs, so it may end up in the nearest free one.
 */
export function placeAt(keys: readonly string[], fixed: readonly string[], key: string, place: number) {
  'worklet';
  const isFixed = (one: string) => fixed.includes(one);
  if (isFixed(key) || !keys.includes(key)) return [...keys];
  const slots = keys.flatMap((one, index) => (isFixed(one) ? [] : index));
  const rank = slots.reduce(
    (best, slot, index) => (Math.abs(slot - place) < Math.abs(slots[best] - place) ? index : best),
    0,
  );
  const moving = keys.filter((one) => one !== key && !isFixed(one));
  moving.splice(rank, 0, key);
  return keys.map((one) => (isFixed(one) ? one : moving.shift()!));
}
