import { routeTable } from './routes';
import { upcomingScreens } from './upcoming';
import { NotBuilt } from './widgets/page/NotBuilt';

// Loaded here, because on a busy machine the whole app takes longer than a test may.
const screens = Object.entries(routeTable).map(([name, { screen }]) => ({ name, screen }));

it('finds every screen, and those that are still to be built nowhere else', () => {
  expect(screens.filter(({ screen }) => !screen)).toEqual([]);
  expect(screens.filter(({ screen }) => screen === NotBuilt).map(({ name }) => name)).toEqual(
    upcomingScreens,
  );
});
