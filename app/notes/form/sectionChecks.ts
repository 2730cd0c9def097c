/*
 * Builds the checks for one section, ordered so that an empty or short text is reported before its
 * banned words.
 */
import { findBannedWords } from '../../domain/bannedWords';
import type { Check } from '../../widgets/forms/checks';

/** Blanks count as text. */
export const sectionChecks = (title: string, minLength = 0): Check<{ text: string }>[] => [
  ['text', (text) => !text, '请输入内容'],
  ['text', (text) => text.length < minLength, `最少输入${minLength}个字符`],
  [
    'text',
    (text: string) => {
      // Lower case lets QQ match, and the message then shows qq.
      const banned = findBannedWords(text.toLocaleLowerCase());
      return banned.length ? `${title}有敏感词(${banned.join('、')})` : undefined;
    },
  ],
];
