/*
 * Serves pictures and files over HTTP. An address gives a kind, a name and perhaps a size; the
 * kind selects a drawing function, the name feeds both its dice and its text, and the size sets
 * the measures of the SVG. Large pictures and those of people then go through `photographed`,
 * others are sent as SVG. Further routes answer fixed addresses and the desk's stored files, the
 * latter also in pieces.
 */
import { readFileSync } from 'node:fs';

import { Hono } from 'hono';

import { type Dice, diceFor } from '../invention/dice.ts';
import type { Desk } from '../practice/desk.ts';
import { carPark, washroom } from './drawn/facilities.ts';
import { faultyPhotos } from './drawn/faultyPhotos.ts';
import { factory, hall } from './drawn/halls.ts';
import { chat, paper } from './drawn/papers.ts';
import { photographed } from './drawn/photographed.ts';
import { corridor, meetingRoom, openSpace, privateOffice, reception, room } from './drawn/offices.ts';
import { building, plan } from './drawn/places.ts';
import { portrait } from './drawn/portraits.ts';
import { poster } from './drawn/posters.ts';
import { shopFront, shopInside } from './drawn/shops.ts';
import { banner, code, face, logo } from './drawn/signs.ts';

type Drawing = { draw: (dice: Dice, name: string) => string; width: number; height: number };

/**
 * The keys are the kinds that appear in addresses, so renaming one breaks its links. What is
 * listed here is drawn on 400 by 300; other formats go into `drawings`.
 */
const views = {
  building,
  room,
  openSpace,
  privateOffice,
  meetingRoom,
  reception,
  corridor,
  washroom,
  carPark,
  shopFront,
  shopInside,
  factory,
  hall,
  plan,
  paper,
  chat,
};

const drawings: Record<string, Drawing> = {
  ...Object.fromEntries(
    Object.entries(views).map(([kind, draw]) => [kind, { draw, width: 400, height: 300 }]),
  ),
  face: { draw: face, width: 300, height: 300 },
  code: { draw: code, width: 300, height: 300 },
  banner: { draw: banner, width: 400, height: 240 },
  logo: { draw: logo, width: 300, height: 300 },
  portrait: { draw: portrait, width: 300, height: 300 },
  poster: { draw: poster(960), width: 540, height: 960 },
  highPoster: { draw: poster(1165), width: 540, height: 1165 },
};

/**
 * From this width on pictures are photos, because they may be saved. Smaller ones are drawn, which is quicker, but not
 * those of people: they stand on posters, and phones can't put a drawing there.
 */
const LARGE = 600;
/**
 * The negated comparison matters: without a size `parseInt` gives NaN, which isn't less than 600,
 * so such a picture counts as large. "vmra_210x160" gives 210 and stays a drawing unless it shows
 * a person.
 */
const isPhoto = (kind: string, style: string) =>
  ['face', 'portrait'].includes(kind) || !(parseInt(/(\d+)x/.exec(style)?.[1] ?? '') < LARGE);

// The size is part of the address, as in "12.jpg!vmra_210x160" or "12.jpg-p400x300".
const parts = (text: string) => /^(.*?\.\w+)(?:!|-p)?(.*)$/.exec(text) ?? [text, text, ''];

function drawn({ draw, width, height }: Drawing, name: string, style: string) {
  // Without a size the picture is twice as large as its drawing, so 400 by 300 becomes 800 by 600.
  // If the proportions differ, `slice` fills the area and crops: at 210 by 160 the drawing is
  // scaled to 213.3 by 160 and loses a little at both sides.
  const [, wide, high] = /(\d+)x(\d+)/.exec(style) ?? [style, width * 2, height * 2];
  return (
    `<svg xmlns="http://www.w3.org/2000/svg" width="${wide}" height="${high}" viewBox="0 0 ${width} ${height}" ` +
    `preserveAspectRatio="xMidYMid slice">${draw(diceFor(name), name)}</svg>`
  );
}

/** Pictures on the platform's web host: the guide to booking a viewing, and the card of a plan. */
const fixed = ['guide.png', 'planShare.png'].map(
  (name) => [name, new Uint8Array(readFileSync(new URL(name, import.meta.url)))] as const,
);

/**
 * Hono tries handlers in the order they are registered, so under `webView` the exact name and the
 * pattern for offices have to stay before the general `:name`.
 */
export const gallery = (desk: Desk) =>
  new Hono()
    .get('/pictures/:kind/:name', async (c) => {
      const { kind, name } = c.req.param();
      // Looks at own keys only. Otherwise a kind such as "constructor" would find something
      // inherited from the object's prototype.
      if (!Object.hasOwn(drawings, kind)) return c.notFound();
      const [, file, style] = parts(name);
      // A final ".svg" is cut off so that it doesn't end up in a text drawn from the name. Other
      // endings stay, so a photo's name is "12.jpg" here.
      const drawing = drawn(drawings[kind], file.replace(/\.svg$/, ''), style);
      // The type has to come from the result, because `photographed` hands back the SVG when
      // `sharp` is missing.
      const { type, body } = isPhoto(kind, style)
        ? await photographed(drawing)
        : { type: 'image/svg+xml', body: drawing };
      return c.body(body, 200, { 'content-type': type, 'cache-control': 'max-age=3600' });
    })
    // What WeChat shows for a house without pictures, and the platform's logo.
    .get('/mobile/davur/webView/house.jpg', async (c) => {
      const { type, body } = await photographed(drawn(drawings.building, 'house', '420x320'));
      return c.body(body, 200, { 'content-type': type });
    })
    .get('/vmra/velmoralogo.png', async (c) => {
      const { type, body } = await photographed(drawn(drawings.logo, '', ''));
      return c.body(body, 200, { 'content-type': type });
    })
    .get('/mobile/davur/webView/:name{office.*}', async (c) => {
      const name = c.req.param('name');
      if (!Object.hasOwn(faultyPhotos, name)) return c.notFound();
      const drawing = { draw: faultyPhotos[name], width: 400, height: 300 };
      const { type, body } = await photographed(drawn(drawing, name, '750x556'));
      return c.body(body, 200, { 'content-type': type });
    })
    .get('/mobile/davur/webView/:name', (c) => {
      const [, bytes] = fixed.find(([name]) => name === c.req.param('name')) ?? [];
      return bytes ? c.body(bytes, 200, { 'content-type': 'image/png' }) : c.notFound();
    })
    .get('/files/:name', (c) => {
      // With this parameter the file server answers a frame of the video.
      if (c.req.query('x-oss-process')) {
        // Answered before the file is looked up, so every name gets the same picture, even one
        // that isn't stored.
        return c.body(drawn(drawings.building, 'tour', ''), 200, { 'content-type': 'image/svg+xml' });
      }
      // Files are looked up by the name without the size that may follow its ending.
      const file = desk.office.pictures.files.get(parts(c.req.param('name'))[1]);
      if (!file) return c.notFound();
      const headers = {
        'content-type': file.type,
        'x-content-type-options': 'nosniff',
        'accept-ranges': 'bytes',
      };

      // Players ask for a video in pieces.
      const [, from, to] = /^bytes=(\d+)-(\d*)$/.exec(c.req.header('range') ?? '') ?? [];
      // `from` is still text here, so a range that starts at "0" passes this test. Forms that the
      // pattern doesn't cover, such as "bytes=-500" or several ranges, get the whole file.
      if (!from) return c.body(file.bytes, 200, headers);
      // The end of a range is inclusive, that of `slice` isn't: "bytes=0-99" takes 100 bytes and
      // is reported as 0-99. `slice` stops at the end of the file, so the reported end is computed
      // from the piece and not from the request.
      const piece = file.bytes.slice(Number(from), to ? Number(to) + 1 : undefined);
      const span = `bytes ${from}-${Number(from) + piece.length - 1}/${file.bytes.length}`;
      return c.body(piece, 206, { ...headers, 'content-range': span });
    });
