import type { MeetingPlace } from '../../domain/viewings/viewings';

/** The meeting place that the map page has posted, if the message is one. */
export function placeIn(message: string): MeetingPlace | undefined {
  try {
    const { title, latitude, longitude } = JSON.parse(message) ?? {};
    if (typeof title !== 'string' || !title) return;
    const [north, east] = [latitude, longitude].map(degreesIn);
    const isWhole = north != null && east != null;
    return { title, latitude: isWhole ? north : null, longitude: isWhole ? east : null };
  } catch {
    // Web pages also post messages that aren't JSON.
  }
}

function degreesIn(value: unknown) {
  const isNumber = typeof value === 'number' || (typeof value === 'string' && value.trim());
  return isNumber && isFinite(Number(value)) ? Number(value) : null;
}
