// Practice data is the same for every phone, but each of them reaches this server under a host of its own.
const HERE = 'http://practice-office';

export const withHost = (text: string, origin: string) => text.replaceAll(HERE, origin);
export const withoutHost = (text: string, origin: string) => text.replaceAll(origin, HERE);

/** The address of something that this server shows: a picture, an uploaded file, a page. */
export const address = (path: string) => HERE + path;

/**
 * The address of an invented picture at any size: the same name gives the same picture. `building`, `room`, `plan`,
 * `paper`, `face`, `banner` or `code`.
 */
export const picture = (kind: string, name: string | number) =>
  address(`/pictures/${kind}/${encodeURIComponent(name)}.svg!vmra_{size}`);
