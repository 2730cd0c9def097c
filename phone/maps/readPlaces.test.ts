/*
 * Checks that incomplete answers for the city and its marks are repaired or thinned out instead of
 * failing.
 */
import { readCity, readMarks } from './readPlaces';

/**
 * Lets a test pass rows that the declared types would forbid.
 */
const sent = (rows: unknown) => rows as never;

it('draws what it can of a city with gaps', () => {
  // Of the four corners, the two without both coordinates must go. The first line has no stations,
  // so it goes entirely, while a region without an outline stays.
  const city = {
    regions: [
      { id: '1', outline: [['22.5', 114], null, [22.6, null], [22.6, 114.1]] },
      { id: '2', outline: null },
    ],
    lines: [
      { metroLineId: '1', stations: null },
      {
        metroLineId: '2',
        stations: [{ name: null, latitude: '22.5', longitude: '114.1' }, { name: '高新园' }],
      },
    ],
  };
  expect(readCity(sent(city))).toEqual({
    regions: [
      {
        id: '1',
        outline: [
          [22.5, 114],
          [22.6, 114.1],
        ],
      },
      { id: '2', outline: [] },
    ],
    lines: [{ metroLineId: '2', stations: [{ name: '', latitude: 22.5, longitude: 114.1 }] }],
    landmarks: [],
  });
  // No answer at all still gives lists that can be looped over.
  expect(readCity(null)).toEqual({ regions: [], lines: [], landmarks: [] });
});

it('leaves out marks without a position, and reads numbers that come as texts', () => {
  const place = { id: '1', name: '国贸中心', latitude: '22.5', longitude: '114.1' };
  const marks = [
    { ...place, roomCount: '12', minUnitPrice: '95' },
    { id: '2', name: '不详' },
  ];
  expect(readMarks(sent(marks))).toEqual([
    { ...place, latitude: 22.5, longitude: 114.1, roomCount: 12, minUnitPrice: 95 },
  ]);
});
