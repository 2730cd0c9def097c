import type { MeetingPlace } from '../../domain/viewings/viewings';

/** The place in a message of the map page, if it is one. */
export function placeIn(message: string): MeetingPlace | undefined {
  try {
    const { title, latitude, longitude } = JSON.parse(message) ?? {};
    if (typeof title !== 'string' || !title) return;
    const [north, east] = [latitude, longitude].map(degreesIn);
    const isWhole = north != null && east != null;
    return { title, latitude: isWhole ? north : null, longitude: isWhole ? east : null };
  } catch {
    // Pages post other things, too.
  }
}

function degreesIn(value: unknown) {
  const isNumber = typeof value === 'number' || (typeof value === 'string' && value.trim());
  return isNumber && isFinite(Number(value)) ? Number(value) : null;
}
