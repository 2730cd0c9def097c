/*
 * Runs the pickers as whole screens, from `openPicker` to the answer, against a practice office
 * that replies in place of the server. `open` shows a screen and puts the picker over it; the
 * tests then tap and type as a broker would. Answers and toasts gather in two lists, so a test can
 * also prove that nothing was sent. Replies are set up with `force` before the picker opens, since
 * it may ask at once.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { listen } from '../../core/events';
import { navigationRef } from '../../core/navigation/navigation';
import { openPicker, type PickerName } from '../../core/navigation/openPicker';
import { practiceOffice } from '../../testing/practiceOffice';
import { showScreen } from '../../testing/showScreen';

/**
 * Emptied before each test and never replaced, because the callbacks below push into these same
 * arrays.
 */
const answers: unknown[] = [];
const toasts: string[] = [];
// Registered once for all tests, so `beforeEach` has to clear what it gathered.
listen('globalToastShow', ({ text }) => toasts.push(text));

let office: ReturnType<typeof practiceOffice>;
beforeEach(() => {
  office = practiceOffice();
  answers.length = 0;
  toasts.length = 0;
});

/**
 * The search screen with an empty path only lies underneath, so that the picker has something to
 * close to. `as never` is needed because `name` can be any picker, and the params can't be matched
 * to one of them.
 */
async function open(name: PickerName, params: object) {
  await showScreen('CheckBoxSearchGarden', { office, params: { url: '', type: '' } });
  await act(async () =>
    openPicker(name, { title: '请选择', ...params } as never, (answer) => answers.push(answer)),
  );
}
/**
 * Index 0 means that only the screen underneath is left.
 */
const isClosed = () => navigationRef.getRootState()?.index === 0;
/**
 * Waits for the text to appear, so it also works while a list is still loading.
 */
const tap = async (text: string | RegExp) => userEvent.press(await screen.findByText(text));

/**
 * The id equals the name, so `selected` can be written with the names on the screen.
 */
const names = (...list: string[]) => list.map((name) => ({ id: name, name }));

describe('SelectPicker', () => {
  // Each row gives a type and the fields it adds. The entry has both `code` and `more`, so a field
  // added for the wrong type would fail the test.
  it.each([
    ['building', { actualUse: 'SHOP' }],
    ['city', { code: 'SZ' }],
    ['roomStatusEnum', {}],
  ])('answers the fields that belong to a %s', async (type, more) => {
    const item = { id: '1', name: '甲', code: 'SZ', more: 'SHOP' };
    await open('SelectPicker', {
      type,
      currentIndex: 2,
      data: [item, { id: '2', name: '乙', disabled: true }],
    });
    // 乙 is disabled. If its tap counted, the picker would close or a second answer would appear.
    await tap('乙');
    await tap('甲');
    expect(answers).toEqual([{ id: '1', name: '甲', type, index: 2, ...more, item }]);
    expect(isClosed()).toBe(true);
  });

  it('shows that its list has failed and loads it again', async () => {
    // The replies are used in the order they are set: the first request fails, and the one after
    // 重新加载 gets the list.
    await office.force({ path: '/outlets', status: 'E0001' });
    await office.force({ path: '/outlets', result: [{ websiteId: '7', websiteName: '南山店' }] });
    await open('SelectPicker', { type: 'website', url: '/outlets', selected: '7' });
    await tap('重新加载');
    expect(await screen.findByRole('radio', { name: '南山店' })).toBeChecked();
  });

  // The choice equals the one of the form, so there is nothing to tell it.
  it('only closes when the ticked entry is tapped', async () => {
    await open('SelectPicker', { data: names('甲', '乙'), selected: '甲' });
    await tap('甲');
    expect(isClosed()).toBe(true);
    expect(answers).toEqual([]);
  });

  it('shows an empty ready list as no result', async () => {
    // The empty list counts as ready, so the path beside it is not asked.
    await open('SelectPicker', { data: [], url: '/outlets' });
    await screen.findByText('暂无结果');
    expect(await office.asked('/outlets')).toEqual([]);
  });
});

describe('CheckboxPicker', () => {
  const regions = names('福田', '南山', '罗湖', '宝安', '龙华');
  const params = { url: '/regions', type: 'intentionRegion' };

  it('never combines "不限" with others, and takes four at most', async () => {
    await office.force({ path: '/regions', result: regions });
    await open('CheckboxPicker', { ...params, selected: ['不限'] });
    // The first tap drops "不限", and the five taps together tick five regions, one more than
    // allowed.
    for (const { name } of regions) await tap(name);
    expect(screen.getByRole('checkbox', { name: '不限' })).not.toBeChecked();
    await tap('完成');
    expect(toasts).toEqual(['最多选择4个！']);

    // The objection has left the picker open with its ticks. Unticking 南山 brings the five down to
    // four.
    await tap('南山');
    await tap('完成');
    expect(answers).toEqual([{ items: names('福田', '罗湖', '宝安', '龙华'), type: 'intentionRegion' }]);
  });

  // In the first case "不限" replaces the whole choice, but 取消 throws that away. In the last, 罗湖 is
  // unticked and ticked again, which leads back to the same entries.
  it.each([
    ['cancelled', ['不限', '取消']],
    ['confirmed as it was', ['完成']],
    ['ticked as before', ['罗湖', '罗湖', '完成']],
  ])('answers nothing when the choice is %s, also if an entry is no longer offered', async (_, taps) => {
    await office.force({ path: '/regions', result: regions });
    // 光明 is not in the list, so the picker starts with 罗湖 and 福田 only.
    await open('CheckboxPicker', { ...params, selected: ['罗湖', '光明', '福田'] });
    await screen.findByText('南山');
    for (const text of taps) await tap(text);
    expect(isClosed()).toBe(true);
    expect(answers).toEqual([]);
  });

  it('keeps the choice of the form in its order', async () => {
    await office.force({ path: '/regions', result: regions });
    await open('CheckboxPicker', { ...params, selected: ['罗湖', '福田'] });
    // After 南山 is added and 罗湖 unticked, 福田 and 南山 remain. Ticking 罗湖 again puts it back in front,
    // since entries of the form come first in their old order; simply appending it would give 福田,
    // 南山, 罗湖.
    for (const text of ['南山', '罗湖', '罗湖', '完成']) await tap(text);
    expect(answers).toEqual([{ items: names('罗湖', '福田', '南山'), type: 'intentionRegion' }]);
  });

  it('keeps the choice of the form when the list has failed', async () => {
    // Without entries the id of the form can't be looked up, and the choice looks empty. Answering
    // that would wipe the field, so 完成 must only close the picker.
    await office.force({ path: '/regions', http: 500 });
    await open('CheckboxPicker', { ...params, selected: ['罗湖'] });
    await screen.findByText('重新加载');
    await tap('完成');
    expect(isClosed()).toBe(true);
    expect(answers).toEqual([]);
  });
});

describe('keyword search', () => {
  // Matches any placeholder that isn't empty, so it serves both search screens.
  const type = async (text: string) => userEvent.type(screen.getByPlaceholderText(/./), text);
  // The first building has an old name after the comma and two areas, the second has no name at
  // all, and the others lack an area.
  const found = [
    { gardenId: '1', gardenName: '甲大厦，旧名', businessAreaName: '车公庙,香蜜湖' },
    { gardenId: '2', gardenName: null, businessAreaName: null },
    ...['乙', '丙', '丁', '戊'].map((gardenName) => ({ gardenId: gardenName, gardenName })),
  ];

  it('shows what was found for the newest text and answers one', async () => {
    // This reply is held back until `release`, so the answer to the older text arrives after the
    // newer one.
    await office.force({ path: '/gardens', result: [{ gardenId: '0', gardenName: '旧答案' }], isHeld: true });
    await office.force({ path: '/gardens', result: found });
    await open('RadioSearchGarden', { url: '/gardens', type: 'garden', params: { cityCode: 'SZ' } });
    await type('大');
    // The first request must be under way before more is typed, or there would be no older answer
    // to come late.
    await waitFor(async () => expect(await office.asked('/gardens')).toHaveLength(1));
    await type('厦 ');
    await screen.findByText('甲大厦(车公庙)');
    // Now the older answer arrives. The tap after it proves that the newer result still stands.
    await office.release();
    await tap('甲大厦(车公庙)');

    // The blank after 大厦 is cut off, and the params of the opener go along with the keyword.
    expect(await office.lastQuery('/gardens')).toEqual({ keyword: '大厦', cityCode: 'SZ' });
    // The row shows the first area in brackets, but the answer holds the bare name, without the
    // old one after the comma.
    expect(answers).toEqual([{ id: '1', name: '甲大厦', type: 'garden' }]);
  });

  it('shows a building with all of its names, and once, however often it was found', async () => {
    const building = { gardenId: '1', gardenName: '甲大厦，旧名' };
    // Both rows have the same `gardenId` and differ only in `status`. `tap` fails if a text is
    // found twice, so it also proves that one row is left.
    await office.force({ path: '/gardens', result: [building, { ...building, status: '无效' }] });
    await open('RadioSearchGarden', { url: '/gardens', type: 'gardenInFull' });
    await type('大');
    await tap('甲大厦，旧名');
    expect(answers).toEqual([{ id: '1', name: '甲大厦，旧名', type: 'gardenInFull' }]);
  });

  it('shows what was found until the next answer', async () => {
    await office.force({ path: '/outlets', result: [{ websiteId: '1', websiteName: '南山店' }] });
    await office.force({ path: '/outlets', result: [], isHeld: true });
    await open('RadioSearchGarden', { url: '/outlets', type: 'website' });
    await type('南');
    await screen.findByText('南山店');
    await type('海');
    // The second request is out but its reply is held, which is the moment when the old result
    // must still be visible.
    await waitFor(async () => expect(await office.asked('/outlets')).toHaveLength(2));
    expect(screen.getByText('南山店')).toBeOnTheScreen();
    await office.release();
    expect(await screen.findByText('暂无结果')).toBeOnTheScreen();
  });

  it('collects four at most, each once', async () => {
    await office.force({ path: '/gardens', result: found });
    const selected = [{ id: '9', name: '己' }];
    await open('CheckBoxSearchGarden', { url: '/gardens', type: 'intentionGarden', selected });
    await type('大');
    // Together with 己 from the form these make five.
    for (const name of ['甲大厦', '乙', '丙', '丁']) await tap(name);
    // 丁 now stands on the screen more than once, so a search for a single match would fail.
    await userEvent.press(screen.getAllByText('丁')[0]);
    await tap('完成');
    expect(toasts).toEqual(['最多选择4个！']);

    // Taking out 己 and 乙 leaves three of the five, in the order in which they were tapped.
    await userEvent.press(screen.getByLabelText('移除己'));
    await userEvent.press(screen.getByLabelText('移除乙'));
    await tap('完成');
    expect(answers).toMatchObject([{ item: [{ id: '1', name: '甲大厦' }, { id: '丙' }, { id: '丁' }] }]);
    // The picker worked on copies: the list that the form passed in still has its one entry.
    expect(selected).toHaveLength(1);
  });
});
