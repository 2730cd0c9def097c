/*
 * Checks that each route's `screen` can be read and isn't empty; a failure lists the entries
 * without one.
 */
import { screens } from './testing/screens';

it('finds every screen', () =>
  expect(Object.entries(screens).filter(([, { screen }]) => !screen)).toEqual([]));
