import { hashKey } from '@tanstack/react-query';

import { isTypedFurther } from '../../core/tool/texts';

/** What is searched for, and all else that the search depends on. */
type Search = readonly [text: string, rest: readonly unknown[]];

/** Whether two searches differ in nothing but their text, which was typed on or shortened. */
export const isTypedOn = ([lastText, last]: Search, [nextText, next]: Search) =>
  lastText !== nextText && isTypedFurther(lastText, nextText) && hashKey(last) === hashKey(next);
