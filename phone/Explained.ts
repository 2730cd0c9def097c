/** An error whose message the broker may read. Messages of all other errors stay on the phone's side. */
export class Explained extends Error {}

/** The broker has closed what he was asked, or stopped what was going on. */
export class Cancelled extends Explained {
  constructor() {
    super('已取消');
  }
}
