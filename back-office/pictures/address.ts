// Records are the same for every phone, but each phone reaches this server under another host. So they hold
// this one, and replies put the real one in its place.
const HERE = 'http://practice-office';

export const withHost = (text: string, origin: string) => text.replaceAll(HERE, origin);
export const withoutHost = (text: string, origin: string) => text.replaceAll(origin, HERE);

/** The address of a picture, an uploaded file or a page of this server. */
export const address = (path: string) => HERE + path;

/**
 * An invented picture: the same name always gives the same one. `kind` is one of the drawings in `gallery.ts`. The app
 * puts the size in place of {size}.
 */
export const picture = (kind: string, name: string | number) =>
  address(`/pictures/${kind}/${encodeURIComponent(name)}.svg!vmra_{size}`);
