import { globSync } from 'node:fs';

import { Broker } from './broker.ts';
import { Handset, type System } from './handset/Handset.ts';
import type { Size } from './handset/View.ts';
import { openOffice } from './office.ts';

/** `isCompanys` if its app was built with the company's own native part. */
export type Phone = { system: System; size: Size; isCompanys?: boolean };

/** A small one with three buttons below, as many brokers have it, and a large one with a notch. */
export const phones: Phone[] = [
  { system: 'android', size: { width: 360, height: 640, top: 24, bottom: 48, density: 3 } },
  { system: 'ios', size: { width: 393, height: 852, top: 59, bottom: 34, density: 3 } },
];

/** Starts the app for the first time. */
export function switchOn({ system, size, isCompanys }: Phone, office = openOffice()) {
  const [bundle] = globSync(`dist-handsets/_expo/static/js/${system}/index-*.js`);
  return new Broker(new Handset(system, size, office, bundle, isCompanys), office);
}

/** Starts the app on a new phone and signs a broker in. */
export async function unpack(phone: Phone, office = openOffice()) {
  const broker = switchOn(phone, office);
  await broker.signsIn();
  return broker;
}
