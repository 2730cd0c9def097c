/*
 * Answers the home page's requests for figures and adverts. House totals and the month's work are
 * worked out from the office's data on each request, and nothing is stored here. The work figures
 * are for the person asking, while the house totals cover the whole office.
 */
import type { Measure } from '../../app/domain/workbench/quantify.ts';
import type { Answers, Queried } from '../answers.ts';
import { day, DAY } from '../calendar.ts';
import type { House } from '../houses/stock/house.ts';
import { leadsToDo } from '../leads/toDo.ts';
import { picture } from '../pictures/address.ts';
import { countWork, earningsOf } from './work.ts';

const adverts = ['新签独家 佣金加码', '精选写字楼 优先推荐', 'Velmora学院 每周开课'];

const advertsOf = () =>
  adverts.map((title, index) => ({
    id: String(index + 1),
    imgUrl: picture('banner', title),
    // The last advert opens nothing.
    jumpUrl: index < 2 ? `https://www.velmora.example/activity/${index + 1}` : null,
  }));

/**
 * A sliding day, not the calendar date: a house from 15:00 yesterday still counts at 14:00 today.
 */
const isNew = ({ expandTime }: House) => expandTime > Date.now() - DAY;

function thisMonth({
  office,
  person,
  query,
}: Queried<'/security/quantitativeReport/queryHomeQuantification'>) {
  // Without a start, the month's first day is made from today's text: '2026-03-17' is cut to
  // '2026-03-' and gets '01'. A date that is sent replaces its own default alone.
  const { startTime = `${day().slice(0, 8)}01`, endTime = day() } = query;
  const count = (measure: Measure) => countWork(office, person, measure, startTime, endTime);
  return {
    newlyRoomQuantity: count('room').added,
    newlyAppointQuantity: count('appoint').added,
    boothQuantity: count('booth').total,
    customerQuantity: count('customer').added,
    turnoverQuantity: count('turnover').added,
    achievementQuantity: earningsOf(office, person, startTime, endTime),
  };
}

export const figureAnswers: Answers = {
  'GET /security/room/room/getRoomStatisticsForTop'({ office }) {
    const toLet = office.houses.list.filter(({ roomStatusEnum }) => roomStatusEnum === 'RENT');
    const forSale = office.houses.list.filter(({ roomStatusEnum }) => roomStatusEnum === 'SALE');
    return {
      roomCount: toLet.length,
      saleRoomCount: forSale.length,
      addForToday: toLet.filter(isNew).length,
      addSaleForToday: forSale.filter(isNew).length,
    };
  },
  'GET /security/notify/notice/getHomeRedPoint'({ office, person }) {
    // Somebody without claim notices has no entry here, and the sum over the empty object is 0.
    const claims = office.houses.claimNotices[person.id] ?? {};
    return {
      claimRoom: Object.values(claims).reduce((sum, count) => sum + count, 0),
      ...leadsToDo({ office, person }),
    };
  },
  'GET /security/business/advertisement/pageAdvertisement': advertsOf,
  'POST /security/business/advertisement/queryAdvertisement': advertsOf,
  'GET /security/quantitativeReport/queryHomeQuantification': thisMonth,
};
