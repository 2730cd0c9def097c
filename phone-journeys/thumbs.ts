import { nameOf } from './eyes.ts';
import { isInput, isScroller, isText, type Point, type View } from './handset/View.ts';
import { type Box, crossing, hasArea, middleOf, type Sight } from './sights.ts';

/** In points: a thumb often lands this far beside the middle of what it aims at. */
const ASIDE = 8;
/** What is longer is hit somewhere else, too. */
const SMALL = 44;

const isButton = ({ props }: View) => !!props.onClick;
const scrollerAround = ({ path }: Sight) => path.findLast(isScroller);

const isWithin = (one: Box, { left, top, right, bottom }: Box) =>
  one.left >= left && one.top >= top && one.right <= right && one.bottom <= bottom;

/** What somebody sees of a button: its texts, pictures and grounds, and not the empty room around them. */
function seenOf(button: Sight, sights: Sight[]): Box {
  const parts = sights.filter(
    ({ view, path }) =>
      path.includes(button.view) &&
      (isText(view) || isInput(view) || /Image|SVG/.test(view.name) || view.props.backgroundColor),
  );
  const edges = (side: keyof Box) => (parts.length ? parts : [button]).map(({ box }) => box[side]);
  return {
    left: Math.min(...edges('left')),
    top: Math.min(...edges('top')),
    right: Math.max(...edges('right')),
    bottom: Math.max(...edges('bottom')),
  };
}

/** Icons that a thumb easily misses for another button right beside them. */
export function easilyMissed(sights: Sight[]) {
  function buttonAt({ x, y }: Point) {
    const met = sights.findLast(
      ({ touched: { left, top, right, bottom }, takesTouches }) =>
        takesTouches && x >= left && x <= right && y >= top && y <= bottom,
    );
    const view = met?.path.findLast(isButton);
    return sights.find((sight) => sight.view === view);
  }

  return sights
    .filter(({ view }) => isButton(view))
    .flatMap((button) => {
      const seen = seenOf(button, sights);
      const { x, y } = middleOf(seen);
      const isSmall = Math.max(seen.right - seen.left, seen.bottom - seen.top) < SMALL;
      if (!isSmall || buttonAt({ x, y }) !== button) return [];
      const other = [-ASIDE, ASIDE]
        .flatMap((aside) => [buttonAt({ x: x + aside, y }), buttonAt({ x, y: y + aside })])
        .find((met) => met && met !== button && isBeside(button, met));
      return other ? [`A thumb misses “${nameOf(button.view)}” for “${nameOf(other.view)}”.`] : [];
    });
}

/** What floats above a list covers each row for a while, and the marks on a map cover each other. */
const isBeside = (button: Sight, other: Sight) =>
  scrollerAround(button) === scrollerAround(other) &&
  (isWithin(button.box, other.box) || !hasArea(crossing(button.box, other.box)));
