import { screens } from './testing/screens';
import { upcomingScreens } from './upcoming';
import { NotBuilt } from './widgets/page/failures/NotBuilt';

it('finds every screen, and those that are still to be built nowhere else', () => {
  const built = Object.entries(screens);
  expect(built.filter(([, { screen }]) => !screen)).toEqual([]);
  expect(built.filter(([, { screen }]) => screen === NotBuilt).map(([name]) => name)).toEqual(
    upcomingScreens,
  );
});
