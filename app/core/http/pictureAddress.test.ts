import { plainFile, sizedImage } from './pictureAddress';

it('writes the size wherever the address asks for one', () => {
  expect(sizedImage('/a.jpg!vmra_{size}?s={size}', '210x160')).toBe('/a.jpg!vmra_210x160?s=210x160');
  expect(sizedImage('/a.jpg!vmra_750x556', '210x160')).toBe('/a.jpg!vmra_750x556');
  expect(sizedImage(null, '210x160')).toBe('');
});

it('takes the size off a document', () => {
  expect(plainFile('/a.pdf!vmra_{size}')).toBe('/a.pdf');
  expect(plainFile('/a.pdf')).toBe('/a.pdf');
});
