import type { KeyType } from '../../domain/houses/houses';
import { MASK } from '../../domain/houses/roomStates';
import type { Check } from '../../widgets/forms/checks';

/** Each kind keeps its own remark while the broker switches between them. */
export type KeyForm = { keyTypeEnum: KeyType } & Record<KeyType, string>;

export function keyFormOf(keyTypeEnum: KeyType | '' | undefined, keyRemark = ''): KeyForm {
  const nothing = { keyTypeEnum: 'KEY', KEY: '', PASSWORD: '' } as const;
  return keyTypeEnum ? { ...nothing, keyTypeEnum, [keyTypeEnum]: keyRemark } : nothing;
}

export const remarkOf = (form: KeyForm) => form[form.keyTypeEnum];

/** Typing into a masked remark replaces it. The stars of the mask must never become part of a door code. */
export function withoutMask(typed: string) {
  if (typed.startsWith(MASK)) return typed.slice(MASK.length);
  return typed.endsWith(MASK) ? typed.slice(0, -MASK.length) : typed.replaceAll('*', '');
}

export const checksFor = (start: KeyForm): Check<KeyForm>[] => [
  [(form) => !remarkOf(form), '钥匙备注信息不能为空'],
  [(form) => remarkOf(form) === remarkOf(start), '内容没有改动，不可提交'],
  [(form) => !remarkOf(form).trim(), '不可为空'],
];
