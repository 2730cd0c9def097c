/*
 * Hands one desk to the practice switches, the gallery and the general replies, so they all work
 * on the same state. The narrower routes are registered before the catch-all paths that `reply`
 * answers.
 */
import { Hono } from 'hono';
import { cors } from 'hono/cors';

import { placeSearch } from './geography/placeSearch.ts';
import { Dropped, reply } from './http/reply.ts';
import { API } from './http/request.ts';
import { pages } from './pages/pages.ts';
import { gallery } from './pictures/gallery.ts';
import { openDesk } from './practice/desk.ts';
import { switches } from './practice/switches.ts';

/** Everything that the app can ask for over the network. It opens no socket, so tests call it directly. */
export function createApp() {
  const desk = openDesk();
  const app = new Hono();
  app.use(cors());
  app.route('/practice', switches(desk));
  app.route('/', gallery(desk));
  app.route('/', pages);
  app.route('/', placeSearch);
  for (const path of [`${API}/*`, '/api/navigation/*', '/cn/lookup']) app.all(path, (c) => reply(c, desk));
  app.onError((error, c) => {
    // Thrown on to whoever called the app: a dropped request gets no response from here.
    if (error instanceof Dropped) throw error;
    // `JSON.parse('{')` throws the first and `decodeURIComponent('%')` the second, so both count
    // as the caller's mistake.
    if (error instanceof SyntaxError || error instanceof URIError)
      return c.text('Nobody can read this request.', 400);
    console.error(error);
    return c.text('The office has failed. Its console says at what.', 500);
  });
  return app;
}
