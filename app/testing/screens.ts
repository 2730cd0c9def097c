import { fetchScreens, type RouteTable } from '../routes';

/** Every screen by its route name. */
export const screens: RouteTable = {};

// All are loaded before the tests that import this begin: on a busy machine the whole app takes longer than a test may.
const loading = fetchScreens((more) =>
  Object.values(Object.assign(screens, more)).forEach(({ screen }) => screen),
);
beforeAll(() => loading);
