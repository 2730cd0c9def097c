/*
 * Runs `storable` on edits of a house and compares the whole result, so a secret that slips
 * through fails a case just as a lost field does. The cases place the secret in the top-level
 * edits, in `sent` and `unheard`, in `from` alone, and inside a nested record.
 */
import type { Kept } from './Kept';
import { storable } from './storable';

type House = { keyTypeEnum: string; keyRemark: string; remark: string; agent?: object };
/**
 * Makes the two fields one unit: a filled `keyRemark` in `to` takes `keyTypeEnum` with it, out of
 * `from` as well.
 */
const shape = { together: [['keyTypeEnum', 'keyRemark']] as const };
const key = { keyTypeEnum: 'KEY', keyRemark: '前台' };
const code = { keyTypeEnum: 'PASSWORD', keyRemark: '2580#' };
const noKey = { keyTypeEnum: '', keyRemark: '' };

it.each<[string, Kept<House>, Partial<Kept<House>>]>([
  [
    'leaves out a door code, and the type of key that stands beside it',
    { from: { ...key, remark: '' }, to: { ...code, remark: '西' } },
    { from: { remark: '' }, to: { remark: '西' }, isPartial: true },
  ],
  [
    'does so, too, in what was sent without an answer',
    { from: {}, to: {}, sent: { from: noKey, to: code }, unheard: [{ from: noKey, to: code, at: 1 }] },
    { from: {}, to: {}, sent: { from: {}, to: {} }, unheard: [{ from: {}, to: {}, at: 1 }], isPartial: true },
  ],
  [
    'knows that a key was taken away, but not what it had been',
    { from: code, to: noKey },
    { from: { keyTypeEnum: 'PASSWORD' }, to: noKey },
  ],
  [
    'finds secrets within a record',
    { from: {}, to: { agent: { name: '甲', cardId: '44010' } } },
    { from: {}, to: { agent: { name: '甲' } } },
  ],
])('%s', (_, kept, stored) => {
  // `storable` writes `isPartial` as a boolean, so a case that doesn't name it expects false, not
  // a missing field.
  const { isPartial, ...rest } = stored;
  expect(storable(kept, shape)).toEqual({ ...rest, isPartial: !!isPartial });
});
