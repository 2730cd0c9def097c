/*
 * Checks how a size is filled into an address or removed from it, and that encoding leaves encoded
 * parts alone.
 */
import { encodedAddress, plainFile, sizedImage } from './pictureAddress';

it('fills in the size wherever the address has a place for it', () => {
  expect(sizedImage('/a.jpg!vmra_{size}?s={size}', '210x160')).toBe('/a.jpg!vmra_210x160?s=210x160');
  expect(sizedImage('/a.jpg!vmra_750x556', '210x160')).toBe('/a.jpg!vmra_750x556');
  expect(sizedImage(null, '210x160')).toBe('');
});

it('removes the size from the address of a document', () => {
  expect(plainFile('/a.pdf!vmra_{size}!vmra_{size}')).toBe('/a.pdf');
  expect(plainFile('/a.pdf')).toBe('/a.pdf');
});

it.each([
  ['/客厅 1.mp4', '/%E5%AE%A2%E5%8E%85%201.mp4'],
  ['/%E5%AE%A2.mp4?a=1&b=2#t', '/%E5%AE%A2.mp4?a=1&b=2#t'],
  ['/100%.mp4', '/100%25.mp4'],
])('encodes %s once', (url, encoded) => {
  expect(encodedAddress(url)).toBe(encoded);
});
