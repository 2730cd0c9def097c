/*
 * Signs a broker in on each wanted phone, opens one route, taps the given labels in order and
 * writes a PNG of the handset. A failure after signing in is printed and sets the exit code, but
 * the picture is still drawn and shows how far it came.
 */
import { mkdirSync, writeFileSync } from 'node:fs';

import { drawHandset } from './handset/drawing/drawHandset.ts';
import type { Phone } from './handset/Handset.ts';
import { parametersFrom } from './parameters.ts';
import { phones, unpack } from './phones.ts';

type Options = {
  route: string;
  system?: string;
  size?: string;
  params?: object;
  tap: string[];
  keyboard?: boolean;
};

/** `scripts/phone.mjs` has read them, and tells what they mean. */
const { route, ...options }: Options = JSON.parse(process.argv[2]);

function resized({ system, size }: Phone): Phone {
  if (!options.size) return { system, size };
  // `393x852x59x34` gives width 393, height 852, top 59 and bottom 34; the density stays the
  // phone's own.
  const [width, height, top, bottom] = options.size.split(/\D/).map(Number);
  return { system, size: { ...size, width, height, top, bottom } };
}

async function show(phone: Phone) {
  const broker = await unpack(phone);
  const file = `phone-pictures/${route}-${phone.system}.png`;
  try {
    // Given `params` replace the found ones altogether, and spare the search for records.
    const parameters = options.params ?? (await parametersFrom(broker.office))(route);
    await broker.opens(route, parameters);
    for (const label of options.tap) await broker.taps(label);
    if (options.keyboard) await broker.opensKeyboard();
    broker.seesNoFaults();
  } catch (error) {
    console.error(`${phone.system}: ${(error as Error).message}`);
    process.exitCode = 1;
  }
  mkdirSync('phone-pictures', { recursive: true });
  writeFileSync(file, await drawHandset(broker.handset));
  console.log(file);
  broker.handset.end();
}

for (const phone of phones)
  if (!options.system || options.system === phone.system) await show(resized(phone));
// The app would keep it waiting for its next reminder.
process.exit();
