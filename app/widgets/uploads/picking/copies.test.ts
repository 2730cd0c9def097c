import { File, Paths } from 'expo-file-system';

import { forgetCopy, needCopy, tidyCopies } from './copies';

const fileAt = (...place: ConstructorParameters<typeof File>) => {
  const file = new File(...place);
  file.create({ intermediates: true });
  return file;
};

it('deletes a copy once no upload needs it, and never the broker’s own file', () => {
  const own = fileAt(Paths.document, 'contract.pdf');
  const copy = fileAt(Paths.cache, 'DocumentPicker', 'contract.pdf');
  // Picked twice.
  const picks = [{ uri: copy.uri }, { uri: copy.uri }];
  picks.forEach(needCopy);

  forgetCopy(picks[0]);
  expect(copy.exists).toBe(true);
  [picks[1], picks[1], own].forEach(forgetCopy);
  expect([copy.exists, own.exists]).toEqual([false, true]);
});

it('deletes what was left behind a day ago, but nothing else', () => {
  const picked = fileAt(Paths.cache, 'ImagePicker', 'card.jpg');
  const others = fileAt(Paths.cache, 'other', 'map.jpg');
  const clock = jest.spyOn(Date, 'now').mockReturnValue(picked.lastModified! + 3_600_000);
  tidyCopies();
  expect(picked.exists).toBe(true);

  clock.mockReturnValue(picked.lastModified! + 90_000_000);
  tidyCopies();
  expect([picked.exists, others.exists]).toEqual([false, true]);
});
