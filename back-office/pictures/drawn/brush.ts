/**
 * Writes SVG shapes as strings, which drawings join together; what is joined later covers what
 * came before. `more` takes further attributes as finished markup.
 */
export const range = (count: number) => Array.from({ length: count }, (_, index) => index);

export const box = (x: number, y: number, width: number, height: number, fill: string, more = '') =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" fill="${fill}" ${more}/>`;

export const polygon = (points: string, fill: string) => `<polygon points="${points}" fill="${fill}"/>`;

export const path = (line: string, fill: string) => `<path d="${line}" fill="${fill}"/>`;

/**
 * Takes the centre and half the width and height, unlike `box`, which starts at its top left
 * corner.
 */
export const round = (x: number, y: number, wide: number, high: number, fill: string) =>
  `<ellipse cx="${x}" cy="${y}" rx="${wide}" ry="${high}" fill="${fill}"/>`;

/**
 * The point is the middle of the text in both directions.
 */
export const label = (x: number, y: number, size: number, fill: string, text: string, more = '') =>
  `<text x="${x}" y="${y}" font-size="${size}" fill="${fill}" text-anchor="middle" dominant-baseline="central" ` +
  `font-family="PingFang SC, Noto Sans CJK SC, Noto Sans SC, sans-serif" ${more}>${escaped(text)}</text>`;

const ENTITIES: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' };
/**
 * One pass over the text, so the "&" of a new entity isn't escaped again: "A<B" becomes "A&lt;B".
 */
const escaped = (text: string) => text.replace(/[&<>"]/g, (character) => ENTITIES[character]);

/** A gradient from top to bottom. */
export const shade = (id: string, from: string, to: string) =>
  `<linearGradient id="${id}" x2="0" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`;
