const ANY_SIZE = '{size}';

/** The address of a stored picture in the given size, as in "210x160". Nothing for a record without a picture. */
export const sizedImage = (url: string | null | undefined, size: string) =>
  String(url ?? '').replaceAll(ANY_SIZE, size);

/** The address of a stored file as it was uploaded: only pictures are served in sizes. */
export const plainFile = (url: string | null | undefined) =>
  String(url ?? '').replaceAll(`!vmra_${ANY_SIZE}`, '');

/** Encodes spaces and Chinese characters, which players and downloads don't take. What is encoded already stays. */
export const encodedAddress = (url: string) => encodeURI(url).replace(/%25([0-9a-f]{2})/gi, '%$1');
