/** An error whose message the broker may read. Messages of all other errors stay on the phone's side. */
export class Explained extends Error {}
