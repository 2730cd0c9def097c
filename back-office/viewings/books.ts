import type { BandReportStatus } from '../../app/domain/bandReports.ts';
import type { PlanStatus } from '../../app/domain/viewingPlans.ts';
import { crewOf, type Person } from '../account/persons.ts';
import { BUSIEST } from '../customers/books.ts';
import type { Order } from '../customers/order.ts';
import { diceOf } from '../dice.ts';
import { DAY, HOUR } from '../houses/stock/house.ts';
import type { Office } from '../office.ts';
import { agentsAt, deskOf } from './agents.ts';
import type { Group } from './cooperation.ts';
import { leaseTypeFor, type Plan } from './plans.ts';
import type { Report } from './reports.ts';
import { roomsFor, roomWith } from './rooms.ts';
import { markBooked, type Viewing } from './viewings.ts';

type Known = Pick<Office, 'account' | 'customers' | 'houses'>;

/** Which of a broker's customers have a plan, by their places in his list; how far it is, and how many rooms it holds. */
const plans: [place: number, status: PlanStatus, rooms: number][] = [
  [0, 'LOOK', 4],
  [2, 'CREATE', 3],
  [4, 'SEND', 5],
  [8, 'ORDER', 3],
  [10, 'LOOK', 3],
  [BUSIEST, 'SEND', 12],
  [16, 'ORDER', 6],
  [20, 'CREATE', 2],
  [30, 'LOOK', 25],
];

/** The first broker's booked viewings: over already, too soon to be changed, and later. */
const booked: [place: number, from: number][] = [
  [3, -20 * HOUR],
  [6, HOUR],
  [8, 3 * HOUR],
  [BUSIEST, DAY],
];

const reasons = ['性价比高，近地铁', '', '精装带家具', '', '可注册，随时入住'];

function openPlans(office: Known, following: Order[]): Plan[] {
  return plans.flatMap(([place, planStatus, amount]) => {
    const order = following[place];
    const type = order && leaseTypeFor(order);
    if (!type) return [];
    const roomIds = roomsFor(office, order, diceOf(`plan ${order.orderId}`), amount);
    order.planStatus = planStatus;
    return {
      id: `8${order.orderId}`,
      orderId: order.orderId,
      planTitle: `${order.customerName}的看房方案`.slice(0, 15),
      planStatus,
      businessLeaseTypeEnum: type,
      customerDemand: '',
      updateTime: Date.now() - (place + 1) * 5 * HOUR,
      rooms: roomIds.map((roomId, index) => ({
        roomId,
        isOrder: planStatus === 'ORDER' && index % 3 === 0,
        reason: reasons[index % reasons.length],
      })),
    };
  });
}

function openViewing(office: Known, order: Order, time: number, companionIds: string[]): Viewing {
  const bandLookId = `${order.orderId}${Math.abs(Math.round((time - Date.now()) / HOUR))}`;
  const dice = diceOf(`viewing ${bandLookId}`);
  const roomIds = roomsFor(office, order, dice, dice('amount').between(1, 4));
  const { garden } = roomWith(office, roomIds[0]);
  return {
    bandLookId,
    orderId: order.orderId,
    bandLookStatus: 'COMPLETE_BAND_LOOK',
    time,
    operatorId: order.orderPersonId,
    companionIds: [...new Set([order.orderPersonId, ...companionIds])],
    answeredIds: companionIds,
    roomIds,
    meetLocation: `${garden.gardenName.split(/[,，]/)[0]}大堂`,
    latitude: garden.latitude,
    longitude: garden.longitude,
    remark: dice('remark').pick([
      '',
      '客户比较满意，准备带合伙人复看。',
      '客户觉得第一套采光好，但是价格超出预算，第二套离地铁太远，希望再看看同商圈的其他房源再做决定。',
    ]),
    statusBefore: null,
  };
}

function openViewings(office: Known, [first, ...others]: Person[]) {
  const ownOf = ({ id }: Person) =>
    office.customers.list.filter(
      (order) => order.orderPersonId === id && order.orderFollowTypeEnum === 'FOLLOWING',
    );
  const past = (order: Order, amount: number) =>
    Array.from({ length: amount }, (_, count) =>
      openViewing(office, order, Date.now() - (count * 6 + 2) * DAY, []),
    );
  const own = ownOf(first);
  const ahead = (order: Order, from: number, companionIds: string[]) => {
    const viewing = openViewing(office, order, Date.now() + from, companionIds);
    markBooked(order, viewing);
    return { ...viewing, bandLookStatus: 'APPOINT_BAND_LOOK' as const, answeredIds: [], remark: '' };
  };
  const had = own.filter(({ orderFollowStatusEnum: status }) => status === 'HAD_TAKE_SEE');
  return [
    ...past(own[BUSIEST], 5),
    ...had.filter((order) => order !== own[BUSIEST]).flatMap((order, index) => past(order, 1 + (index % 2))),
    ...booked.map(([place, from]) => ahead(own[place], from, [others[place % others.length].id])),
    // Colleagues take the first broker along, and want to know whether he came.
    ...others.slice(0, 2).map((other, index) => ahead(ownOf(other)[0], (index * 24 + 5) * HOUR, [first.id])),
    ...others.slice(2, 4).map((other) => ({
      ...openViewing(office, ownOf(other)[0], Date.now() - DAY, [first.id]),
      answeredIds: [],
    })),
  ];
}

const closed: BandReportStatus[] = [
  'BAND_REPORT_COMPLETE',
  'BAND_REPORT_EXPIRE',
  'BAND_REPORT_CONFIRM',
  'BAND_REPORT_CANCEL',
];

/** One report for each building of a viewing ahead, and many old ones of the busiest customer. */
function openReports(office: Known, viewings: Viewing[]): Report[] {
  const report = (viewing: Viewing, roomIds: string[], ago: number): Report => {
    const bandReportId = `${viewing.orderId}${String(ago).padStart(2, '0')}`;
    const agents = agentsAt(deskOf(roomWith(office, roomIds[0])));
    const createTime = Date.now() - ago * 2 * DAY - 2 * HOUR;
    return {
      bandReportId,
      orderId: viewing.orderId,
      bandReportStatus: ago < 2 ? 'APPOINT_BAND_REPORT_LOOK' : closed[ago % closed.length],
      createTime,
      lookTime: ago < 2 ? viewing.time : createTime + DAY,
      isAgain: ago % 2 > 0,
      roomIds,
      agentId: agents[ago % agents.length].id,
      operatorId: viewing.operatorId,
      confirmTime: ago % 4 === 0 && ago ? createTime + HOUR : null,
    };
  };
  return viewings
    .filter(({ bandLookStatus }) => bandLookStatus === 'APPOINT_BAND_LOOK')
    .flatMap((viewing) => {
      const order = office.customers.list.find(({ orderId }) => orderId === viewing.orderId)!;
      const isBusiest = office.customers.list.indexOf(order) === BUSIEST;
      const here = viewing.roomIds.filter(
        (id) => deskOf(roomWith(office, id)) === deskOf(roomWith(office, viewing.roomIds[0])),
      );
      const amount = isBusiest ? 25 : 1;
      order.bandReportStatusCount = Math.min(amount, 2);
      return Array.from({ length: amount }, (_, ago) => report(viewing, here, ago));
    });
}

function openGroups({ customers }: Known, [first, ...others]: Person[]): Group[] {
  const groups: Group[] = [];
  const open = (order: Order, shares: [personId: string, ration: number][], isAgreed: boolean) => {
    const createTime = order.createTime + HOUR;
    groups.push({
      cooperationGroupId: String(900_001 + groups.length),
      orderId: order.orderId,
      ration: 100 - shares.reduce((sum, [, ration]) => sum + ration, 0),
      cooperators: shares.map(([personId, ration]) => ({
        personId,
        ration,
        status: isAgreed ? 'CONFIRM_STATUS' : 'WAIT_CONFIRM_STATUS',
      })),
      createTime,
      effectTime: isAgreed ? createTime + HOUR : null,
    });
  };
  const busiest = customers.list[BUSIEST];
  if (!busiest.cooperatorIds.length) busiest.cooperatorIds = [others[1].id];
  for (const order of customers.list)
    if (order.cooperatorIds.length)
      open(
        order,
        order.cooperatorIds.map((id) => [id, 40]),
        true,
      );
  open(
    busiest,
    [
      [others[2].id, 30],
      [others[3].id, 20],
    ],
    false,
  );
  // Two colleagues wait for the first broker's answer.
  const [one, other] = others
    .slice(0, 2)
    .map(({ id }) =>
      customers.list.find((order) => order.orderPersonId === id && !order.cooperatorIds.length)!,
    );
  open(one, [[first.id, 50]], false);
  open(
    other,
    [
      [first.id, 30],
      [others[4].id, 20],
    ],
    false,
  );
  return groups;
}

export function openBooks(office: Known) {
  const crew = crewOf(office.account.persons);
  const list = openViewings(office, crew);
  const ordersOf = ({ id }: Person) => office.customers.list.filter((order) => order.orderPersonId === id);
  return {
    list,
    plans: crew.flatMap((broker) =>
      openPlans(
        office,
        ordersOf(broker).filter(({ orderFollowTypeEnum }) => orderFollowTypeEnum === 'FOLLOWING'),
      ),
    ),
    reports: openReports(office, list),
    groups: openGroups(office, crew),
  };
}
