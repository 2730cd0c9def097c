import { HOUR } from '../../calendar.ts';

const HALF = HOUR / 2;

const isByDay = (time: number) => {
  const hour = new Date(time).getHours();
  return hour >= 9 && hour < 18;
};

/** Who is where. Viewings begin on the half hour, by day, and each takes everybody who comes along an hour. */
export function openDiary() {
  const taken = new Set<string>();
  /** Finds a time for all of these people: the next one after that moment, or the last one before it. */
  return (personIds: string[], moment: number, way: 'after' | 'before') => {
    const slotsAt = (time: number) => personIds.flatMap((id) => [`${id} ${time}`, `${id} ${time + HALF}`]);
    const step = way === 'after' ? HALF : -HALF;
    let time = Math.floor(moment / HALF) * HALF + Math.max(step, 0);
    while (!isByDay(time) || slotsAt(time).some((slot) => taken.has(slot))) time += step;
    slotsAt(time).forEach((slot) => taken.add(slot));
    return time;
  };
}
