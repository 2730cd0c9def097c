/**
 * Draws a picture on a canvas, made smaller if need be, and lets jsQR search its pixels.
 */
const LONGEST_SIDE = 1200;

/** The text of the QR code in a picture, if there is one. */
export async function readQrCode(address: string) {
  const { default: jsQR } = await import('jsqr');
  const picture = new Image();
  picture.src = address;
  // Rejects if the picture can't be loaded; the caller has to catch that.
  await picture.decode();

  // A picture of 4000 by 3000 gets the scale 0.3 and becomes 1200 by 900. One of 800 by 600 keeps
  // its size.
  const scale = Math.min(1, LONGEST_SIDE / Math.max(picture.naturalWidth, picture.naturalHeight));
  const width = Math.round(picture.naturalWidth * scale);
  const height = Math.round(picture.naturalHeight * scale);
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  const context = canvas.getContext('2d')!;
  context.drawImage(picture, 0, 0, width, height);
  return jsQR(context.getImageData(0, 0, width, height).data, width, height)?.data;
}
