import { readFileSync } from 'node:fs';

import { address } from './address.ts';
import { pdfOf } from './drawn/papers.ts';

const RATE = 8000;
const melody = [392, 440, 523, 440, 392, 330];

/** Soft notes, two a second, in place of a recorded call. */
function notes(seconds: number) {
  const samples = new Uint8Array(RATE * seconds).map((_, at) => {
    const pitch = melody[Math.floor((2 * at) / RATE) % melody.length];
    const fading = 1 - ((2 * at) % RATE) / RATE;
    return 128 + 60 * fading * Math.sin((2 * Math.PI * pitch * at) / RATE);
  });
  const head = Buffer.from('RIFF----WAVEfmt --------------------data----');
  head.writeUInt32LE(36 + samples.length, 4);
  // The length of this block, plain samples, one channel, the rate twice, one byte each, eight bits.
  head.writeUInt32LE(16, 16);
  head.writeUInt16LE(1, 20);
  head.writeUInt16LE(1, 22);
  head.writeUInt32LE(RATE, 24);
  head.writeUInt32LE(RATE, 28);
  head.writeUInt16LE(1, 32);
  head.writeUInt16LE(8, 34);
  head.writeUInt32LE(samples.length, 40);
  return new Uint8Array(Buffer.concat([head, samples]));
}

const tour = new Uint8Array(readFileSync(new URL('tour.mp4', import.meta.url)));

/** Files that are there from the start. The tour is a walk past this server's own pictures, filmed in a browser. */
export const recordings: [string, { type: string; bytes: Uint8Array<ArrayBuffer> }][] = [
  ['tour.mp4', { type: 'video/mp4', bytes: tour }],
  ['call.wav', { type: 'audio/wav', bytes: notes(3) }],
  ['call-9.wav', { type: 'audio/wav', bytes: notes(9) }],
  ['call-65.wav', { type: 'audio/wav', bytes: notes(65) }],
  ['contract.pdf', { type: 'application/pdf', bytes: pdfOf(['Sale contract', 'Practice copy']) }],
];

export const practiceVideo = address('/files/tour.mp4');
export const practiceCall = address('/files/call.wav');
/** Calls of several lengths */
export const practiceCalls = [practiceCall, address('/files/call-9.wav'), address('/files/call-65.wav')];
/** Nobody finds this one any more. */
export const brokenCall = address('/files/call-lost.wav');
export const practiceContract = address('/files/contract.pdf');
