/*
 * Drives a filter bar with real panels inside a navigator, by taps, the back key, events and
 * navigation. `Houses` connects the bar to `useFilters`; what the bar reports is gathered in
 * `heard`, and the chosen values are printed as JSON for `chosen` to read back. Before each test
 * the screen is drawn anew and `heard` is emptied, so the order of its entries tells what happened
 * in that test alone.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';

import { emit, listen } from '../../../core/events';
import { isHeldTouch } from '../../../core/native/touch/doubleTaps';
import { pressBackKey } from '../../../core/navigation/hardwareBack';
import { SortInterval } from '../../../domain/filters/sorts';
import { SortPanel } from '../choices/SortPanel';
import { AreaRangePanel } from '../ranges/AreaRangePanel';
import { type PriceChoice, PriceRangePanel } from '../ranges/PriceRangePanel';
import { DropdownFilterBar, TabPane } from './DropdownFilterBar';
import { useFilters } from './useFilters';

const heard: string[] = [];
const goToPage = jest.fn();

function Houses() {
  // The preset gives the price tab its text from the start, so the tests find that tab as "50~80元"
  // and not by its title.
  const filters = useFilters(
    { price: {} as PriceChoice, area: {}, sort: 'DEFAULT_SORT' },
    { preset: { values: { price: { kind: 'unit', min: 50, max: 80 } }, labels: { price: '50~80元' } } },
  );
  return (
    <>
      <DropdownFilterBar
        height={600}
        navActionText={filters.labels}
        onOpen={() => heard.push('onOpen')}
        onClose={() => heard.push('onClose')}
        onChange={() => heard.push('onChange')}
      >
        <TabPane index="price" tab="价格">
          <PriceRangePanel {...filters.panel('price')} />
        </TabPane>
        <TabPane index="area" tab="面积">
          <AreaRangePanel {...filters.panel('area')} />
        </TabPane>
        <TabPane index="more" tab="更多" goToPage={goToPage} />
        <TabPane index="sort" tab="排序" iconName="paixu">
          <SortPanel dataSource={SortInterval} {...filters.panel('sort')} />
        </TabPane>
      </DropdownFilterBar>
      <Text onPress={filters.clear}>清除</Text>
      <Text testID="chosen">{JSON.stringify(filters.values)}</Text>
    </>
  );
}

const Stack = createNativeStackNavigator();
const navigation = createNavigationContainerRef<any>();

const chosen = () => JSON.parse(screen.getByTestId('chosen').props.children);
/**
 * Finds a tab by its accessible name, which is its current text, or its title if it shows an icon.
 * A tab therefore has to be tapped under a new name once a choice has changed its text.
 */
const tap = async (name: string) => user.press(await screen.findByRole('button', { name }));
/**
 * A closed panel stays mounted in a hidden `Activity`, so this waits until its confirm button is
 * hidden, not removed.
 */
const isClosed = () => waitFor(() => expect(screen.queryByText('确定')).toBeNull());
let user: ReturnType<typeof userEvent.setup>;

beforeEach(async () => {
  heard.length = 0;
  user = userEvent.setup();
  await render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="Houses" component={Houses} />
        <Stack.Screen name="Other">{() => <Text>另一页</Text>}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
});

afterEach(() => jest.useRealTimers());

it('opens, switches and closes, and sends an event when it opens and when it closes', async () => {
  const stops = (['open', 'close'] as const).map((name) => listen(name, () => heard.push(name)));

  // With no tab open, `close` returns before it slides or changes anything, so a stray event is
  // not reported.
  await act(() => emit('closeTab'));
  expect(heard).toEqual([]);

  await tap('50~80元');
  expect(screen.getByText('单价区间')).toBeOnTheScreen();
  await tap('面积');
  expect(screen.getByText('面积区间')).toBeOnTheScreen();
  expect(screen.queryByText('单价区间')).toBeNull();
  await tap('面积');
  await isClosed();

  // Going from price to area leaves the bar open, so it gives one "onChange" and no second pair of
  // open and close. The listener of the bar is called before the event is sent.
  expect(heard).toEqual(['onOpen', 'open', 'onChange', 'onClose', 'close']);
  stops.forEach((stop) => stop());
});

it.each([
  ['its shade is tapped', () => tap('收起筛选')],
  ['the back key is pressed', () => act(() => pressBackKey())],
  ['another list asks for it', () => act(() => emit('closeTab'))],
  ['its screen is left', () => act(() => navigation.navigate('Other'))],
])('closes when %s', async (_, leave) => {
  await tap('50~80元');
  await leave();
  // "onClose" comes only after the panel has slid away for 200 ms, so it has to be waited for. The
  // events are missing here because nothing listens for them in this test.
  await waitFor(() => expect(heard).toEqual(['onOpen', 'onClose']));
});

it('takes no tap before it stands', async () => {
  // The clock is replaced before the tap, so that the slide starts on it. The hold ends in the
  // callback of that slide, and 200 ms are its whole duration.
  jest.useFakeTimers();
  await act(() => fireEvent.press(screen.getByRole('button', { name: '面积' })));
  expect(isHeldTouch({})).toBe(true);
  await act(() => jest.advanceTimersByTime(200));
  expect(isHeldTouch({})).toBe(false);
});

it('stays open on a tab that is tapped while another one closes', async () => {
  await tap('50~80元');
  // Without the pause of a real tap, in which the panel would have closed here.
  await act(async () => {
    // The second slide stops the first, whose callback then gets `finished: false` and leaves the
    // new tab open. As the bar had not closed yet, the second tap counts as a switch.
    for (const name of ['50~80元', '面积']) await fireEvent.press(screen.getByRole('button', { name }));
  });
  expect(heard).toEqual(['onOpen', 'onChange']);
  // If it had closed, this tap would open it again.
  await tap('面积');
  await isClosed();
  expect(heard).toEqual(['onOpen', 'onChange', 'onClose']);
});

it('drops choices that were not confirmed', async () => {
  await tap('面积');
  await tap('20-50㎡');
  await tap('收起筛选');
  await isClosed();
  await tap('面积');
  // The panel was kept while closed, so its draft is not lost by unmounting. It has to start again
  // from the confirmed value, which is still empty.
  expect(screen.getByRole('button', { name: '20-50㎡' })).not.toBeSelected();
});

it('shows the choice on its tab until it is cleared, the one that it opened with, too', async () => {
  await tap('面积');
  await tap('20-50㎡');
  await tap('确定');
  await tap('20~50');
  await tap('重置');
  // The tab has its title back only because the reset emptied its text: an empty one falls back to
  // `tab`.
  await tap('面积');
  await tap('1000㎡以上');
  await tap('确定');
  await screen.findByText('1000以上');

  await tap('排序');
  await user.press(screen.getByText('最新跟进'));
  await waitFor(() => expect(chosen()).toMatchObject({ area: { min: 1000 }, sort: 'NEW_FOLLOW' }));

  await user.press(screen.getByText('清除'));
  // Clearing goes back to the clean values, not to the preset: the price loses its 50 to 80 and
  // its tab shows the title for the first time.
  expect(chosen()).toEqual({ price: {}, area: {}, sort: 'DEFAULT_SORT' });
  expect(screen.getByText('面积')).toBeOnTheScreen();
  expect(screen.getByText('价格')).toBeOnTheScreen();
});

it('runs a tab that leads to a page of its own', async () => {
  await tap('更多');
  expect(goToPage).toHaveBeenCalled();
  // `goToPage` takes the place of `press`, so no tab becomes active and the bar reports nothing.
  expect(heard).toEqual([]);
});
