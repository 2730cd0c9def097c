/*
 * Answers requests about a building: its profile, figures, towers, pictures, videos and plans.
 * `gardenAsked` refuses an unknown garden, while `towerAsked` leaves an unknown tower undefined,
 * so that each answer decides what to give instead. The records themselves are made in `garden.ts`
 * and `statistics.ts`, and the answers about groups are joined in at the end.
 */
import { type Answers, type Fields, page, Refusal } from '../answers.ts';
import type { Area } from '../area.ts';
import { gardens as all } from '../geography/gardens.ts';
import { practiceVideo } from '../pictures/recordings.ts';
import { joined } from '../tables/joined.ts';
import { businessInfoOf, picturesOf, plansOf, profileOf, towerRecord } from './garden.ts';
import { groupAnswers } from './groups.ts';
import { outletsIn, statisticsOf } from './statistics.ts';

function gardenAsked({ gardenId }: Fields) {
  // Ids are kept as text; `String` lets the number 12 find the garden `'12'`.
  const garden = all.find((each) => each.gardenId === String(gardenId));
  if (!garden) throw new Refusal('E0001', '楼盘不存在');
  return garden;
}

/**
 * The default also steps in when a caller hands over `undefined`, so `pageBuilding` without
 * `buildings` falls back on `buildingId`.
 */
function towerAsked(query: Fields, id: unknown = query.buildingId) {
  const garden = gardenAsked(query);
  return { garden, tower: garden.towers.find((tower) => tower.id === String(id)) };
}

const answers: Answers = {
  'GET /security/garden/garden/getGardenDetail': ({ query }) => profileOf(gardenAsked(query)),
  'GET /security/room/room/getGardenBasicStatisticalInfo': ({ office, query }) =>
    statisticsOf(office, gardenAsked(query)),
  'GET /security/room/room/getGardenBasicKivDetail'({ query }) {
    // A missing or unknown tower is replaced by the garden's first.
    const { garden, tower = garden.towers[0] } = towerAsked(query);
    return businessInfoOf(garden, tower);
  },
  'GET /security/website/shareOffice/getWebsiteSimpleInfoByGardenId': ({ office, query }) =>
    outletsIn(office, gardenAsked(query)),
  'GET /security/garden/garden/pageBuilding'({ query }) {
    // Only the first of the `buildings` asked for counts, so the page holds one tower or none.
    const { garden, tower } = towerAsked(query, query.buildings?.[0]);
    return page(tower ? [towerRecord(garden, tower)] : [], query);
  },

  'GET /security/garden/garden/queryGardenImageForAll': ({ query }) => picturesOf(gardenAsked(query)),
  'GET /security/garden/garden/queryGardenVideoForAll': ({ query }) =>
    Number(gardenAsked(query).gardenId) % 2 ? [{ fileUrl: practiceVideo, waterUrl: practiceVideo }] : [],
  'GET /security/image/getOriginalImage': ({ query }) =>
    new Response(String(query.url).replace('{size}', '1600x1200')),
  'GET /security/garden/garden/queryGardenImageForPlane'({ query }) {
    const { tower } = towerAsked(query);
    return { item: tower ? plansOf(tower) : [] };
  },
};

export const gardens: Area = { answers: joined(answers, groupAnswers) };
