import { readFileSync } from 'node:fs';

import { address } from './address.ts';
import { pdfOf } from './drawn/papers.ts';

const RATE = 8000;
const melody = [392, 440, 523, 440, 392, 330];

/** Stands in for the recording of a call: soft notes, two each second. */
function notes(seconds: number) {
  const samples = new Uint8Array(RATE * seconds).map((_, at) => {
    const pitch = melody[Math.floor((2 * at) / RATE) % melody.length];
    const fading = 1 - ((2 * at) % RATE) / RATE;
    return 128 + 60 * fading * Math.sin((2 * Math.PI * pitch * at) / RATE);
  });
  const head = Buffer.from('RIFF----WAVEfmt --------------------data----');
  head.writeUInt32LE(36 + samples.length, 4);
  // The format block of a WAV file: its length, plain samples, one channel, samples and bytes each second,
  // bytes and bits of a sample.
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

/** Files that exist from the start. tour.mp4 shows this server's own pictures, filmed in a browser. */
export const recordings: [string, { type: string; bytes: Uint8Array<ArrayBuffer> }][] = [
  ['tour.mp4', { type: 'video/mp4', bytes: tour }],
  ['call.wav', { type: 'audio/wav', bytes: notes(3) }],
  ['call-9.wav', { type: 'audio/wav', bytes: notes(9) }],
  ['call-65.wav', { type: 'audio/wav', bytes: notes(65) }],
  ['contract.pdf', { type: 'application/pdf', bytes: pdfOf(['Sale contract', 'Practice copy']) }],
];

export const practiceVideo = address('/files/tour.mp4');
export const practiceCall = address('/files/call.wav');
export const practiceCalls = [practiceCall, address('/files/call-9.wav'), address('/files/call-65.wav')];
/** There is no such file, as with a recording that was lost. */
export const brokenCall = address('/files/call-lost.wav');
export const practiceContract = address('/files/contract.pdf');
