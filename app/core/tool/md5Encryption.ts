/*
 * Computes MD5 in plain TypeScript. The text becomes UTF-8 bytes, padded to whole blocks of 64;
 * each block passes through 64 steps that change four 32-bit words, and these are written out as
 * 32 hex digits. `md5Encryption` puts the configured prefix and suffix around a password first.
 */
import { settings } from '../settings';

type Round = {
  shifts: number[];
  word: (step: number) => number;
  mix: (b: number, c: number, d: number) => number;
};

/**
 * Each entry serves 16 steps. `word` gets the step's number from 0 to 63, and its result counts
 * modulo 16: step 17 reads word 5 * 17 + 1 = 86, which is 6.
 */
const ROUNDS: Round[] = [
  { shifts: [7, 12, 17, 22], word: (step) => step, mix: (b, c, d) => (b & c) | (~b & d) },
  { shifts: [5, 9, 14, 20], word: (step) => 5 * step + 1, mix: (b, c, d) => (b & d) | (c & ~d) },
  { shifts: [4, 11, 16, 23], word: (step) => 3 * step + 5, mix: (b, c, d) => b ^ c ^ d },
  { shifts: [6, 10, 15, 21], word: (step) => 7 * step, mix: (b, c, d) => c ^ (b | ~d) },
];
const SINES = Array.from({ length: 64 }, (_, step) => Math.floor(Math.abs(Math.sin(step + 1)) * 2 ** 32));

/** RFC 1321 */
export function md5(text: string) {
  const bytes = new TextEncoder().encode(text);
  // The 9 bytes are the end mark and the 8 of the length: 55 bytes still fit into one block, 56
  // take two.
  const size = Math.ceil((bytes.length + 9) / 64) * 64;
  const message = new DataView(new ArrayBuffer(size));
  bytes.forEach((byte, index) => message.setUint8(index, byte));
  message.setUint8(bytes.length, 0x80);
  message.setUint32(size - 8, bytes.length * 8, true);

  const state = [0x67452301, 0xefcdab89, 0x98badcfe, 0x10325476];
  for (let block = 0; block < size; block += 64) {
    let [a, b, c, d] = state;
    for (let step = 0; step < 64; step++) {
      const { shifts, word, mix } = ROUNDS[step >> 4];
      const sum = a + mix(b, c, d) + SINES[step] + message.getUint32(block + (word(step) % 16) * 4, true);
      // The sum may outgrow 32 bits, but a double holds it exactly, and the shifts below cut it to
      // 32.
      const shift = shifts[step % 4];
      [a, d, c, b] = [d, c, b, (b + ((sum << shift) | (sum >>> (32 - shift)))) | 0];
    }
    // `| 0` keeps the words within 32 signed bits, as `setInt32` writes them at the end.
    [a, b, c, d].forEach((value, index) => (state[index] = (state[index] + value) | 0));
  }

  const digest = new DataView(new ArrayBuffer(16));
  state.forEach((value, index) => digest.setInt32(index * 4, value, true));
  return Array.from(new Uint8Array(digest.buffer), (byte) => byte.toString(16).padStart(2, '0')).join('');
}

/** What the server gets in place of a password. */
export function md5Encryption(password: string) {
  const { prefix, suffix } = settings.passwordDigest;
  return md5(prefix + password + suffix);
}
