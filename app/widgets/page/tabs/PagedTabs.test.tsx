/*
 * Covers the swiped pages, the search bar and the arithmetic that keeps a chosen label in sight.
 * There is no real layout here: the tests feed the strip made-up scroll reports and read back
 * which pages exist and which one is told that it is in front. Time matters as well, because the
 * strip ignores its reports for up to 3000 ms after a tab was tapped.
 */
import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { Dimensions, ScrollView, Text } from 'react-native';
import type { TestInstance } from 'test-renderer';

import { screen as phone } from '../../../core/native/metrics';
import { LaidOutContext } from '../../../core/navigation/navigators/Layers';
import { useIsFront } from '../front/useIsFront';
import { PagedTabs } from './PagedTabs';
import { SearchTabBar } from './SearchTabBar';
import { middleOf } from './useChosenInSight';

const tabs = ['写字楼租', '写字楼售', '商铺租', '商铺售'];

/**
 * Shows what `useIsFront` tells the page, so one text proves both that the page is built and
 * whether it is in front.
 */
const Houses = ({ of: name }: { of: string }) => <Text>{name + (useIsFront() ? '在前' : '在后')}</Text>;

function HouseTabs() {
  const [index, setIndex] = useState(0);
  return (
    <PagedTabs tabs={tabs} index={index} onIndexChange={setIndex}>
      {tabs.map((name) => (
        <Houses key={name} of={name} />
      ))}
    </PagedTabs>
  );
}

/** What the strip reports. It has no width while another screen covers it. */
const reportOf = (x: number, width = phone.width) => ({
  nativeEvent: { contentOffset: { x, y: 0 }, layoutMeasurement: { width, height: 600 } },
});
/**
 * Relies on the tree of `PagedTabs`: the bar is the first child, the box around the strip the
 * second.
 */
const stripOf = (root: TestInstance) => (root.children[1] as TestInstance).children[0] as TestInstance;
/**
 * Pages out of front are `aria-hidden`, so a plain query would miss them. A page that isn't built
 * has no text and is absent from the list.
 */
const pages = () =>
  screen.getAllByText(/在[前后]/, { includeHiddenElements: true }).map((page) => page.children[0]);

it('builds a page when it is first seen, keeps it and tells it whether it is in front', async () => {
  const now = jest.spyOn(Date, 'now');
  // The mocked clock is read and moved on, so the steps add up: 1000, 1100 and 1200 ms after the
  // tap, all within the 3000 ms allowed for the way.
  const scrollTo = async (page: number, later: number) => {
    now.mockReturnValue(Date.now() + later);
    await fireEvent.scroll(strip, reportOf(page * phone.width));
  };
  await render(<HouseTabs />);
  const strip = stripOf(screen.root!);
  expect(pages()).toEqual(['写字楼租在前']);

  await userEvent.press(screen.getByText('商铺租'));
  // On a busy phone the strip starts late. That is no swipe back.
  await scrollTo(0, 1000);
  // The second page passes by and isn't built.
  await scrollTo(1, 100);
  // Arriving at the tapped page ends the way at once, so the next reports count as swipes.
  await scrollTo(2, 100);
  expect(pages()).toEqual(['写字楼租在后', '商铺租在前']);

  // 2.6 rounds to 3, so that page gets built. The strip isn't at rest there, so the index stays 2
  // until the next report.
  await scrollTo(2.6, 1000);
  expect(pages()).toEqual(['写字楼租在后', '商铺租在前', '商铺售在后']);
  await scrollTo(3, 100);
  expect(pages()).toEqual(['写字楼租在后', '商铺租在后', '商铺售在前']);
  // Without the check for a width of 0, this place of 0 would choose the first page.
  await fireEvent.scroll(strip, reportOf(0, 0));
  expect(pages()).toEqual(['写字楼租在后', '商铺租在后', '商铺售在前']);
  now.mockRestore();
});

it('stands at the page that was most in sight when another screen covered it halfway', async () => {
  const scrollTo = jest.spyOn(ScrollView.prototype, 'scrollTo');
  const screenThatIs = (laidOut: boolean) => (
    <LaidOutContext value={laidOut}>
      <HouseTabs />
    </LaidOutContext>
  );
  const { rerender } = await render(screenThatIs(true));
  const strip = stripOf(screen.root!);
  // Repeats what a browser does: the strip stops where it is, is covered, reports an empty layout
  // and is uncovered. The spy is cleared just before the return, so only the jump made then is
  // checked.
  const coverAt = async (place: number) => {
    await fireEvent.scroll(strip, reportOf(place * phone.width));
    await rerender(screenThatIs(false));
    await fireEvent.scroll(strip, reportOf(0, 0));
    scrollTo.mockClear();
    await rerender(screenThatIs(true));
  };
  // 0.9 rounds to 1, and being covered chooses that page although the strip never came to rest on
  // it.
  await coverAt(0.9);
  expect(pages()).toEqual(['写字楼租在后', '写字楼售在前']);
  expect(scrollTo).toHaveBeenCalledWith({ x: phone.width, animated: false });

  await userEvent.press(screen.getByText('商铺售'));
  // 1.9 would round to 2, but the strip is still on its way to the tapped tab, so 3 stays chosen
  // and page 2 isn't built.
  await coverAt(1.9);
  expect(pages()).toEqual(['写字楼租在后', '写字楼售在后', '商铺售在前']);
  expect(scrollTo).toHaveBeenCalledWith({ x: 3 * phone.width, animated: false });
  scrollTo.mockRestore();
});

it('follows a window that gets narrower', async () => {
  await render(<HouseTabs />);
  const window = Dimensions.get('window');
  await act(() => Dimensions.set({ window: { ...window, width: 300 } }));
  const strip = stripOf(screen.root!);
  // The new width makes the strip scroll by itself and ignore reports meanwhile. A drag ends that;
  // without it the next report would be dropped.
  await fireEvent(strip, 'scrollBeginDrag');
  // With pages 300 wide, 600 is the third page.
  await fireEvent.scroll(strip, reportOf(600, 300));
  expect(pages()).toEqual(['写字楼租在后', '商铺租在前']);
  await act(() => Dimensions.set({ window }));
});

it.each([
  [undefined, '搜索大厦'],
  ['ROOM', '搜索大厦'],
  ['CUSTOMER', '搜索客户'],
])('with the entrance %s offers %s', async (entrance, label) => {
  const onSearch = jest.fn();
  const bar = { tabs, activeTab: 1, goToPage: jest.fn(), entrance };
  const { rerender } = await render(<SearchTabBar {...bar} />);
  expect(screen.queryByText(/搜索/)).toBeNull();

  await rerender(<SearchTabBar {...bar} onSearch={onSearch} />);
  await userEvent.press(screen.getByText(label));
  expect(onSearch).toHaveBeenCalled();
  await userEvent.press(screen.getByText('商铺售'));
  expect(bar.goToPage).toHaveBeenCalledWith(3);
});

// Seven labels of 90 in a room of 300: tab 3 gives 270 + 45 - 150 = 165. Tab 1 gives -15 and is
// held at 0, tab 6 gives 435 and is held at the end, 630 - 300 = 330.
it.each([
  [0, 0],
  [1, 0],
  [3, 165],
  [6, 330],
])('keeps tab %i of many in sight', (chosen, offset) => {
  expect(middleOf([90, 90, 90, 90, 90, 90, 90], chosen, 300)).toBe(offset);
  expect(middleOf([90, 90], chosen % 2, 300)).toBe(0);
  expect(middleOf([500, 90], 0, 300)).toBe(0);
  // With gaps of 10 the middle would be 270 + 40 - 150 = 160, but the strip ends at 440 - 300 =
  // 140.
  expect(middleOf([80, 80, 80, 80, 80], 3, 300, 10)).toBe(140);
});
