/*
 * Reads the query back with qs, so that names and values count rather than the exact text.
 */
import qs from 'qs';

import { queryText, repeated } from './queryText';

it('writes what the back office reads', () => {
  const params = {
    ids: ['1', '2'],
    area: { min: 20, max: undefined },
    rows: [{ id: 'a&b' }],
    name: '科技 园',
    none: null,
    open: false,
    empty: [],
  };
  expect(qs.parse(queryText(params), { allowDots: true })).toEqual({
    ids: ['1', '2'],
    area: { min: '20' },
    rows: [{ id: 'a&b' }],
    name: '科技 园',
    none: '',
    open: 'false',
  });
  expect(queryText({})).toBe('');
  // An empty repeated list leaves no trace, not even its name.
  expect(queryText({ ids: repeated(['1', '2']), none: repeated([]) })).toBe('ids=1&ids=2');
});
