/*
 * Lets a save go without an answer, then searches all that the phone has stored for the number
 * that was sent. The clock is set by hand, so that the search can be done before and after the
 * week is over. Both cases take the same steps and differ in whether another record is begun
 * afterwards.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';

import { storage } from '../../../core/storage/storage';
import { keepDraft } from './keepDraft';
import { openForm } from './openForm';

const DAY = 86_400_000;
const pause = () => new Promise((done) => setTimeout(done, 20));

async function open() {
  const start = { owner: '', phone: '' };
  const openedForm = openForm({ screen: 'AddHouse', name: 'AddHouse', start, shape: {} });
  const close = keepDraft(openedForm, { draft: 'saveRentData' });
  await pause();
  return { ...openedForm, close };
}

/** All that lies on the phone. */
async function kept() {
  await storage.tidy();
  const keys = await AsyncStorage.getAllKeys();
  return (await Promise.all(keys.map((key) => AsyncStorage.getItem(key)))).join();
}

it.each([
  ['also beside a draft that stays', { owner: '乙', phone: '13800000002' }],
  ['and nothing else of a form that was left empty', undefined],
])('forgets a new record without an answer after a week, %s', async (_, next) => {
  // `kept` reads all keys, so leftovers of the case before would count.
  await AsyncStorage.clear();
  await storage.save({ key: 'personInfo', data: { id: '1' }, expires: null });
  const clock = jest.spyOn(Date, 'now').mockReturnValue(DAY);
  const form = await open();
  const sent = { owner: '甲', phone: '13800000001' };
  form.record.change(sent);
  form.saving.wasSent(form.record.now().form, {});
  form.saving.gotNoAnswer(form.record.now().form);
  form.saving.nextBegan();
  form.record.reset();
  if (next) form.record.change(next);
  form.saving.keep();
  form.close();

  // It was sent on day 1, so day 7 is six days later and day 9 eight.
  clock.mockReturnValue(7 * DAY);
  expect(await kept()).toContain(sent.phone);
  clock.mockReturnValue(9 * DAY);
  (await open()).close();
  expect(await kept()).not.toContain(sent.phone);
  // This draft was kept on day 1 too, but the week doesn't apply to it.
  if (next) expect(await kept()).toContain(next.phone);
  clock.mockRestore();
});
