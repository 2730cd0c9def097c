/*
 * Works out a customer's rental contracts from the leases kept in the office, and answers the two
 * requests for them. contractsOf joins each lease with its premises, its commission and the
 * division of that commission; contractRecord then turns one such contract into the details shown
 * to the broker. Nothing is stored here: each request computes the result again, with dice made
 * from the contract's id for what is drawn. The way back from a contract to its customer rests on
 * the form of that id, which is the order's id and one more digit.
 */
import type { BrokerShare, ContractRecord } from '../../app/domain/contracts/dealContracts.ts';
import type { Person } from '../account/persons.ts';
import { type Answers, type Queried, Refusal } from '../answers.ts';
import { minuteOf } from '../calendar.ts';
import { diceOf } from '../invention/dice.ts';
import type { Office } from '../office.ts';
import { picture } from '../pictures/address.ts';
import { isProduct, type Room } from '../viewings/rooms.ts';
import { service } from './followUps.ts';
import type { Order } from './order.ts';
import { customerToWorkOn } from './whose.ts';

/**
 * Relies on minuteOf putting the date first, in ten characters.
 */
const dayOf = (moment: number) => minuteOf(moment).slice(0, 10);

/** The rented place, with its price for a month. */
function premisesOf(room: Room) {
  // Picked one by one because contractRecord spreads the premises into its answer, and the rest of
  // the garden would go along.
  const { cityName, regionName, gardenName } = room.garden;
  const place = { cityName, regionName, gardenName };
  if (isProduct(room))
    return {
      ...place,
      clinchType: 'SHARE' as const,
      buildingName: room.outlet.tower.name,
      websiteName: room.outlet.websiteName,
      name: room.name,
      clinchCount: 1,
      contractOfShareRoomInfoVOs: [{ type: room.type, customWay: room.customWay }],
      monthRentMoney: room.minPrice!,
    };
  return {
    ...place,
    clinchType: 'NORMAL' as const,
    buildingName: room.tower.name,
    roomNumber: room.roomNumber,
    area: room.coveredArea,
    monthRentMoney: room.price,
  };
}

type Known = Pick<Office, 'account' | 'houses' | 'customers' | 'viewings'>;
/**
 * Only these two fields of a person, so that `service`, which isn't on the staff list, can hold a
 * share too.
 */
type Share = { person: Pick<Person, 'name' | 'orgName'>; role: string; /** Percent */ proportion: number };

/** Who gets how much of the commission. Those who share the customer divide all that nobody else has earned. */
function sharesOf({ account, viewings }: Known, order: Order, { expandId }: Room, contractId: string) {
  const { persons } = account;
  // If nobody has this id, both of his shares fall away and their 25 percent stay in what the
  // customer's brokers divide.
  const expander = persons.find(({ id }) => id === expandId);
  const photographers = persons.filter(({ positionNumber }) => positionNumber === 'PHOTOGRAPHER');
  const photographer = diceOf(contractId)('photographer').pick(photographers);
  const others: Share[] = [
    ...(expander
      ? [
          { person: expander, role: '拓房人', proportion: 15 },
          { person: expander, role: '维护人', proportion: 10 },
        ]
      : []),
    { person: photographer, role: '摄影师', proportion: 10 },
    ...(order.customerTypeEnum === 'PLATFORM' ? [{ person: service, role: '分配客服', proportion: 5 }] : []),
  ];
  // With an expander and a customer from the platform, 100 - 15 - 10 - 10 - 5 leaves 60. An owner
  // with a ration of 70 then gets 42 percent, and a partner with 30 gets 18.
  const rest = others.reduce((left, { proportion }) => left - proportion, 100);
  // A group without effectTime doesn't count. If none is in force, the owner takes the whole rest.
  // The shares add up to 100 only if the rations in the group do.
  const group = viewings.groups.find(({ orderId, effectTime }) => orderId === order.orderId && effectTime);
  // The person has to be among the office's persons: shareRecord reads his name without checking.
  const partOf = (personId: string, role: string, ration: number) => ({
    person: persons.find(({ id }) => id === personId)!,
    role,
    proportion: (rest * ration) / 100,
  });
  const owner = partOf(order.orderPersonId, '成交人', group?.ration ?? 100);
  const partners = group?.cooperators.map(({ personId, ration }) => partOf(personId, '合作人', ration)) ?? [];
  return [owner, ...partners, ...others];
}

/** His contracts, each with the moment when it was signed, the whole commission and who gets which part of it. */
export const contractsOf = (office: Known, order: Order) =>
  office.customers.leases
    .filter(({ orderId }) => orderId === order.orderId)
    .map((lease) => {
      const premises = premisesOf(lease.room);
      // The commission is one month's rent: at 10 000 元, a share of 42 percent is worth 4 200 元.
      const commission = premises.monthRentMoney;
      const shares = sharesOf(office, order, lease.room, lease.contractId).map((share) => ({
        ...share,
        /** 元 */
        performance: Math.round((commission * share.proportion) / 100),
      }));
      return { ...lease, premises, commission, shares };
    });

/**
 * Derived, so that a field added to a lease or a share is known here without a second declaration.
 */
type Contract = ReturnType<typeof contractsOf>[number];

/**
 * Proportion and performance pass through under their own names; only person and role are renamed.
 */
const shareRecord = ({ person, role, ...share }: Contract['shares'][number]): BrokerShare => ({
  ...share,
  agentName: person.name,
  participationRoleEnumDesc: role,
  orgName: person.orgName,
});

/**
 * The empty one leaves some contracts without a remark.
 */
const remarks = [
  '',
  '签约当天付押金和首期租金。',
  '提前五天付下一期租金。',
  '租金含税，由业主开发票。',
  '到期前两个月商量续租。',
  '退租要提前三个月通知。',
];

function contractRecord(
  order: Order,
  { contractId, premises, signedAt, ...contract }: Contract,
): ContractRecord {
  const dice = diceOf(`contract ${contractId}`);
  const contractNo = contract.isOld ? '' : `HT${contractId}`;
  // An empty companyName means a private customer, and the tenant's name below follows the same
  // rule. With an order id of six digits both numbers have 18 characters.
  const [identification, number] = order.companyName
    ? ['营业执照', `99000000MA${order.orderId}00`]
    : ['身份证', `99000019880101${order.orderId.slice(-4)}`];
  // The order matters: only the first few are kept, so the signed page never appears without the
  // first page. A throw of 0 leaves none.
  const papers = [
    ['合同首页', `租赁合同 ${contractNo}`],
    ['合同签字页', `租赁合同 ${contractNo}`],
    [identification, `${identification} ${number}`],
    ['付款凭证', `付款凭证 ${contractId}`],
  ];
  // The premises come first, so a field named below would win over one of theirs. rentMoney covers
  // the whole term: 10 000 元 a month for 3 years makes 360 000 元. One contact has to be marked as
  // major, or reading his phone fails.
  return {
    ...premises,
    contractTypeEnum: contract.isOld ? 'OLD' : 'NEW',
    contractNo,
    contractCreateTimeDesc: minuteOf(signedAt),
    tenant: order.companyName || order.customerName,
    identificationEnumDesc: identification,
    identificationNumber: number,
    contactInformation: order.contacts.find(({ major }) => major)!.phone,
    signDateDesc: dayOf(signedAt),
    contractMinDateDesc: dayOf(contract.startsAt),
    contractMaxDateDesc: dayOf(contract.endsAt),
    rentYear: contract.years,
    rentTypeEnumDesc: '年',
    rentMoney: premises.monthRentMoney * 12 * contract.years,
    commission: contract.commission,
    remark: dice('remark').pick(remarks),
    accessory: papers
      .slice(0, dice('papers').between(0, 4))
      .map(([propertyDesc, drawn]) => ({ imgUrl: picture('paper', drawn), propertyDesc })),
    totalPerformance: contract.commission,
    dealDetailPerformanceList: contract.shares.map(shareRecord),
  };
}

function contractAsked(ask: Queried<'/security/contract/contract/getContractDetail'>) {
  const contractId = String(ask.query.id);
  // Contract 6000012 belongs to order 600001. Cutting off one character is enough as long as a
  // customer has at most nine contracts; openLeases makes no more than three.
  const order = customerToWorkOn(ask, contractId.slice(0, -1));
  const contract = contractsOf(ask.office, order).find((one) => one.contractId === contractId);
  // Reached when the order exists but has no contract with that last digit.
  if (!contract) throw new Refusal('E0001', '合同不存在');
  return contractRecord(order, contract);
}

/**
 * The first answer gives only ids; the second takes one of them and gives the details.
 */
export const contractAnswers: Answers = {
  'GET /security/contract/contract/queryContractDetail': (ask) =>
    contractsOf(ask.office, customerToWorkOn(ask, ask.query.id)).map(({ contractId }) => contractId),
  'GET /security/contract/contract/getContractDetail': contractAsked,
};
