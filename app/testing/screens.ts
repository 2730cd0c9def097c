import { routeTable } from '../routes';

/**
 * Every screen, loaded before the tests that import this begin: on a busy machine the whole app takes longer than a
 * test may.
 */
export const screens = Object.entries(routeTable).map(([name, { screen }]) => ({ name, screen }));
