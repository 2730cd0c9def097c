import { fetchScreens, type RouteTable } from '../routes';

export const screens: RouteTable = {};

// Loaded before the tests begin, because on a busy machine the whole app takes longer than a test may.
const loading = fetchScreens((more) =>
  Object.values(Object.assign(screens, more)).forEach(({ screen }) => screen),
);
beforeAll(() => loading);
