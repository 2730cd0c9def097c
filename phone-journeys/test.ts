import { writeFileSync } from 'node:fs';

import { test as base } from '@playwright/test';

import type { Broker } from './broker.ts';
import { drawHandset } from './handset/drawing/drawHandset.ts';
import type { Phone } from './handset/Handset.ts';
import { phones, unpack } from './phones.ts';

type Fixtures = {
  /** Has just signed in, on a new phone. What falls short until the end of the journey lets it fail. */
  broker: Broker;
};
type Shared = {
  phone: Phone;
  /** Stays signed in for all tests of a worker, which only look at screens. */
  visitor: Broker;
};

export const test = base.extend<Fixtures, Shared>({
  phone: [phones[0], { option: true, scope: 'worker' }],

  visitor: [
    async ({ phone }, provide) => {
      const visitor = await unpack(phone);
      await provide(visitor);
      visitor.handset.end();
    },
    { scope: 'worker' },
  ],

  broker: async ({ phone }, provide, info) => {
    const broker = await unpack(phone);
    await provide(broker);
    if (info.errors.length) {
      const path = info.outputPath('phone.png');
      writeFileSync(path, await drawHandset(broker.handset));
      info.attachments.push({ name: 'phone', path, contentType: 'image/png' });
    }
    broker.handset.end();
    broker.seesNoFaults();
  },
});
