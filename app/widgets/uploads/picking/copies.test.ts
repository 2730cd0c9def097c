/*
 * Checks when copies of picked files are deleted and when they must stay, using files that the
 * tests create in the folders of the pickers and the camera. The module under test keeps its
 * needed copies and running picks in variables that outlive a single test.
 */
import { Directory, File, Paths } from 'expo-file-system';

import { findCopy, forgetCopy, needCopy, tidyCopies, withoutLeftovers } from './copies';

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
  // Copies are held by object, not by address, so these two picks count separately although they
  // share one file.
  picks.forEach(needCopy);

  forgetCopy(picks[0]);
  expect(copy.exists).toBe(true);
  // Forgetting the second pick twice does no harm, as the file is looked for before it is deleted.
  // The broker's own file lies outside the cache and the folder `taken`.
  [picks[1], picks[1], own].forEach(forgetCopy);
  expect([copy.exists, own.exists]).toEqual([false, true]);
});

it('deletes what was left behind a day ago, but nothing else', () => {
  const picked = fileAt(Paths.cache, 'ImagePicker', 'card.jpg');
  const sent = fileAt(Paths.cache, 'ImagePicker', 'on its way.mov');
  needCopy(sent);
  // As an iPhone lists them, whose pickers answer the same files below "file:///var/".
  const { list } = Directory.prototype;
  // Without rebuilding the addresses from the folder and the name, `tidyCopies` wouldn't recognise
  // `sent` as needed, nor the others as copies.
  jest.spyOn(Directory.prototype, 'list').mockImplementation(function (this: Directory) {
    return list.call(this).map(({ uri }) => new File(uri.replace('file:///', 'file:///private/')));
  });
  const others = fileAt(Paths.cache, 'other', 'map.jpg');
  const filmed = fileAt(Paths.document, 'taken', 'shop.mov');
  // One hour later, well within the day that a picked file may stay.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(picked.lastModified! + 3_600_000);
  tidyCopies();
  expect(picked.exists).toBe(true);

  // 25 hours later only `picked` is due: `sent` is still needed, `others` lies in a folder that
  // isn't tidied, and what was filmed may stay for seven days.
  clock.mockReturnValue(picked.lastModified! + 90_000_000);
  tidyCopies();
  expect([picked, sent, others, filmed].map(({ exists }) => exists)).toEqual([false, true, true, true]);
  forgetCopy(sent);
});

it('deletes what pickers leave behind without naming it, but nothing that another one still fetches', async () => {
  const copyOf = (name: string) => fileAt(Paths.cache, 'ImagePicker', name);
  const earlier = copyOf('earlier.jpg');
  const video = copyOf('converted.mp4');
  // Created only to learn its address. The picker delivers the file later.
  video.delete();
  let answer = (_picked: { uri: string }[]) => {};
  // Calls the picker at once, so `answer` is already the real one when this line is done.
  const first = withoutLeftovers(() => new Promise<{ uri: string }[]>((done) => (answer = done)));
  const unconverted = copyOf('unconverted.mov');
  const second = withoutLeftovers(async () => {
    copyOf('half.jpg');
    throw new Error('No space left on device');
  });
  // The failed pick ends while the first is still running. The count falls from 2 to 1, so nothing
  // is deleted yet.
  await expect(second).rejects.toThrow();
  expect(unconverted.exists).toBe(true);

  video.create();
  // Now the last pick ends and the leftovers go: `unconverted.mov` and `half.jpg`, which no picker
  // has named. `earlier.jpg` was there before the first pick and stays.
  answer([video]);
  await first;
  expect(earlier.exists).toBe(true);
  expect(earlier.parentDirectory.list().map(({ name }) => name)).toEqual(['earlier.jpg', 'converted.mp4']);
});

it('finds what was filmed after an iPhone has moved the app’s folders', () => {
  const { uri, name } = fileAt(Paths.document, 'taken', 'office.mov');
  // The old address leads nowhere, so the file can be found only by its name in the current folder
  // `taken`.
  const noted = { uri: 'file:///former/document/taken/office.mov', name, type: 'video/quicktime', size: 9 };
  expect(findCopy(noted)).toEqual({ ...noted, uri });
  forgetCopy({ uri });
  expect(findCopy(noted)).toBeUndefined();
});
