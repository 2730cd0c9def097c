import type { captureView as onPhones, ViewRef } from './captureView';
import { LEAST_WIDTH, type PictureSize } from './pictureSize';

/** The same for browsers, where the app may be scaled down. */
export const captureView: typeof onPhones = async (view: ViewRef, size?: PictureSize) => {
  const { default: html2canvas } = await import('html2canvas-pro');
  const element = view.current as unknown as HTMLElement;
  const width = size?.width ?? Math.max(window.devicePixelRatio * element.offsetWidth, LEAST_WIDTH);
  const seen = element.getBoundingClientRect();
  // A fraction of a point at the bottom would become a white line.
  const height = Math.floor((seen.height * element.offsetWidth) / seen.width);
  const scale = width / element.offsetWidth;
  const canvas = canvasOf({
    width: Math.floor(element.offsetWidth * scale),
    height: Math.floor(height * scale),
  });
  // The library also measures texts with this canvas. Without it, it would cut texts that just fit.
  canvas.getContext('2d')!.textRendering = 'geometricPrecision';
  const drawn = await html2canvas(element, {
    canvas,
    useCORS: true,
    scale,
    height,
    logging: false,
    // With letter spacing, letters are placed one by one, as the
    // browser does. Otherwise justified lines look different.
    onclone(page, copy) {
      copy.style.setProperty('letter-spacing', '0.01px');
      // Around a picture that is scaled down, places would shrink and letters wouldn't.
      copy.parentElement!.style.transform = 'none';
      // Buttons don't inherit letter spacing by themselves.
      page.head.append(Object.assign(page.createElement('style'), { textContent: BUTTONS }));
    },
  });
  const whole = size ? inSize(drawn, size) : drawn;
  const picture = await new Promise<Blob | null>((resolve) => whole.toBlob(resolve, 'image/jpeg', 1));
  if (!picture) throw new Error('The browser made no picture of the view.');

  const uri = URL.createObjectURL(picture);
  // `randomUUID` exists only on pages that come over HTTPS or from this machine. The address ends with an id, too.
  const name = uri.split('/').at(-1) + '.jpg';
  const file = new File([picture], name, { type: picture.type });
  return { uri, name, type: picture.type, file, release: () => URL.revokeObjectURL(uri) };
};

const BUTTONS = 'button { letter-spacing: inherit }';

const canvasOf = (size: PictureSize) => Object.assign(document.createElement('canvas'), size);

/** Scales the picture to the exact size. Before that, fractions of points are lost. */
function inSize(drawn: HTMLCanvasElement, size: PictureSize) {
  const canvas = canvasOf(size);
  canvas.getContext('2d')!.drawImage(drawn, 0, 0, size.width, size.height);
  return canvas;
}
