import type { BrokerShare, ContractRecord } from '../../app/domain/contracts/dealContracts.ts';
import { type Answers, type Queried, Refusal } from '../answers.ts';
import { DAY, minuteOf } from '../calendar.ts';
import { diceOf, type FieldDice } from '../invention/dice.ts';
import type { Office } from '../office.ts';
import { picture } from '../pictures/address.ts';
import { isProduct, roomsFor, roomWith } from '../viewings/rooms.ts';
import type { Order } from './order.ts';
import { buys } from './wantedHouses.ts';
import { customerToWorkOn } from './whose.ts';

const contractIds = ({ orderId, orderFollowTypeEnum }: Order) =>
  orderFollowTypeEnum === 'DEAL'
    ? ['1', '2', '3'].slice(0, Number(orderId) % 4 ? 1 : 3).map((n) => orderId + n)
    : [];

const dayOf = (moment: number) => minuteOf(moment).slice(0, 10);

/** The rented or sold place, with its price for a month. */
function premises(office: Pick<Office, 'houses'>, order: Order, dice: FieldDice) {
  const room = roomWith(office, roomsFor(office, order, dice, 1)[0]);
  const { garden } = room;
  const place = { cityName: garden.cityName, regionName: garden.regionName, gardenName: garden.gardenName };
  if (isProduct(room)) {
    const clinchCount = dice('count').between(1, 6);
    return {
      ...place,
      clinchType: 'SHARE' as const,
      buildingName: room.outlet.tower.name,
      websiteName: room.outlet.websiteName,
      name: room.name,
      clinchCount,
      contractOfShareRoomInfoVOs: [{ type: room.type, customWay: room.customWay }],
      monthRentMoney: (room.minPrice ?? 3000) * clinchCount,
    };
  }
  return {
    ...place,
    clinchType: 'NORMAL' as const,
    buildingName: room.tower.name,
    roomNumber: room.roomNumber,
    area: room.coveredArea,
    monthRentMoney: buys(order.businessSegmentsEnum) ? Math.round((room.price * 10_000) / 300) : room.price,
  };
}

const roles = ['成交人', '拓房人', '维护人', '摄影师', '分配客服'];
const portions = [60, 15, 10, 10, 5];

function sharesOf({ account }: Pick<Office, 'account'>, { orderPersonId }: Order, commission: number) {
  const owner = account.persons.find(({ id }) => id === orderPersonId)!;
  const team = [owner, ...account.persons.filter((person) => person !== owner)];
  return roles.map((role, index) => ({
    person: team[index],
    role,
    /** Percent */
    proportion: portions[index],
    /** 元 */
    performance: (commission * portions[index]) / 100,
  }));
}

/** His contracts, each with the moment when it was signed, the whole commission and who gets which part of it. */
export const contractsOf = (office: Pick<Office, 'account' | 'houses' | 'viewings'>, order: Order) =>
  contractIds(order).map((contractId) => {
    const deal = premises(office, order, diceOf(`contract ${contractId}`));
    const start = Math.min((order.callTime ?? order.createTime) + 20 * DAY, Date.now() + 3 * DAY);
    const commission = deal.monthRentMoney;
    return {
      contractId,
      deal,
      start,
      signedAt: start - 3 * DAY,
      commission,
      shares: sharesOf(office, order, commission),
    };
  });

type Contract = ReturnType<typeof contractsOf>[number];

const shareRecord = ({ person, role, ...share }: Contract['shares'][number]): BrokerShare => ({
  ...share,
  agentName: person.name,
  participationRoleEnumDesc: role,
  orgName: person.orgName,
});

function contractRecord(order: Order, { contractId, deal, start, ...contract }: Contract): ContractRecord {
  const dice = diceOf(`contract ${contractId}`);
  const years = dice('years').between(1, 3);
  const isOld = contractId.endsWith('2') || Number(order.orderId) % 3 === 0;
  const papers = dice('papers').between(0, 4);
  return {
    ...deal,
    contractTypeEnum: isOld ? 'OLD' : 'NEW',
    contractNo: isOld ? '' : `HT${contractId}`,
    contractCreateTimeDesc: minuteOf(start - 2 * DAY),
    tenant: order.companyName || order.customerName,
    identificationEnumDesc: order.companyName ? '营业执照' : '身份证',
    identificationNumber: `9900${contractId}0000`,
    contactInformation: order.contacts.find(({ major }) => major)!.phone,
    signDateDesc: dayOf(contract.signedAt),
    contractMinDateDesc: dayOf(start),
    contractMaxDateDesc: dayOf(start + years * 365 * DAY),
    rentYear: years,
    rentTypeEnumDesc: '年',
    rentMoney: deal.monthRentMoney * 12 * years,
    commission: contract.commission,
    remark: dice('remark').pick(['', '免租期一个月，押二付一。']),
    accessory: ['合同首页', '合同签字页', '营业执照', '付款凭证']
      .slice(0, papers)
      .map((propertyDesc, index) => ({
        imgUrl: picture('plan', `${contractId}-${index + 1}`),
        propertyDesc,
      })),
    totalPerformance: contract.commission,
    dealDetailPerformanceList: contract.shares.map(shareRecord),
  };
}

function contractAsked(ask: Queried<'/security/contract/contract/getContractDetail'>) {
  const contractId = String(ask.query.id);
  const order = customerToWorkOn(ask, contractId.slice(0, -1));
  const contract = contractsOf(ask.office, order).find((one) => one.contractId === contractId);
  if (!contract) throw new Refusal('E0001', '合同不存在');
  return contractRecord(order, contract);
}

export const contractAnswers: Answers = {
  'GET /security/contract/contract/queryContractDetail': (ask) =>
    contractIds(customerToWorkOn(ask, ask.query.id)),
  'GET /security/contract/contract/getContractDetail': contractAsked,
};
