import { HOUR, MINUTE } from '../../calendar.ts';
import { distance, type Spot } from '../../geography/distance.ts';

const HALF = HOUR / 2;

const isByDay = (time: number) => {
  const hour = new Date(time).getHours();
  return hour >= 9 && hour < 18;
};

/**
 * Who is where. Viewings begin on the half hour, by day. Each takes everybody who comes along an hour, and a minute for
 * each kilometre to the next one.
 */
export function openDiary() {
  const visits: { personIds: string[]; spot: Spot; time: number }[] = [];
  /** Finds a time for all of these people: the next one after that moment, or the last one before it. */
  return (personIds: string[], spot: Spot, moment: number, way: 'after' | 'before') => {
    const others = visits.filter((visit) => visit.personIds.some((id) => personIds.includes(id)));
    const isTaken = (time: number) =>
      others.some(
        (other) => Math.abs(time - other.time) < HOUR + (distance(spot, other.spot) / 1000) * MINUTE,
      );
    const step = way === 'after' ? HALF : -HALF;
    let time = Math.floor(moment / HALF) * HALF + Math.max(step, 0);
    while (!isByDay(time) || isTaken(time)) time += step;
    visits.push({ personIds, spot, time });
    return time;
  };
}
