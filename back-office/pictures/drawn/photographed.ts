/** Albums and WeChat take photos, not drawings. Where `sharp` can't be installed it stays a drawing. */
export async function photographed(drawing: string) {
  const library = await import('sharp').catch(() => undefined);
  if (!library) return { type: 'image/svg+xml', body: drawing };
  const photo = await library.default(Buffer.from(drawing)).jpeg({ quality: 90 }).toBuffer();
  return { type: 'image/jpeg', body: new Uint8Array(photo) };
}
