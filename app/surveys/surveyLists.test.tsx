/*
 * Checks how appointments become list rows, how filters and searches become queries, and how the
 * list, search and detail screens act on them. The first tests call plain functions. The later
 * ones open a screen with showScreen and read from the office it returns which requests were made.
 * Requests and renders settle after a tap or event, so these tests wait for a text or a recorded
 * request before they go on.
 */
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';

import { emit, listen } from '../core/events';
import { APIS } from '../core/http/apis';
import { get } from '../core/http/request';
import { push } from '../core/navigation/navigation';
import { withoutEmpty } from '../core/tool/emptiness';
import type { AppointRecord } from '../domain/surveys/appointments';
import { showScreen } from '../testing/showScreen';
import { patternOf } from './detail/surveyFacts';
import { noFilter, positionLabel, surveyQuery } from './list/surveyFilter';
import { areaOf, floorTreatment, layoutOf, linesOf } from './list/surveyRows';
import { foundQuery, searchesFor } from './search/surveySearch';

const user = userEvent.setup();
const press = async (text: string | RegExp) => user.press(await screen.findByText(text));
const city = { value: '1', label: '深圳', code: 'SHENZHEN' };

it('has a row for each floor of an appointment', () => {
  const appointment = {
    appointId: '5',
    gardenName: '鸿栖大厦，鸿栖中心',
    buildingName: 'A座',
    roomNumber: '1201',
    coveredArea: '120.00',
    floors: [{ name: '12层' }, { name: '13层' }],
    appointStatusEnum: 'TO_SHOOT' as const,
    appointTypeEnum: 'FIRST_APPOINT' as const,
    updateTime: new Date(2023, 4, 1).getTime(),
    patternOffice: 2,
    patternOpen: 1,
    roomDecorationEnum: 'HARDCOVER',
  };
  // The second appointment names no floors and still has to yield one row, whose text simply lacks
  // the middle part.
  const rows = floorTreatment([appointment, { appointId: '6', buildingName: 'B座', roomNumber: '301' }]);
  expect(rows.map(({ key, floor }) => [key, floor])).toEqual([
    ['5 0', 'A座-12层-1201'],
    ['5 1', 'A座-13层-1201'],
    ['6 0', 'B座-301'],
  ]);
  expect([areaOf(rows[0]), layoutOf(rows[0])]).toEqual(['120平米', '2+1格局-精装']);
  // Months of a Date count from 0, so the 4 in updateTime above means May.
  expect(linesOf(rows[0]).filter(Boolean)).toEqual(['首次预约: 2023-05-01']);
  expect(linesOf(rows[2]).filter(Boolean)).toEqual([]);
});

// A 0 and a null differ here: with 2 offices, 0 open spaces give '--', while null gives '2'.
it.each([
  [2, 1, '2+1'],
  [2, 0, '--'],
  [null, 3, '3'],
  [2, null, '2'],
  [null, null, '--'],
])('shows %p offices and %p open spaces as %s', (officePattern, openPattern, text) =>
  expect(patternOf({ officePattern, openPattern } as AppointRecord)).toBe(text),
);

it('sends days as text, and shows a metro line by its name', () => {
  const position = {
    value: 'line',
    label: '地铁',
    children: [{ value: '207', label: '2号线', children: [] }],
  };
  const query = surveyQuery('own', city, { ...noFilter, position, more: { minAppointTime: '2023-05-01' } });
  // withoutEmpty drops the fields that noFilter leaves blank, so toEqual can list all that
  // remains. Of the position only the child's value is sent, as lineId, while the label joins
  // parent and child.
  expect(withoutEmpty(query)).toEqual({
    appointDataAuthTypeEnum: 'APPOINT_PERSONAL',
    type: '我的实勘列表接口',
    cityId: '1',
    lineId: '207',
    minAppointTime: '2023-05-01',
  });
  expect(positionLabel(position)).toBe('地铁2号线');
});

it('searches for a picked suggestion by its id, and in the other list by its name', () => {
  const picked = { value: '77', label: '云澜大厦', place: '', isBuilding: true };
  // The result has one search for each of the two lists, in the order of their index: the first
  // takes the id, the second the name.
  expect(searchesFor('云澜', picked)).toEqual([{ gardenId: '77' }, { surveyOperatorName: '云澜大厦' }]);
  const [byName] = searchesFor('云澜');
  // Once a garden is chosen in the filter, the ids alone describe the place, and the typed text
  // must no longer be in the query.
  expect(withoutEmpty(foundQuery(0, '1', byName, { gardenId: '77', floorId: '3' }))).toEqual({
    appointDataAuthTypeEnum: 'APPOINT_SEARCH',
    type: '大厦查找接口',
    cityId: '1',
    gardenId: '77',
    floorId: '3',
  });
});

it('filters the pool, and takes a choice back with a second tap', async () => {
  const office = await showScreen('ReserveList');
  // Reads the latest request anew at each call, so waitFor can repeat it until the changed filter
  // has been sent.
  const asked = () => office.lastQuery(APIS.getPageAppoint);
  await screen.findAllByText(/首次预约/);
  await press('预约类型');
  await press('全民预约');
  await waitFor(async () => expect(await asked()).toMatchObject({ appointAnTypeEnum: 'UNIVERSAL' }));
  // The button now carries the name of the choice, so this tap opens the section again. The next
  // one goes by the radio role, because the same text is then on the button and in the list.
  await press('全民预约');
  await user.press(await screen.findByRole('radio', { name: '全民预约' }));
  await waitFor(async () => expect(await asked()).not.toHaveProperty('appointAnTypeEnum'));
  expect(await screen.findByText('预约类型')).toBeOnTheScreen();
});

it('says how many houses there are again after the load that a change of his has caused', async () => {
  const counts: string[] = [];
  // Only messages that begin with the count text are collected. The listener stays registered
  // until stop is called at the end.
  const stop = listen('globalToastShow', ({ text }) => text.startsWith('共找到') && counts.push(text));
  const office = await showScreen('ReserveList');
  await waitFor(() => expect(counts).toHaveLength(1));
  await act(() => emit('listUpData'));
  // The next event is held back until the request caused by this one is recorded. Two count
  // messages are expected in the end: one from opening the screen and one after the events.
  await waitFor(async () => expect(await office.asked(APIS.getPageAppoint)).toHaveLength(2));
  await act(() => emit('listRefresh'));
  await waitFor(() => expect(counts).toHaveLength(2));
  stop();
});

it('loads a page once each time the broker turns to it', async () => {
  const office = await showScreen('ReserveList');
  // The whole history is compared in order, so a second load for one turn makes the array too long
  // and fails.
  const loads = async () =>
    (await office.asked(APIS.getPageAppoint)).map(({ query }) => query.appointDataAuthTypeEnum);
  await screen.findAllByText(/首次预约/);
  const turnTo = async (name: string) => user.press(await screen.findByRole('tab', { name }));
  await turnTo('我的实勘');
  await waitFor(async () => expect(await loads()).toEqual(['APPOINT_SHARED', 'APPOINT_PERSONAL']));
  await turnTo('实勘预约');
  await waitFor(async () =>
    expect(await loads()).toEqual(['APPOINT_SHARED', 'APPOINT_PERSONAL', 'APPOINT_SHARED']),
  );
});

it('loads each page once as he scrolls down', async () => {
  const office = await showScreen('ReserveList');
  const pages = async () => (await office.asked(APIS.getPageAppoint)).map(({ query }) => query.currentPage);
  await screen.findAllByText(/首次预约/);
  // Several scroll views can be in the tree; the last one is taken as the list.
  const list = screen.container.queryAll(({ type }) => type === 'RCTScrollView').at(-1)!;
  await fireEvent.scroll(list, { nativeEvent: { contentOffset: { x: 0, y: 5000 } } });
  await waitFor(async () => expect(await pages()).toContain('3'));
  // Further pages may follow, but a page loaded twice, as in 1, 1, 2, would fail.
  expect((await pages()).slice(0, 3)).toEqual(['1', '2', '3']);
});

it('says why a search suggests nothing', async () => {
  const office = await showScreen('ReserveSearch');
  const box = screen.getByPlaceholderText('请输入大厦名/实勘人名');
  await user.type(box, '没有');
  expect(await screen.findByText('暂无结果')).toBeOnTheScreen();
  await office.force({ path: APIS.selectPerson, http: 0 });
  // Pasting replaces the text typed before. The forced failure is used up by this search, so the
  // retry below gets a normal answer.
  await user.paste(box, '云澜');
  await press('重新加载');
  expect(await screen.findByText('大厦')).toBeOnTheScreen();
});

it('keeps the reason until the office has confirmed a cancellation', async () => {
  const office = await showScreen('ReserveList', { params: { type: 'my' } });
  const own = surveyQuery('own', city, { ...noFilter, appointStatusEnum: 'TO_SHOOT' });
  // Takes an appointment of his own that still waits for its photos, so that the detail page
  // offers to cancel it.
  const { items } = await get(APIS.getPageAppoint, own);
  await act(() => push('ReserveDetail', { appointId: items[0].appointId }));
  await press('取消预约');
  await user.type(await screen.findByPlaceholderText('请输入取消预约的原因'), '业主改期');
  // The first confirmation is refused with a message. The typed reason must survive that, because
  // the second tap sends it without typing again.
  await office.force({ path: APIS.cancelAppoint, result: false, message: '预约已被锁定' });
  await press('确定');
  expect(await screen.findByText('预约已被锁定')).toBeOnTheScreen();
  expect(screen.getByDisplayValue('业主改期')).toBeOnTheScreen();

  await press('确定');
  expect(await screen.findByText('已取消')).toBeOnTheScreen();
  expect(screen.queryByText('上传实勘')).toBeNull();
});
