import { hashKey } from '@tanstack/react-query';

import { isTypedFurther } from '../../core/tool/texts';

/** The text that is searched for, and everything else that the result depends on. */
type Search = readonly [text: string, rest: readonly unknown[]];

/** Whether two searches differ only in their text, to which letters were added or from which some were taken. */
export const isTypedOn = ([lastText, last]: Search, [nextText, next]: Search) =>
  lastText !== nextText && isTypedFurther(lastText, nextText) && hashKey(last) === hashKey(next);
