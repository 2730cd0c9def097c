/*
 * Lets testers steer one shared desk over HTTP: they read its log, force or release answers, and
 * run acts or read sights of its office by name.
 */
import { Hono } from 'hono';

import type { Fields } from '../answers.ts';
import { acts, sights } from '../office.ts';
import { type Desk, force, openDesk, release } from './desk.ts';

/** What testers use under /practice/. */
export const switches = (desk: Desk) =>
  new Hono()
    .post('/reset', (c) => {
      release(desk);
      // Refills the same object, because the handlers hold on to it. Held answers go first, as
      // their list is replaced too.
      Object.assign(desk, openDesk());
      return c.json({});
    })
    .get('/log', (c) => c.json(desk.log))
    .post('/answers', async (c) => {
      force(desk, await c.req.json());
      return c.json({});
    })
    .delete('/answers', (c) => {
      release(desk);
      desk.forced = [];
      return c.json({});
    })
    .post('/release', (c) => {
      release(desk);
      return c.json({});
    })
    .post('/act', async (c) => {
      const { what, ...fields } = await c.req.json<Fields>();
      // Inherited names such as "toString" don't count as acts.
      if (!Object.hasOwn(acts, what))
        return c.json({ message: `Nobody does "${what}".`, known: Object.keys(acts) }, 404);
      try {
        return c.json((await acts[what](desk.office, fields)) ?? {});
      } catch (error) {
        return c.json({ message: (error as Error).message }, 400);
      }
    })
    .get('/:what', (c) => {
      // Comes last, so that "log" is not taken for a sight.
      const what = c.req.param('what');
      return Object.hasOwn(sights, what) ? c.json(sights[what](desk.office)) : c.notFound();
    });
