/*
 * Checks how a sentence is cut into plain and highlighted pieces, including signs that look like
 * tags.
 */
import { interactionPieces } from './interactionPieces';

// A "*" in the expected texts marks a highlighted piece.
it.each([
  ["a<strong class='strong'>b</strong>c", ['a', '*b', 'c']],
  ['看了<STRONG class="strong">启明大厦</STRONG><br/>', ['看了', '*启明大厦']],
  ['搜索了3#楼;5层', ['搜索了3#楼;5层']],
  ['面积<200㎡且单价>80元', ['面积<200㎡且单价>80元']],
  ['<img src=x onerror=alert(1)>你好', ['你好']],
  [null, []],
])('splits %s', (sentence, pieces) =>
  expect(interactionPieces(sentence).map(({ text, isStrong }) => (isStrong ? '*' : '') + text)).toEqual(
    pieces,
  ),
);
