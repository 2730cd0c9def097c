import { setTimeout } from 'node:timers/promises';

import type { Area } from '../area.ts';

const open = () => ({});

/** For the app's gallery, which shows how a page bears with slow answers. */
export const samples: Area<typeof open> = {
  open,
  answers: {
    'GET /samples/slow': async () => {
      await setTimeout(3000);
      return ['地铁11号线 前海湾站', '桂湾公园', '卓越时代广场'];
    },
  },
};
