/** Its message is written for the broker. What any other error says never leaves the phone's side. */
export class Explained extends Error {}
