import { type KeyType, keyTypes } from '../../domain/houses/houses';
import type { RoomRecord } from '../../domain/houses/roomRecord';
import { MASK } from '../../domain/houses/roomStates';
import type { Check } from '../../widgets/forms/checks';
import type { Part } from '../../widgets/forms/saving/clashText';

/** Each kind keeps its own remark while the broker switches between them. */
export type KeyForm = { keyTypeEnum: KeyType } & Record<KeyType, string>;

export function keyFormOf(keyTypeEnum: KeyType | '' | undefined, keyRemark = ''): KeyForm {
  const nothing = { keyTypeEnum: 'KEY', KEY: '', PASSWORD: '' } as const;
  return keyTypeEnum ? { ...nothing, keyTypeEnum, [keyTypeEnum]: keyRemark } : nothing;
}

/** The key of the house as it is now. A remark that only comes masked is the one that the broker has seen. */
export function keyIn({ keyTypeEnum, keyRemark }: Partial<RoomRecord>, seen: KeyForm): KeyForm {
  const isSeen = keyRemark === MASK && keyTypeEnum === seen.keyTypeEnum;
  return isSeen ? seen : keyFormOf(keyTypeEnum ?? '', keyRemark ?? '');
}

export const keyParts: Part<KeyForm>[] = [
  { label: '钥匙类型', fields: ['keyTypeEnum'], said: ({ keyTypeEnum }) => keyTypes[keyTypeEnum] },
  { label: '钥匙备注', fields: ['KEY', 'PASSWORD'], said: (form) => remarkOf(form) },
];

export const remarkOf = (form: KeyForm) => form[form.keyTypeEnum];

/** `stored` is the key that is to be changed, if there is one. */
export const checksFor = (stored?: KeyForm): Check<KeyForm>[] => [
  ['keyTypeEnum', (_, form) => !remarkOf(form), '钥匙备注信息不能为空'],
  ['keyTypeEnum', (_, form) => !!stored && remarkOf(form) === remarkOf(stored), '内容没有改动，不可提交'],
  ['keyTypeEnum', (_, form) => !remarkOf(form).trim(), '不可为空'],
];
