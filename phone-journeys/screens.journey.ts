/*
 * Opens each route that `fetchScreens` names in a test of its own, and expects no faults.
 */
import { fetchScreens } from '../app/routes.ts';
import { parametersFrom } from './parameters.ts';
import { test } from './test.ts';

const routes: string[] = [];
await fetchScreens((screens) => routes.push(...Object.keys(screens)));

let parameters: ReturnType<typeof parametersFrom> | undefined;

for (const route of routes)
  test(`shows ${route}`, async ({ visitor }) => {
    // Keeps the promise, so later tests of a worker search no records again.
    parameters ??= parametersFrom(visitor.office);
    await visitor.opens(route, (await parameters)(route));
    visitor.seesNoFaults();
    await visitor.opens('Home');
  });
