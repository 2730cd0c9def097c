/*
 * Checks how the chosen filters turn into request fields, and how a chosen place is labelled. Each
 * case overrides part of noFilter and compares the outcome after withoutEmpty has removed the
 * unset fields, so a field that should not be sent fails the comparison. The place cases test the
 * query, the label and the question of further narrowing together, because the list and its bar
 * rely on all three agreeing.
 */
import { withoutEmpty } from '../../core/tool/emptiness';
import type { FilterOption } from '../../domain/filters/FilterOption';
import { mayNarrowFurther, placeLabel } from '../../widgets/filters/places/onePlace';
import { noFilter, type OutletFilter, outletQuery } from './outletFilter';

/**
 * These go out with each query. The false flag survives withoutEmpty, so it belongs in the
 * expected result.
 */
const always = { vmrUnitPrice: false, websiteSortEnum: 'DEFAULT_SORT', type: '网点分页查询接口' };
const place = (value: string, label: string, children?: FilterOption[]): FilterOption => ({
  value,
  label,
  children,
});

// Typed amounts arrive as text and leave as numbers: '08' becomes 8, while patternOffice stays the
// text '2'.
it.each<[string, Partial<OutletFilter>, object]>([
  ['nothing', {}, {}],
  [
    'offices for many',
    { types: { type: 'PRIVATE_OFFICE', minAmount: '08', patternOffice: '2' } },
    { shareRoomTypeEnum: 'PRIVATE_OFFICE', minPrivateStationAmount: 8, patternOffice: '2' },
  ],
  ['anything made to order', { types: { type: 'CUSTOMIZABLE' } }, { shareRoomTypeEnum: 'CUSTOMIZABLE' }],
  [
    'a customised space by its area',
    { types: { type: 'CUSTOMIZABLE', amountType: '3', maxAmount: '300' } },
    { shareRoomTypeEnum: 'CUSTOMIZABLE', customWay: 'AREA', customIntervalMax: 300 },
  ],
  ['a price in all', { price: { kind: 'total', min: '3000' } }, { minPrice: 3000 }],
  ['a price by the seat', { price: { kind: 'unit', max: '900' } }, { maxUnitPrice: 900 }],
  [
    'what tenants share',
    { more: { vmrUnitPrice: true, shareOfficeAreas: ['GYM'] } },
    { vmrUnitPrice: true, shareOfficeAreas: ['GYM'] },
  ],
])('asks for %s', (_, filter, fields) =>
  expect(withoutEmpty(outletQuery({ ...noFilter, ...filter }, {}))).toEqual({ ...always, ...fields }),
);

const region = place('102', '南山区');
const line = place('207', '2号线');
const stations = [place('1', '后海'), place('2', '登良')];

// Columns: name, position, expected fields, label, and whether a narrower choice may follow. A
// whole region may still be narrowed, but a whole line may not. The 不限 child has an empty value
// and adds no station id, and several stations are shortened to the first name with an ellipsis.
it.each([
  ['all places', noFilter.position, {}, '', false],
  ['the metro', place('line', '地铁'), {}, '', true],
  ['a region', place('quyu', '区域', [{ ...region, all: true }]), { regionId: '102' }, '南山区', true],
  [
    'a business area',
    place('quyu', '区域', [place('102', '南山区', [place('10201', '科技园')])]),
    { regionId: '102', businessAreaId: '10201' },
    '科技园',
    false,
  ],
  [
    'a whole line',
    place('line', '地铁', [{ ...line, all: true, children: [place('', '不限')] }]),
    { lineId: '207' },
    '2号线',
    false,
  ],
  [
    'two stations',
    place('line', '地铁', [{ ...line, children: stations }]),
    { lineId: '207', metroStationIds: ['1', '2'] },
    '后海…',
    false,
  ],
])('filters by %s', (_, position, fields, label, isQuiet) => {
  expect(withoutEmpty(outletQuery({ ...noFilter, position }, {}))).toEqual({ ...always, ...fields });
  expect(placeLabel(position)).toBe(label);
  expect(mayNarrowFurther(position)).toBe(isQuiet);
});
