import type { CustomerOrder, OrderContact } from '../../app/domain/customers/customerOrder.ts';
import {
  type BusinessSegment,
  type CustomerType,
  type IntoLineType,
  type OrderChannel,
  type OrderFollowStatus,
  type OrderFollowType,
  type OrderLineType,
  type OrderPutOffReason,
  type OrderRequirementType,
  type OrderSource,
  type RequirementType,
} from '../../app/domain/customers/customers.ts';
import type { PlanStatus } from '../../app/domain/viewings/viewingPlans.ts';
import type { Person } from '../account/persons.ts';
import { atWork, DAY } from '../calendar.ts';
import { diceOf, type FieldDice } from '../invention/dice.ts';
import { customersName } from '../invention/names.ts';
import { inventedPhone } from '../invention/phones.ts';
import type { Office } from '../office.ts';
import { roomWith } from '../viewings/rooms.ts';
import { companyOf } from './companies.ts';
import { openDemand } from './demand.ts';
import type { FollowUp } from './followUps.ts';
import type { Lease } from './leases.ts';
import { wantsNew } from './wantedHouses.ts';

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

/** What he has added to his wish. */
const remarks: Partial<Record<RequirementType, string[]>> = {
  GARDEN: ['', '需要能注册公司。', '希望楼下吃饭方便。', '要用到会议室。', '员工常加班，空调要能单独开。'],
  SHOP: ['', '门头要大，招牌要醒目。', '周边要有稳定的居民。', '最好能有外摆的位置。'],
  FACTORY: ['', '要能进大货车。', '需要独立货梯。', '要有员工宿舍或者离宿舍近。'],
};

/** The number from which he called; some have given a second one, or a broker has found another. */
function contactsOf(dice: FieldDice): OrderContact[] {
  const phone = (number: number) => inventedPhone(dice(`phone ${number}`));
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

const urgencies: OrderRequirementType[] = ['URGENCY', 'PRIORITY', 'PRIORITY', 'NORMAL', 'NORMAL', 'NORMAL'];

/** How far his broker has got. That takes some days, and nobody can see new houses yet. */
function statusOf(dice: FieldDice, age: number, segment: BusinessSegment): OrderFollowStatus | null {
  if (age < 5 * DAY) return dice('status').pick([null, 'RECOMMENDED']);
  return wantsNew(segment) ? 'RECOMMENDED' : dice('status').pick(['RECOMMENDED', 'HAD_TAKE_SEE', 'TALKING']);
}

/** Customers are given up after some weeks. */
const partingOf = (dice: FieldDice, cameIn: number, now: number) =>
  atWork(cameIn + Math.min(now - cameIn, 75 * DAY) * dice('leftAt').between(550, 950) * 0.001, now);

type Call = {
  index: number;
  orderId: string;
  now: number;
  cameIn: number;
  followType: OrderFollowType;
  lease?: Lease;
  isOpen: boolean;
};

/** The office's record of a customer. Lists and details show what `records.ts` makes of it. */
export function openOrder(
  office: Pick<Office, 'houses'>,
  { index, orderId, now, cameIn, followType, lease, isOpen }: Call,
  owner: Person,
  others: Person[],
) {
  const dice = diceOf(orderId);
  const customerTypeEnum = dice('type').pick<CustomerType>(['PLATFORM', 'PLATFORM', 'ONESELF']);
  const [orderChannelEnum, orderSourceEnum, orderLineTypeEnum, intoLineTypeEnum] = dice('origin').pick(
    origins[customerTypeEnum],
  );
  const callTime = atWork(cameIn, now);
  const isFollowed = followType === 'FOLLOWING';
  const rented = lease && roomWith(office, lease.roomId);
  const demand = openDemand(office, dice, { index, cameIn, rented, isOpen });
  const requirement = demand.requirementTypeEnum!;
  const wishes = remarks[requirement]!;
  return {
    orderId,
    orderNo: `D${orderId}`,
    orderPersonId: owner.id,
    orderPersonName: owner.name,
    cooperatorIds: dice('shared').chance(0.15) ? [dice('cooperator').pick(others).id] : [],
    platformEnum: null as string | null,

    // One name is as long as names get.
    customerName: index === 3 ? '欧阳司徒慕容上官若水' : customersName(index),
    ...companyOf(dice, index, requirement),
    contacts: contactsOf(dice),
    ...accountOf(dice),
    // Neighbours in a list don't ask for the same.
    requirement: wishes[index % wishes.length],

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

    ...demand,
    /** Which of them was entered: 0 totals, 1 unit prices. Known only of customers whom the form has saved. */
    orderPriceEnum: null as CustomerOrder['orderPriceEnum'],

    orderFollowTypeEnum: followType,
    orderFollowStatusEnum: isFollowed ? statusOf(dice, now - cameIn, demand.businessSegmentsEnum) : null,
    orderRequirementTypeEnum: isFollowed
      ? dice('urgency').pick(urgencies)
      : (null as OrderRequirementType | null),
    orderPutOffReasonEnum: null as OrderPutOffReason | null,
    /** When he left 跟进中: he was given up, or has signed. */
    leftAt: lease?.signedAt ?? (isFollowed ? null : partingOf(dice, cameIn, now)),
    followUps: [] as FollowUp[],

    bandLookStatusEnum: null as string | null,
    bandReportStatusCount: 0,
    planStatus: null as PlanStatus | null,
    contractInfoForOrderVO: followType === 'DEAL' ? { contractStatusEnum: 'PASS' } : null,
    /** Lists leave out rejected customers. */
    rejectStatus: null as 'REJECTED' | null,
    contractExpireTime: lease?.endsAt ?? null,
  };
}

export type Order = ReturnType<typeof openOrder>;
