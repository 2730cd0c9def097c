type Hear = (event: string, payload?: unknown) => void;

const hearers = new Set<Hear>();

/** Tells the app that something happened on the phone. */
export const raise: Hear = (event, payload) => hearers.forEach((hear) => hear(event, payload));

export function onEvent(hear: Hear) {
  hearers.add(hear);
}
