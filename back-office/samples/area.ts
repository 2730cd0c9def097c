/*
 * Serves fixed sample data, with one answer that is immediate, one that is slow and one that is
 * empty.
 */
import { setTimeout } from 'node:timers/promises';

import type { SampleBuilding } from '../../app/domain/replies/samples.ts';
import type { Area } from '../area.ts';
import { picture } from '../pictures/address.ts';

/**
 * The remark is one sentence repeated eight times, which gives a long text to lay out.
 */
const building: SampleBuilding = {
  name: '云栖中心',
  place: '南山区 · 前海',
  price: 26800,
  coveredArea: 186,
  usageRate: 72,
  propertyFee: '25元/平米·月，含中央空调',
  hasMetro: true,
  isRecorded: null,
  number: 'ZB100001',
  remark: '业主下月回国，可约周末看房；需提前一天联系物业登记，地下停车场可停两小时。'.repeat(8),
  pictures: ['1', '2', '3'].map((name) => picture('room', name)),
};

/** Answers for the app's gallery of widgets. */
export const samples: Area = {
  answers: {
    'GET /samples/building': () => building,
    'GET /samples/slow': async () => {
      // Holds the reply back for three seconds, so that a waiting state can be seen.
      await setTimeout(3000);
      return ['地铁11号线 前海湾站', '桂湾公园', '卓越时代广场'];
    },
    'GET /samples/none': () => [],
  },
};
