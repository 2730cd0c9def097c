/*
 * Checks what assistive technology is told: that the guide is a named dialog, that the chosen
 * template counts as pressed, and that pictures carry an `alt`.
 */
import { expect } from '@playwright/test';

import { test } from './broker';

test('a screen reader names windows and what is chosen, and skips decoration', async ({ broker, page }) => {
  await broker.signsIn();
  await broker.opens('SearchPage', { leaseTypeEnum: 'RENT', actualUseEnum: 'BUILDING' });
  await expect(page.getByRole('dialog', { name: '想按什么找？' })).toBeVisible();
  await page.getByRole('button', { name: '关闭引导' }).click();

  await broker.opens('BusinessCard');
  await expect(page.getByRole('button', { name: '模板1', exact: true, pressed: true })).toBeVisible();

  await broker.opens('RentGardenTabs');
  await broker.houses.first().waitFor();
  // On a page without pictures the next check would pass without proving a thing.
  expect(await page.locator('img').count()).toBeGreaterThan(0);
  // Without an `alt` it would read out the picture's address.
  await expect(page.locator('img:not([alt])')).toHaveCount(0);
});
