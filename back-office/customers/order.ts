import type { CustomerOrder, OrderContact } from '../../app/domain/customers/customerOrder.ts';
import {
  type CustomerType,
  type IntoLineType,
  type OrderChannel,
  type OrderFollowStatus,
  type OrderFollowType,
  type OrderLineType,
  type OrderPutOffReason,
  type OrderRequirementType,
  type OrderSource,
} from '../../app/domain/customers/customers.ts';
import type { PlanStatus } from '../../app/domain/viewings/viewingPlans.ts';
import type { Person } from '../account/persons.ts';
import { atWork, DAY, HOUR } from '../calendar.ts';
import { diceOf, type FieldDice } from '../invention/dice.ts';
import { inventedName } from '../invention/names.ts';
import { openDemand } from './demand.ts';
import { openFollowUps } from './followUps.ts';
import { industries } from './labels.ts';

type Origin = [OrderChannel, OrderSource | null, OrderLineType | null, IntoLineType | null];

const origins: Record<CustomerType, Origin[]> = {
  PLATFORM: [
    ['VMRA', 'EXTRANET_PC', 'FOUR_HUNDRED', 'EXTENSION_ROOM'],
    ['VMRA', 'MIN_PROGRAM', 'VMRA_IM', null],
    ['WUBA', 'EXTRANET_PC', 'VIRTUAL_SMALL', 'PAY_BOOTH'],
    ['VMRA', 'CUSTOMER_BAG', 'OTHER', 'CUSTOMER_BAG'],
    ['TELEMARKETING', 'OTHER', 'OTHER', null],
  ],
  ONESELF: [
    ['OTHERS_INTRODUCTION', null, null, null],
    ['REGULAR_CUSTOMER', null, null, null],
    ['MARKETING', null, null, null],
    ['OTHER', null, null, null],
  ],
};

const companies = [
  '木棉设计',
  '溪山软件',
  '拾贝教育',
  '青岚贸易',
  '晴川传媒',
  '禾木餐饮',
  '远岫精密',
  '一苇物流',
];

const remarks = [
  '需要可注册地址，月底前入驻。',
  '希望靠近地铁，员工多坐地铁上班。',
  '预算可谈，要求免租期。',
  '',
];

/** The number from which he called; some have given a second one, or a broker has found another. */
function contactsOf(dice: FieldDice, index: number): OrderContact[] {
  const phone = (more: number) => String(13_700_000_019 + (index * 3 + more) * 7919);
  return [
    { orderContactEnum: 'CALLER', phone: phone(0), major: true },
    ...(dice('left').chance(0.2)
      ? [{ orderContactEnum: 'PHONE_FROM_CUSTOMER' as const, phone: phone(1), major: false }]
      : []),
    ...(dice('found').chance(0.25)
      ? [{ orderContactEnum: 'PHONE_FROM_BROKER' as const, phone: phone(2), major: false }]
      : []),
  ];
}

function accountOf(dice: FieldDice) {
  const orderThirdPlatformEnum = dice('messenger').pick(['WECHAT', 'WECHAT', 'QQ'] as const);
  const number = String(dice('account').between(10_000_000, 99_999_999));
  // QQ has only numbers.
  const account = orderThirdPlatformEnum === 'QQ' ? number : `vm${number}`;
  return { orderThirdPlatformEnum, orderThirdPlatformAccount: dice('hasAccount').chance(0.6) ? account : '' };
}

const statuses: (OrderFollowStatus | null)[] = [null, 'RECOMMENDED', 'HAD_TAKE_SEE', 'TALKING'];
const urgencies: OrderRequirementType[] = ['URGENCY', 'PRIORITY', 'PRIORITY', 'NORMAL', 'NORMAL', 'NORMAL'];
const reasons: OrderPutOffReason[] = ['NO_ROOM_RESOURCE', 'OTHER'];

type Place = { index: number; followType: OrderFollowType; now: number; daysAgo: number; followUps?: number };

/** The office's record of a customer. Lists and details show what `records.ts` makes of it. */
export function openOrder(
  { index, followType, now, daysAgo, followUps }: Place,
  owner: Person,
  others: Person[],
) {
  const orderId = String(600_001 + index);
  const dice = diceOf(orderId);
  const customerTypeEnum = dice('type').pick<CustomerType>(['PLATFORM', 'PLATFORM', 'ONESELF']);
  const [orderChannelEnum, orderSourceEnum, orderLineTypeEnum, intoLineTypeEnum] = dice('origin').pick(
    origins[customerTypeEnum],
  );
  const cameIn = now - daysAgo * DAY - dice('callTime').between(1, 20) * HOUR;
  const callTime = atWork(cameIn, now);
  const isFollowed = followType === 'FOLLOWING';
  const isDeal = followType === 'DEAL';
  return {
    orderId,
    orderNo: `D${orderId}`,
    orderPersonId: owner.id,
    orderPersonName: owner.name,
    cooperatorIds: dice('shared').chance(0.15) ? [dice('cooperator').pick(others).id] : [],
    platformEnum: null as string | null,

    // Some names are as long as names get.
    customerName: index % 40 === 3 ? '欧阳司徒慕容上官若水' : inventedName(index + 70),
    companyName: dice('hasCompany').chance(0.7) ? dice('company').pick(companies) : '',
    orderCompanyIndustryEnum: dice('industry').pick(Object.keys(industries)) as string | null,
    contacts: contactsOf(dice, index),
    ...accountOf(dice),
    requirement: dice('requirement').pick(remarks),

    customerTypeEnum,
    orderChannelEnum: orderChannelEnum as OrderChannel | null,
    orderSourceEnum,
    orderLineTypeEnum,
    intoLineTypeEnum,
    lineRoom: '',
    portPersonId: orderChannelEnum === 'WUBA' ? owner.id : '',
    portPersonName: orderChannelEnum === 'WUBA' ? owner.name : '',
    /** `callTime` before it was moved into working hours. What follows from it is counted from here. */
    cameIn,
    callTime: callTime as number | null,
    createTime: callTime,

    ...openDemand(dice, index),
    /** Which of them was entered: 0 totals, 1 unit prices. Known only of customers whom the form has saved. */
    orderPriceEnum: null as CustomerOrder['orderPriceEnum'],

    orderFollowTypeEnum: followType,
    orderFollowStatusEnum: isFollowed ? dice('status').pick(statuses) : null,
    orderRequirementTypeEnum: isFollowed
      ? dice('urgency').pick(urgencies)
      : (null as OrderRequirementType | null),
    orderPutOffReasonEnum: followType === 'PUT_OFF' ? dice('reason').pick(reasons) : null,
    followUps: openFollowUps(orderId, callTime, owner, followUps ?? dice('followUps').between(0, 4)),

    bandLookStatusEnum: null as string | null,
    bandReportStatusCount: 0,
    planStatus: null as PlanStatus | null,
    contractInfoForOrderVO: isDeal ? { contractStatusEnum: 'PASS' } : null,
    /** Lists leave out rejected customers. */
    rejectStatus: null as 'REJECTED' | null,
    contractExpireTime: isDeal ? callTime + dice('contract').pick([365, 730, 1095]) * DAY : null,
  };
}

export type Order = ReturnType<typeof openOrder>;
