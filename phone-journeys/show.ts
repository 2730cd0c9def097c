import { mkdirSync, writeFileSync } from 'node:fs';
import { parseArgs } from 'node:util';

import { drawHandset } from './handset/drawing/drawHandset.ts';
import { parametersFrom } from './parameters.ts';
import { type Phone, phones, unpack } from './phones.ts';

const HELP = `npm run phone HouseDetails      shows a screen as an Android phone and an iPhone do

npm run phone HouseDetails -- and any of these:
  --system android              only this phone, or ios
  --size 360x640x24x48          width and height, and what the bars above and below take
  --params '{"roomId":"100002"}'  in place of a record from the practice office
  --tap 更多 --tap 分享          taps this afterwards
  --keyboard                    with the focus in the first text box`;

const { positionals, values } = parseArgs({
  allowPositionals: true,
  options: {
    system: { type: 'string' },
    size: { type: 'string' },
    params: { type: 'string' },
    tap: { type: 'string', multiple: true, default: [] },
    keyboard: { type: 'boolean' },
  },
});
const [route] = positionals;
if (!route) {
  console.log(HELP);
  process.exit(1);
}

function resized({ system, size }: Phone): Phone {
  if (!values.size) return { system, size };
  const [width, height, top, bottom] = values.size.split(/\D/).map(Number);
  return { system, size: { ...size, width, height, top, bottom } };
}

async function show(phone: Phone) {
  const broker = await unpack(phone);
  const file = `phone-pictures/${route}-${phone.system}.png`;
  try {
    const parameters = values.params
      ? JSON.parse(values.params)
      : (await parametersFrom(broker.office))(route);
    await broker.opens(route, parameters);
    for (const label of values.tap) await broker.taps(label);
    if (values.keyboard) await broker.opensKeyboard();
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

for (const phone of phones) if (!values.system || values.system === phone.system) await show(resized(phone));
// The app would keep it waiting for its next reminder.
process.exit();
