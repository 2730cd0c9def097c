/*
 * Runs the app once for each kind of build and compares the handset's records of what was taken
 * and told, first while the agreement is still open and again after signing in.
 */
import { expect } from '@playwright/test';

import { switchOn } from './phones.ts';
import { test } from './test.ts';

/** What tells about the phone or its owner. */
const telling =
  /^(ExpoDevice|Clipboard)[.]|^ExpoApplication[.](androidId|getIosIdForVendorAsync)|^ExpoUpdates[.](checkFor|fetch)/;

for (const isCompanys of [false, true]) {
  const build = isCompanys ? "the company's build" : 'the app';

  test(`lets nobody learn of phone or broker before he has agreed, in ${build}`, async ({ phone }) => {
    const broker = switchOn({ ...phone, isCompanys });
    const { handset, office } = broker;
    // Both helpers are functions because the handset's records keep growing: each call reads them
    // anew, before signing in and after.
    const learnt = () => [...handset.taken].filter((name) => telling.test(name));
    const told = () => handset.told.map(({ method }) => method);
    await broker.sees('同意');
    await broker.waits();
    expect(learnt()).toEqual([]);
    expect(told()).toEqual(isCompanys ? ['setupEnv'] : []);
    const asked: { path: string; query: object }[] = await office.reads('log');
    expect(asked.map(({ path }) => path)).toEqual(['/api/navigation/queryAppProductNewVersion']);
    // The order of the keys counts too, and one key more, such as an id of the phone, would fail
    // here.
    expect(Object.keys(asked[0].query)).toEqual(['productId', 'osType', 'version']);

    await broker.signsIn();
    expect(learnt()).toEqual(
      expect.arrayContaining(['ExpoUpdates.checkForUpdateAsync', 'ExpoDevice.modelName']),
    );
    if (isCompanys) expect(told()).toContain('registerApp');
    handset.end();
  });
}
