import { globSync } from 'node:fs';

import { Broker } from './broker.ts';
import { Handset, type Phone } from './handset/Handset.ts';
import { openOffice } from './office.ts';

/** A small one with three buttons below, as many brokers have it, and a large one with a notch. */
export const phones: Phone[] = [
  { system: 'android', size: { width: 360, height: 640, top: 24, bottom: 48, density: 3 } },
  { system: 'ios', size: { width: 393, height: 852, top: 59, bottom: 34, density: 3 } },
];

/** Starts the app for the first time. */
export function switchOn(phone: Phone, office = openOffice()) {
  const [bundle] = globSync(`dist-handsets/_expo/static/js/${phone.system}/index-*.js`);
  return new Broker(new Handset(phone, office, bundle), office);
}

/** Starts the app on a new phone and signs a broker in. */
export async function unpack(phone: Phone, office = openOffice()) {
  const broker = switchOn(phone, office);
  await broker.signsIn();
  return broker;
}
