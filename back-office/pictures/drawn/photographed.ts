/**
 * A drawing as a photo, which albums and WeChat take. Machines for which the library isn't made get the drawing as it
 * is.
 */
export async function photographed(drawing: string) {
  const library = await import('sharp').catch(() => undefined);
  if (!library) return { type: 'image/svg+xml', body: drawing };
  const photo = await library.default(Buffer.from(drawing)).jpeg({ quality: 90 }).toBuffer();
  return { type: 'image/jpeg', body: new Uint8Array(photo) };
}
