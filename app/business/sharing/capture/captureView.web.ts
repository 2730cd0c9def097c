import { randomUUID } from 'expo-crypto';

import type { captureView as onPhones, ViewRef } from './captureView';
import { LEAST_WIDTH } from './leastWidth';

/** The same in a browser, which may show the app small. */
export const captureView: typeof onPhones = async (view: ViewRef) => {
  const { default: html2canvas } = await import('html2canvas-pro');
  const element = view.current as unknown as HTMLElement;
  const scale = Math.max(window.devicePixelRatio, LEAST_WIDTH / element.offsetWidth);
  // Part of a point at the foot would come out as a white line.
  const height = Math.floor(element.getBoundingClientRect().height);
  const canvas = await html2canvas(element, { useCORS: true, scale, height, logging: false });
  const picture = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, 'image/jpeg', 1));
  if (!picture) throw new Error('The browser made no picture of the view.');

  const name = randomUUID() + '.jpg';
  const file = new File([picture], name, { type: picture.type });
  return { uri: '', name, type: picture.type, file, release: () => {} };
};
