/*
 * Serves finished web pages under fixed paths, and draws one picture of the land anew for each
 * request. The pages are strings made while their modules load, so the loop at the end only ties
 * each path to its text.
 */
import { Hono } from 'hono';

import { privacyPolicy, userAgreement } from './agreements.ts';
import { mortgagePage, taxPage } from './calculators.ts';
import { chatPage } from './chat.ts';
import { coinPage } from './coins.ts';
import { auditPage, invitationPage } from './invitations.ts';
import { landPicture } from './landPicture.ts';
import { mapPages } from './maps.ts';
import { meetingPlacePage } from './meetingPlaces.ts';
import { noticePage } from './notices.ts';

/** The platform's web pages that the app opens, by their path. */
const webPages: Record<string, string> = {
  '/index.html': chatPage,
  '/mobile/davur/userAgreement.html': userAgreement,
  '/mobile/davur/privacyPolicy.html': privacyPolicy,
  '/mobile/davur/noticeDetail.html': noticePage,
  '/mobile/davur/mapDavurSearch.html': meetingPlacePage,
  '/business-invitation/invitation-and-relation': invitationPage,
  '/business-invitation/audit-list': auditPage,
  '/coin-detail/': coinPage,
  '/online/fangdaijisuanqi.html': mortgagePage,
  '/tax-fees/shenzhen': taxPage,
  ...mapPages,
};

export const pages = new Hono();

/**
 * Missing or unreadable text counts as 0 before the limits apply. With limits 5 and 1000, both
 * "abc" and no value give 5, and "5000" gives 1000.
 */
const between = (least: number, most: number, text = '') =>
  Math.min(Math.max(Number(text) || 0, least), most);

pages.get('/mobile/davur/land.svg', (c) => {
  const { x, y, scale, width, height } = c.req.query();
  // The limits keep every number finite, and the scale above zero, whatever the query holds.
  const camera = { x: between(-1e6, 1e6, x), y: between(-1e6, 1e6, y), scale: between(5, 1000, scale) };
  const size = { width: between(1, 4000, width), height: between(1, 4000, height) };
  return c.body(landPicture(camera, size), 200, { 'content-type': 'image/svg+xml' });
});

for (const [path, html] of Object.entries(webPages)) pages.get(path, (c) => c.html(html));
