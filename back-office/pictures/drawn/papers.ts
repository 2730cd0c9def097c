/*
 * Draws two kinds of papers as SVG, a contract and a phone conversation, and builds a small PDF by
 * hand. The drawings return strings for an area of 400 by 300, whereas the PDF comes back as
 * bytes.
 */
import type { Dice } from '../../invention/dice.ts';
import { box, label, range, round } from './brush.ts';

/** Stands in for a signed contract. */
export function paper(dice: Dice, name: string) {
  // The first word becomes the heading and the second the number below it. Further words are
  // dropped, and a name of one word leaves the number empty.
  const [heading, number = ''] = name.split(' ');
  const lines = range(7).map((index) => box(60, 104 + index * 22, dice.between(150, 280), 6, '#d9dde5'));
  const seal =
    '<circle cx="300" cy="236" r="34" fill="none" stroke="#d8453c" stroke-width="4" opacity=".8"/>' +
    label(300, 237, 16, '#d8453c', '印章', 'font-weight="bold" opacity=".8"');
  return (
    box(0, 0, 400, 300, '#c9ced8') +
    box(30, 14, 340, 272, '#fffdf7') +
    label(200, 50, 26, '#333333', heading, 'font-weight="bold"') +
    label(200, 80, 13, '#8a909c', number) +
    lines.join('') +
    seal
  );
}

/** Stands in for a picture of a conversation on a phone. */
export function chat(dice: Dice) {
  const said = range(6).map((index) => {
    // Odd messages are the owner's. Their bubbles end at 352 whatever their width, the others
    // begin at 48, which leaves room for the round heads at both sides.
    const [isOwn, width, y] = [index % 2 > 0, dice.between(90, 200), 56 + index * 40];
    const x = isOwn ? 352 - width : 48;
    return (
      round(isOwn ? 374 : 26, y + 14, 12, 12, isOwn ? '#7a9be0' : '#c8a58a') +
      box(x, y, width, 28, isOwn ? '#cfe0ff' : '#ffffff', 'rx="7"') +
      box(x + 10, y + 11, width - 20, 6, '#8a909c', 'rx="3" opacity=".6"')
    );
  });
  return (
    box(0, 0, 400, 300, '#eef0f4') +
    box(0, 0, 400, 40, '#ffffff') +
    label(200, 21, 16, '#333333', '聊天记录') +
    said.join('')
  );
}

/**
 * Makes a PDF of one page with a line of text for each entry. Lengths and places are counted in
 * characters, which equal bytes as long as the lines are ASCII. The lines enter PDF strings
 * unchanged, so brackets and backslashes in them keep their PDF meaning.
 */
export function pdfOf(lines: string[]) {
  const text = `BT /F1 20 Tf 28 TL 72 740 Td ${lines.map((line) => `(${line}) Tj T*`).join(' ')} ET`;
  // An object's number is its position here plus one, and references such as `4 0 R` rely on it.
  // Reordering the list means renumbering them.
  const objects = [
    '<</Type/Catalog/Pages 2 0 R>>',
    '<</Type/Pages/Kids[3 0 R]/Count 1>>',
    '<</Type/Page/Parent 2 0 R/MediaBox[0 0 595 842]/Contents 4 0 R/Resources<</Font<</F1 5 0 R>>>>>>',
    `<</Length ${text.length}>>stream\n${text}\nendstream`,
    '<</Type/Font/Subtype/Type1/BaseFont/Helvetica>>',
  ];
  let file = '%PDF-1.4\n';
  // A PDF ends with a table of where each object begins.
  const places = objects.map((object, index) => {
    // Must be read before the object is added. The first place is 9, the length of the header
    // line. Entries of the table have to be exactly 20 bytes long, hence the padding and the space
    // before the line break.
    const place = file.length;
    file += `${index + 1} 0 obj${object}endobj\n`;
    return `${String(place).padStart(10, '0')} 00000 n \n`;
  });
  // Counts the five objects and the free entry 0 that the table begins with.
  const size = objects.length + 1;
  const table = `xref\n0 ${size}\n0000000000 65535 f \n${places.join('')}trailer<</Size ${size}/Root 1 0 R>>\n`;
  // The table isn't part of `file`, so `file.length` is the very place where the table begins,
  // which `startxref` has to give.
  return new Uint8Array(Buffer.from(`${file}${table}startxref\n${file.length}\n%%EOF`));
}
