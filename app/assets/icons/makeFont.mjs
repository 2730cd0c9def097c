// `npm run icons` makes the icon font and its table of names from glyphs.json, which holds each glyph's
// code point and picture: a plain name is one of bootstrap-icons, `drawn/` one of our own.
import { readFileSync, writeFileSync } from 'node:fs';
import { Readable } from 'node:stream';
import { text } from 'node:stream/consumers';
import { SVGIcons2SVGFontStream } from 'svgicons2svgfont';
import svg2ttf from 'svg2ttf';

const glyphs = Object.entries(JSON.parse(readFileSync(new URL('glyphs.json', import.meta.url))));

function readPicture(picture) {
  const folder = picture.startsWith('drawn/') ? './' : '../../../node_modules/bootstrap-icons/icons/';
  return readFileSync(new URL(`${folder}${picture}.svg`, import.meta.url));
}

const font = new SVGIcons2SVGFontStream({
  fontName: 'iconfont',
  normalize: true,
  fontHeight: 1024,
  descent: 128,
  log: () => {},
});
const svgFont = text(font);
for (const [name, [codePoint, picture]] of glyphs) {
  const glyph = Readable.from([readPicture(picture)]);
  font.write(
    Object.assign(glyph, { metadata: { name, unicode: [String.fromCodePoint(parseInt(codePoint, 16))] } }),
  );
}
font.end();

// A fixed time stamp, so that the same pictures always give the same file.
const { buffer } = svg2ttf(await svgFont, { ts: 0 });
writeFileSync(new URL('../iconfont.ttf', import.meta.url), buffer);

const rows = glyphs.map(([name, [codePoint]]) => {
  const key = /^\w+$/.test(name) ? name : `'${name}'`;
  return `  ${key}: '\\u${codePoint}',\n`;
});
writeFileSync(
  new URL('../../core/theme/iconGlyphs.ts', import.meta.url),
  `/** The icon font's characters by name, written by \`npm run icons\`. */
export const iconGlyphs = {\n${rows.join('')}};

export type IconName = keyof typeof iconGlyphs;\n`,
);
