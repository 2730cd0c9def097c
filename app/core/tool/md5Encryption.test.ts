/*
 * Compares the app's own MD5 with Node's, then checks what is put around a password.
 */
import { createHash } from 'node:crypto';

import { settings } from '../settings';
import { md5, md5Encryption } from './md5Encryption';

const digest = (text: string) => createHash('md5').update(text).digest('hex');

it('digests texts of all lengths up to two blocks, and Chinese ones', () => {
  // Lengths 0 to 129 cross each point where the padding needs another block, such as from 55 to 56
  // bytes.
  const texts = [...Array(130).keys()].map((length) => 'a'.repeat(length));
  for (const text of [...texts, '写字楼出租', '🏢']) expect(md5(text)).toBe(digest(text));
});

it('digests a password between the prefix and the suffix', () => {
  const { prefix, suffix } = settings.passwordDigest;
  expect(md5Encryption('Velmora1')).toBe(digest(`${prefix}Velmora1${suffix}`));
});
