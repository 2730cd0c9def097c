/*
 * Checks the rules of `tapPlace` by replaying short strings of taps and comparing the resulting
 * choice in a compact notation. `after` starts from an empty region choice and feeds each draft
 * into the next tap, so the order of taps matters; `write` then turns the final choice into text.
 */
import type { FilterOption } from '../../../domain/filters/FilterOption';
import { startFrom, tapPlace } from './placeChoice';

const option = (value: string): FilterOption => ({ value, label: value });
const unlimited = option('');
const areas = ['海', '山', '湖'].map(option);

/** Writes a choice as "区[南 福[海 山]]": all of 南, and two areas of 福. */
const write = ({ value, children = [], all }: FilterOption): string => {
  const inside = children.map(write).join(' ');
  // A place with `all` is written without brackets even if it has children, so "区[南]" means the
  // whole of 南.
  return `${value || '不限'}${all || !inside ? '' : `[${inside}]`}`;
};

/** Taps are written as the column and the option: "1南" is 南 in the second column. */
function after(taps: string, several: boolean[], options = areas) {
  // A tap with no second character, such as "2", picks the option with the empty value, "不限". Each
  // tap gets the same `options`, even one on a region.
  const draft = taps
    .split(' ')
    .reduce(
      (old, [column, value = '']) => tapPlace(old, Number(column), option(value), options, several),
      startFrom({ value: '区', label: '区域' }),
    );
  return write(draft.chosen);
}

// In "1南 1南 2山" the second tap removes 南 but leaves it current, so 山 still lands inside it.
it.each([
  ['a region stands for all its areas', '1南', '区[南]'],
  ['regions are added', '1南 1福', '区[南 福]'],
  ['a second tap removes the current region', '1南 1福 1福', '区[南]'],
  ['a tap on another chosen region only makes it current', '1南 1福 1南', '区[南 福]'],
  ['a tap removes a chosen area', '1南 2山', '区[南[海 湖]]'],
  ['with all areas the whole region is chosen', '1南 2山 2山', '区[南]'],
  ['with the last area goes its region', '1南 1福 2海 2山 2湖', '区[南]'],
  ['an area brings its region back', '1南 1南 2山', '区[南[山]]'],
  ['another kind starts afresh', '1南 0线', '线'],
])('several regions: %s', (_, taps, result) => expect(after(taps, [false, true, true])).toBe(result));

it.each([
  ['a region replaces the one before', '1南 2海 1福', '区[福]'],
  ['an area takes the place of "不限"', '1南 2海 2山', '区[南[海 山]]'],
  ['"不限" takes the place of all areas', '1南 2海 2山 2', '区[南]'],
  ['with the last area goes its region', '1南 2海 2海', '区'],
])('one region with "不限": %s', (_, taps, result) =>
  expect(after(taps, [false, false, true], [unlimited, ...areas])).toBe(result),
);

// 外 isn't among the loaded areas, so adding 山 keeps 海 and drops 外.
it('counts only the areas of a region itself, though the filter names others under it', () => {
  const place = { ...option('南'), children: [option('海'), option('外')] };
  const draft = startFrom({ ...option('区'), children: [place] });
  expect(write(tapPlace(draft, 2, option('山'), areas, [false, true, true]).chosen)).toBe('区[南[海 山]]');
});

it('one of everything', () => {
  expect(after('1南 2海 2山', [false, false, false])).toBe('区[南[山]]');
  // With two columns the regions are the last one, so "不限" is itself the chosen place there.
  expect(after('1', [false, false])).toBe('区[不限]');
});
