/*
 * Runs the position and region panels against a replaced HTTP adapter, so that taps go through the
 * real queries, cache and choice logic. The adapter finds each answer by its path, and `hold` can
 * delay or fail the areas of one region. Tests tap rows by their text and then check what
 * `onChange` received, often turned into query fields by `positionQuery`. A test that holds a
 * region must settle its promise or clear `held` before it expects those areas.
 */
import { screen, waitFor } from '@testing-library/react-native';

import { listen } from '../../../core/events';
import { APIS } from '../../../core/http/apis';
import { http } from '../../../core/http/client';
import type { FilterOption } from '../../../domain/filters/FilterOption';
import { positionQuery } from '../filterQuery';
import { openPanel } from '../testing/openPanel';
import { placeOptions, readPlaces } from './AreaRequests';
import { PositionPanel } from './PositionPanel';
import { RegionPanel } from './RegionPanel';

/**
 * The id equals the name, so the ids in expected queries read as place names.
 */
const place = (name: string) => ({ id: name, name });
const cities = [
  { id: '1', name: '深圳', code: 'SHENZHEN' },
  { id: '2', name: '东莞', code: 'DONGGUAN' },
];
const areas: Record<string, string[]> = { 南山: ['后海', '蛇口'], 福田: ['车公庙'], 盐田: [] };
const TOTAL = '/security/room/room/getRegionRoomTotalAmount';
const ask = jest.fn();

/** Holds back the areas of a region until its promise is settled. */
const held = new Map<string, PromiseWithResolvers<void>>();
const hold = (region: string) => held.set(region, Promise.withResolvers());

/**
 * Regions depend on whether city `1` is among the ids: all cities together give the keys of
 * `areas`, and 东莞 alone gives 南城. In the counted list the index serves as the number of houses, so
 * 后海 has 0 and 蛇口 has 1.
 */
const answers: Record<string, (query: any) => unknown> = {
  [APIS.getCity]: () => cities,
  [APIS.queryCitiesForCityCompany]: () => cities,
  [APIS.getRegions]: ({ ids }) => (ids.includes('1') ? Object.keys(areas).map(place) : [place('南城')]),
  [APIS.queryBusiness]: ({ ids }) => areas[ids].map(place),
  '/security/room/room/selectRegionRoomAmountByRegionId': ({ regionId }) =>
    areas[regionId].map((name, index) => ({ ...place(name), more: index })),
  [TOTAL]: () => 1,
  // The same line comes twice, and `readPlaces` keeps the first record for each `metroLineId`,
  // which leaves one row.
  [APIS.getitieX]: () => [
    { metroLineId: 'L1', name: '1号线' },
    { metroLineId: 'L1', name: '1号线' },
  ],
  [APIS.getitieZ]: () => [{ metroStationId: 'S1', name: '世界之窗' }],
};

beforeEach(() => {
  ask.mockClear();
  // A promise left over from one test would hold back or fail the same region in the next.
  held.clear();
  http.defaults.adapter = async (config) => {
    ask(config.url, config.params);
    // Only requests for business areas can be held, as they send the region id as a plain string.
    // Requests for regions send an array, which never equals a key of the map. A rejected promise
    // makes the request itself fail.
    await held.get(config.params.ids)?.promise;
    const data = { status: 'C0000', message: '', result: answers[config.url!](config.params) };
    return { data, status: 200, statusText: '', headers: {}, config };
  };
});

const openPosition = () =>
  openPanel({ value: 'quyu', label: '' }, (props) => <PositionPanel several {...props} />);
const counted = (regionId: string) =>
  placeOptions(
    '/security/room/room/selectRegionRoomAmountByRegionId',
    { regionId },
    { count: 'more', unlimited: true, total: TOTAL },
  );
/**
 * With `areas` given, no column on the region side takes several places, so there is no footer and
 * a tap on an area confirms.
 */
const openCounted = (atOnce: boolean) =>
  openPanel({ value: 'quyu', label: '' }, (props) => (
    <PositionPanel areas={counted} atOnce={atOnce} {...props} />
  ));
const openRegion = () =>
  openPanel({ value: 'SHENZHEN', label: '' }, (props) => <RegionPanel multiple={false} {...props} />);

const row = (name: string) => screen.getByRole('checkbox', { name });

it('chooses a region with all its areas, and marks one that is chosen in part', async () => {
  const { tap, onChange } = await openPosition();
  await tap('南山');
  await screen.findByText('后海');
  expect(row('蛇口')).toBeChecked();
  // All of 南山 is chosen here, so this tap takes 后海 out and leaves 蛇口.
  await tap('后海');
  expect(row('南山')).toBePartiallyChecked();
  await tap('福田');
  await screen.findByText('车公庙');
  await tap('确定');

  await waitFor(() => expect(onChange).toHaveBeenCalled());
  const [position, label] = onChange.mock.calls[0];
  expect(label).toBe('多选');
  // 福田 was chosen as a whole, and `withInside` has put its only area, 车公庙, in its place.
  expect(positionQuery(position)).toEqual({
    regionIds: ['南山', '福田'],
    businessAreaIds: ['蛇口', '车公庙'],
  });
});

// Each region has a query of its own, so a late answer for 南山 can't get into the column that now
// shows 福田.
it('shows only the areas of the region that was tapped last', async () => {
  const { tap, onChange } = await openPosition();
  hold('南山');
  await tap('南山');
  await tap('福田');
  await screen.findByText('车公庙');
  // The confirmation needs the areas of 南山 too and would wait as long as they are held.
  held.get('南山')!.resolve();
  await tap('确定');

  await waitFor(() => expect(onChange).toHaveBeenCalledWith(expect.anything(), '多选'));
  expect(screen.queryByText('后海')).toBeNull();
});

it('waits for the areas of every chosen region, and shows when they fail to load', async () => {
  const told = jest.fn();
  const stop = listen('globalToastShow', told);
  const { tap, onChange } = await openPosition();
  hold('南山');
  await tap('南山');
  await tap('福田');
  await screen.findByText('车公庙');
  await tap('确定');
  // The failure comes while the confirmation is waiting. The panel closes only in `report`, after
  // everything has loaded, so it is still open with the same choice for a second try.
  held.get('南山')!.reject(new Error('当前网络异常！'));
  await waitFor(() => expect(told).toHaveBeenCalled());
  expect(onChange).not.toHaveBeenCalled();

  // The rejected promise would fail the next request as well if it stayed in the map.
  held.clear();
  await tap('确定');
  await waitFor(() => expect(onChange).toHaveBeenCalled());
  expect(positionQuery(onChange.mock.calls[0][0])).toEqual({
    regionIds: ['南山', '福田'],
    businessAreaIds: ['后海', '蛇口', '车公庙'],
  });
  stop();
});

it('shows the name of a place that was chosen before it opened', async () => {
  // The labels are empty, so the name has to come from the loaded options, which `withInside`
  // spreads over the chosen places.
  const region = { value: '南山', label: '', children: [{ value: '后海', label: '' }] };
  const preset: FilterOption = { value: 'quyu', label: '', children: [region] };
  const { tap, onChange } = await openPanel(preset, (props) => <PositionPanel several {...props} />);
  await screen.findByText('后海');
  await tap('确定');
  await waitFor(() => expect(onChange).toHaveBeenCalledWith(expect.anything(), '南山'));
});

it('offers to load again what could not be loaded', async () => {
  const { tap } = await openPosition();
  hold('南山');
  await tap('南山');
  held.get('南山')!.reject(new Error());
  await screen.findByText(/点击重试/);
  held.clear();
  await tap(/点击重试/);
  expect(await screen.findByText('后海')).toBeOnTheScreen();
  // An empty list is a successful answer and gets its own notice instead of the retry text.
  await tap('盐田');
  expect(await screen.findByText('暂无数据')).toBeOnTheScreen();
});

it('lists lines and stations once, and clears when the current kind is tapped again', async () => {
  const { tap, onChange } = await openPosition();
  await tap('地铁');
  await tap('1号线');
  await screen.findByText('世界之窗');
  // The first tap switched the kind to metro. This one hits the chosen option of the first column,
  // which resets the choice because no `areas` are given.
  await tap('地铁');
  await waitFor(() => expect(onChange).toHaveBeenCalledWith({ value: 'quyu', label: '' }, ''));
});

// "不限" has an empty value, so the label falls back to the region around it.
it.each([
  ['后海', '后海', '后海'],
  ['不限', '', '南山'],
])('confirms one area with a tap: %s', async (name, value, label) => {
  const { tap, onChange } = await openRegion();
  await tap('南山');
  await tap(name);
  await waitFor(() => expect(onChange).toHaveBeenCalledTimes(1));
  expect(onChange.mock.calls[0]).toMatchObject([
    { value: 'SHENZHEN', children: [{ value: '南山', children: [{ value }] }] },
    label,
  ]);
});

it('loads the regions of another city', async () => {
  const { tap } = await openRegion();
  await tap('东莞');
  expect(await screen.findByText('南城')).toBeOnTheScreen();
  // The tapped option has the code DONGGUAN as its value, while the server is asked with the id
  // `2`, which `regions` looks up among the company's cities.
  expect(ask).toHaveBeenLastCalledWith(
    APIS.getRegions,
    expect.objectContaining({ ids: ['2'], operation: true }),
  );
});

it('loads places that came empty again when the panel opens next, and keeps the others', async () => {
  // Only the first answer is empty; later calls go through to the usual one.
  const companyCities = jest.spyOn(answers, APIS.queryCitiesForCityCompany).mockReturnValueOnce([]);
  const { tap } = await openRegion();
  // Without cities there is no city to ask regions for, so both columns come out empty.
  expect(await screen.findAllByText('暂无数据')).toHaveLength(2);
  await tap('筛选');
  await tap('筛选');
  expect(await screen.findByText('南山')).toBeOnTheScreen();
  await tap('筛选');
  await tap('筛选');
  expect(await screen.findByText('南山')).toBeOnTheScreen();
  // The first opening gets nothing, the second asks again, and the third uses the cache. Both
  // columns share one query for the cities, so an opening asks at most once.
  expect(companyCities).toHaveBeenCalledTimes(2);
});

it('takes one area with its number of houses by a tap, or all of its region', async () => {
  const { tap, onChange } = await openCounted(false);
  // 区域 is already chosen, and with `areas` but no `atOnce` a second tap on it is ignored instead
  // of clearing the choice.
  await tap('区域');
  await tap('南山');
  expect(await screen.findByText('不限 (1)')).toBeOnTheScreen();
  expect(screen.getByText('后海')).toBeOnTheScreen();
  expect(onChange).not.toHaveBeenCalled();
  await tap('蛇口 (1)');
  await waitFor(() => expect(onChange).toHaveBeenCalledWith(expect.anything(), '蛇口'));
  expect(positionQuery(onChange.mock.calls[0][0])).toEqual({
    regionIds: ['南山'],
    businessAreaIds: ['蛇口'],
  });
});

it('adds up the numbers of the areas if the server sends no total', () => {
  const areas = [
    { ...place('后海'), more: 2 },
    { ...place('蛇口'), more: 3 },
  ];
  // No total is passed, so "不限" gets 2 + 3 = 5.
  expect(readPlaces(areas, { count: 'more', unlimited: true })[0]).toMatchObject({ label: '不限', count: 5 });
});

it('filters the list at each tap on a region, but by metro lines only after "确定"', async () => {
  const { tap, onChange } = await openCounted(true);
  const last = () => {
    const [position, label] = onChange.mock.lastCall!;
    return [label, positionQuery(position)];
  };
  await tap('南山');
  // A report at once skips `withInside`, so the region comes without the ids of its areas.
  expect(last()).toEqual(['南山', { regionIds: ['南山'], businessAreaIds: [] }]);
  await tap('福田');
  expect(last()).toEqual(['福田', { regionIds: ['福田'], businessAreaIds: [] }]);
  expect(await screen.findByText('车公庙')).toBeOnTheScreen();

  await tap('地铁');
  expect(last()).toEqual(['', { lineIds: [], metroStationIds: [] }]);
  await tap('1号线');
  await tap('世界之窗');
  // The three calls are 南山, 福田 and 地铁. The line and station columns have no `atOnce`, and the
  // stations bring the footer, so those taps only change the draft.
  expect(onChange).toHaveBeenCalledTimes(3);
  await tap('确定');
  await waitFor(() => expect(last()).toEqual(['1号线', { lineIds: ['L1'], metroStationIds: ['S1'] }]));
});
