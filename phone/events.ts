type Hear = (event: string, payload?: unknown) => void;

const hearers = new Set<Hear>();

/** Sends the app an event of the phone. */
export const raise: Hear = (event, payload) => hearers.forEach((hear) => hear(event, payload));

export function onEvent(hear: Hear) {
  hearers.add(hear);
}
