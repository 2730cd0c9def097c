import { createCanvas, GlobalFonts } from '@napi-rs/canvas';

export type TextStyle = {
  fontSize?: number;
  fontWeight?: string | number;
  fontFamily?: string;
  fontStyle?: string;
  lineHeight?: number;
  letterSpacing?: number;
  color?: unknown;
  backgroundColor?: unknown;
  textDecorationLine?: string;
  textAlign?: string;
};

const assets = new URL('../../../app/assets/', import.meta.url).pathname;
/** The app's own fonts, by the names that it gives them. */
const own = {
  iconfont: 'iconfont.ttf',
  TsangerXWZ: 'fonts/handwritten.ttf',
  PangMenZhengDao: 'fonts/heavy.ttf',
};
for (const [name, file] of Object.entries(own)) GlobalFonts.registerFromPath(assets + file, name);

/** Those of phones. Machines know the Chinese one by either name. */
const chinese = ['Noto Sans CJK SC', 'Noto Sans CJK JP'];
if (!GlobalFonts.has('Roboto') || !chinese.some((name) => GlobalFonts.has(name)))
  console.error('Texts have other sizes than on phones. Install the fonts Roboto and Noto Sans CJK.');

const weightOf = (weight: string | number = 400) => ({ normal: 400, bold: 700 })[weight] ?? Number(weight);

/** How an Android calls its own font. By name it is either as heavy as this or bold (`ReactFontManager.kt`). */
const named: Record<string, number> = { 'sans-serif': 400, 'sans-serif-medium': 500 };

export function fontOf({ fontSize = 14, fontWeight, fontFamily = 'Roboto', fontStyle }: TextStyle) {
  const slant = fontStyle === 'italic' ? 'italic ' : '';
  const families = [fontFamily, 'Roboto', ...chinese].filter((name) => !(name in named));
  const wanted = weightOf(fontWeight);
  const weight = fontFamily in named && wanted < 700 ? named[fontFamily] : wanted;
  return `${slant}${weight} ${fontSize}px ${families.map((name) => `"${name}"`).join(', ')}`;
}

const pen = createCanvas(10, 10).getContext('2d');
const widths = new Map<string, number>();

export function widthOf(text: string, style: TextStyle) {
  const font = fontOf(style);
  const key = `${font}|${text}`;
  let width = widths.get(key);
  if (width === undefined) {
    pen.font = font;
    width = pen.measureText(text).width;
    widths.set(key, width);
  }
  return width + (style.letterSpacing ?? 0) * [...text].length;
}

const hasChinese = (text: string) =>
  /[\u2e80-\u9fff\uf900-\ufaff\uff00-\uffef\u2018-\u201d\u2026]/.test(text);

/** Android: Roboto's lines are 1.17 high, those with Chinese 1.45. iPhones are near that. */
export function heightOf(text: string, { fontSize = 14, fontFamily, lineHeight }: TextStyle) {
  if (lineHeight) return lineHeight;
  if (fontFamily === 'iconfont') return fontSize;
  return fontSize * (hasChinese(text) ? 1.45 : 1.19);
}
