/*
 * Tests the place of a page without drawing one. `openPage` derives the top of each section from
 * the heights before it and notes where `scrollTo` was sent. Nothing moves by itself: a test reads
 * `goal()` and then reports offsets through `scroll`, as a scroll view would. `layOut` reports the
 * sizes first and measures the sections after that.
 */
import { createPagePlace } from './pagePlace';

const BAR = 100;
const WINDOW = 600;

/** A page of sections with the given heights, in a window of 600 under a bar of 100. */
function openPage(heights: Record<string, number>) {
  const place = createPagePlace(BAR, WINDOW);
  let isHidden = false;
  let y = 0;
  const heightOf = (names: string[]) => names.reduce((sum, name) => sum + heights[name], 0);
  const names = Object.keys(heights);

  place.attachContent({} as never);
  place.attachScroller({ scrollTo: (to: { y: number }) => (y = to.y) } as never);
  for (const name of names) {
    // A hidden section reports a width of 0, by which the place knows to keep the last measure.
    const measureLayout = (_page: unknown, tell: (left: number, top: number, width: number) => void) =>
      tell(0, isHidden ? 0 : heightOf(names.slice(0, names.indexOf(name))), isHidden ? 0 : 375);
    place.add(name, { measureLayout } as never);
  }

  const page = {
    place,
    /** The offset to which a tapped tab has scrolled the page. */
    goal: () => y,
    lit: () => place.labels()[place.lit()],
    scroll: (to: number) => place.scrolled(to, isHidden ? 0 : WINDOW, heightOf(names)),
    tap: (name: string) => place.goTo(place.labels().indexOf(name)),
    layOut(changes: Record<string, number> = {}) {
      Object.assign(heights, changes);
      place.resized({ contentHeight: isHidden ? 0 : heightOf(names), endsInLists: !!heights.lists });
      place.resized({ windowHeight: isHidden ? 0 : WINDOW });
      place.measure();
    },
    /** Measures everything as 0, as a browser does on a screen behind another. */
    hide(hides: boolean) {
      isHidden = hides;
      page.scroll(0);
      page.layOut();
    },
  };
  page.layOut();
  return page;
}

it('lights the section under the bar, the last one at the end, and follows sections that grow', () => {
  const page = openPage({ house: 400, facts: 500, notes: 80, building: 300 });
  const litAt = (...offsets: number[]) => offsets.map((offset) => (page.scroll(offset), page.lit()));
  // The page ends at 1280 - 600 = 680. Only "facts" reaches the bar, at 400 - 100 = 300; the other
  // two share the remaining 380, so "notes" lights at 490 and "building" at 680.
  expect(litAt(0, 299, 640, 680)).toEqual(['house', 'facts', 'notes', 'building']);

  page.layOut({ notes: 900 });
  expect(litAt(680, 800, 1500)).toEqual(['facts', 'notes', 'building']);
});

it('keeps a tapped tab lit on the way and there, until the broker scrolls on', () => {
  const page = openPage({ house: 400, facts: 500, notes: 80, building: 300 });
  page.tap('notes');
  expect(page.goal()).toBe(680);
  const seen = [100, 400, 680].map((offset) => (page.scroll(offset), page.lit()));
  expect(seen).toEqual(['notes', 'notes', 'notes']);
  // 280 away from a goal that had been reached counts as scrolling on, so the offset decides
  // again.
  page.scroll(400);
  expect(page.lit()).toBe('facts');

  page.tap('building');
  page.scroll(500);
  page.layOut({ notes: 900 });
  // "building" now starts at 1800 and would need 1700, but the page ends at 2100 - 600 = 1500.
  expect([page.goal(), page.lit()]).toEqual([1500, 'building']);
  page.place.touched();
  expect(page.lit()).toBe('facts');

  page.tap('house');
  expect(page.goal()).toBe(0);
});

it('stays at a tapped section while others above it load late, until the page is touched', () => {
  const page = openPage({ house: 400, notes: 80, building: 900, map: 500 });
  page.tap('building');
  page.scroll(380);
  page.layOut({ notes: 300 });
  expect([page.goal(), page.lit()]).toEqual([600, 'building']);

  page.scroll(600);
  page.place.touched();
  page.layOut({ notes: 500 });
  // The section would now need 800. The touch at 600 ended the following, but not the highlight.
  expect([page.goal(), page.lit()]).toEqual([600, 'building']);
});

it('stays there even if a browser has moved the page along with the sections', () => {
  const heights = { house: 400, notes: 80, building: 900, map: 500 };
  const page = openPage(heights);
  page.tap('building');
  page.scroll(380);
  // Changed without a layout, so the scroll to 600 brings the new page height before the sections
  // are measured. The place must take the 220 points for a shift, or it would drop the goal.
  heights.notes = 300;
  page.scroll(600);
  page.layOut();
  page.layOut({ house: 500 });
  expect([page.goal(), page.lit()]).toEqual([700, 'building']);
});

it('keeps its place behind another screen', () => {
  const page = openPage({ house: 400, facts: 500, notes: 900 });
  page.scroll(850);
  page.hide(true);
  expect([page.place.offset(), page.lit(), page.place.holdsLists()]).toEqual([850, 'notes', true]);
  page.hide(false);
  page.scroll(500);
  expect(page.lit()).toBe('facts');
});

it('stays at the lists at its end while sections above them load late, and nowhere else', () => {
  const page = openPage({ house: 700, notes: 80, lists: 0 });
  page.scroll(180);
  page.layOut({ lists: WINDOW });
  page.layOut({ notes: 100 });
  page.scroll(750);
  page.layOut({ notes: 200 });
  // Still 0, as nothing has asked for a scroll: first the lists themselves came late, then 750 was
  // short of the end at 800.
  expect(page.goal()).toBe(0);
  page.scroll(900);
  page.layOut({ notes: 500 });
  expect(page.goal()).toBe(1200);
});

it('holds the lists at its end only between pulls, and goes back up from there', () => {
  const page = openPage({ house: 400, notes: 600 });
  const isHeldAt = (offset: number) => (page.scroll(offset), page.place.holdsLists());
  expect([isHeldAt(0), isHeldAt(400)]).toEqual([true, false]);

  // An Android hands the rest of a pull on to the page.
  page.place.pulled();
  expect(isHeldAt(300)).toBe(false);
  page.place.letGo(0);
  expect(page.place.holdsLists()).toBe(true);

  // An iPhone doesn't.
  isHeldAt(400);
  page.place.pulled();
  // 40 beyond the top is more than the 20 that count as meaning the page. It goes up by half a
  // window, 400 - 300 = 100, and the lists stay free until the next touch.
  page.place.letGo(-40);
  expect([page.goal(), isHeldAt(100)]).toEqual([100, false]);
  page.place.touched();
  expect(page.place.holdsLists()).toBe(true);
});
