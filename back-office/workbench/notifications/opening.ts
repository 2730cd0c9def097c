import { notifyCategories, type NotifyPageType } from '../../../app/domain/workbench/notifications.ts';
import { crewOf, type Person } from '../../account/persons.ts';
import { HOUR } from '../../calendar.ts';
import type { Order } from '../../customers/order.ts';
import type { Office } from '../../office.ts';
import { rejectionsHeardBy } from '../../surveys/rejections.ts';
import { aboutHouse } from '../houseTexts.ts';
import { oldKinds, type Subjects } from './kinds.ts';
import { wordsOf } from './notifyBroker.ts';

type Known = Pick<Office, 'account' | 'houses' | 'surveys' | 'customers' | 'complaints'>;

/** What a broker was told, and whether he has read it. */
export type Notification = {
  notifyId: string;
  personId: string;
  category: NotifyPageType;
  group: string;
  notifyTypeEnum: string;
  title: string;
  content: string;
  createTime: number;
  isRead: boolean;
  relateInfo: string | null;
};

/** How many notifications of each category the first broker has; his colleagues have two of some. */
const amounts: Record<NotifyPageType, number> = {
  ROLE: 6,
  CLUE: 14,
  ORDER: 32,
  ROOM: 32,
  APPOINT: 8,
  TRADE: 3,
  ENTRUST: 6,
  ROOM_NOTE: 4,
  COMPLAINT: 12,
  OTHER: 5,
};

/** The first came today, then some each day, the last ones last year. */
const timeOf = (category: NotifyPageType, index: number) =>
  Date.now() - (index * index * 1.7 + category.length * 0.7) * HOUR;

const turn = <Thing>(things: Thing[], index: number) => things[index % things.length];

const appealsOf = ({ complaints }: Known, personId: string) =>
  complaints.list.flatMap(({ respondentId, appeal }) => (respondentId === personId && appeal) || []);

const aboutCustomer = ({ orderId, customerName }: Order) => ({ name: customerName, ids: { orderId } });

/** What the notification of that number names, out of what the broker works with. */
function subjectsOf(office: Known, { id }: Person) {
  const { houses, customers, complaints } = office;
  const own = houses.list.filter(
    ({ expandId, roomStatusEnum, leaseTypeEnum }) => expandId === id && roomStatusEnum === leaseTypeEnum,
  );
  const unproved = own.filter(({ verifyStatusEnum }) => verifyStatusEnum === 'LACK_OF_EVIDENCE');
  const forSale = houses.list.filter(({ roomStatusEnum }) => roomStatusEnum === 'SALE');
  const entrusted = forSale.filter(
    ({ entrust, awaitsEntrust }) =>
      entrust?.operatorId === id && entrust.entrustStatusEnum === 'PASS' && !awaitsEntrust,
  );
  const sentBack = forSale.filter(
    ({ committeeOperatorId, committee }) =>
      committeeOperatorId === id && committee?.saleCommitteeAuditTypeEnum === 'MODIFIED',
  );
  const orders = customers.list.filter(({ orderPersonId }) => orderPersonId === id);
  const planned = orders.filter(({ planStatus }) => planStatus === 'ORDER');
  const filed = complaints.list.filter(({ createOperatorId }) => createOperatorId === id);
  const appeals = appealsOf(office, id);

  const house = (index: number) => aboutHouse(turn(own, index));
  const complaint = (index: number) => turn(filed, index);

  const subjects: {
    [Subject in keyof Subjects]: (index: number) => { name: string; ids: Subjects[Subject] };
  } = {
    house,
    unprovedHouse: (index) => aboutHouse(turn(unproved, index)),
    entrustedHouse: (index) => aboutHouse(turn(entrusted, index)),
    customer: (index) => aboutCustomer(turn(orders, index)),
    plannedCustomer: (index) => aboutCustomer(turn(planned, index)),
    complaint: (index) => {
      const { id: complaintId, complaintNo } = complaint(index);
      return { name: `投诉单${complaintNo}`, ids: { complaintId } };
    },
    appeal: (index) => {
      const { appealId, appealNo } = turn(appeals, index);
      return { name: `申诉单${appealNo}`, ids: { appealId } };
    },
    survey(index) {
      // Every other notification about surveys tells of one.
      const { house: surveyed, appointment } = turn(rejectionsHeardBy(office, id), index / 2);
      appointment.rejection!.at = timeOf('APPOINT', index);
      const { name, ids } = aboutHouse(surveyed);
      return { name, ids: { ...ids, appointId: appointment.appointId } };
    },
    committee(index) {
      const { committee, ...sold } = turn(sentBack, index);
      const { name, ids } = aboutHouse(sold);
      return { name, ids: { ...ids, roomNo: sold.roomNo, committeeId: committee!.committeeId } };
    },
    nothing: () => ({ name: '', ids: null }),
  };
  return subjects;
}

function openCategory(
  office: Known,
  person: Person,
  category: NotifyPageType,
  amount: number,
): Notification[] {
  const hasAppealed = appealsOf(office, person.id).length > 0;
  const ofCategory = oldKinds.filter(
    (kind) => kind.category === category && (kind.about !== 'appeal' || hasAppealed),
  );
  const subjects = subjectsOf(office, person);
  const messages = Array.from({ length: amount }, (_, index) => {
    const kind = turn(ofCategory, index);
    return wordsOf(kind, subjects[kind.about](index));
  });
  return messages
    .filter((one) => !one.relateInfo || one === messages.find((other) => saysTheSame(one, other)))
    .map((message, index, { length }) => ({
      ...message,
      notifyId: `${person.id}-${category}-${length - index}`,
      personId: person.id,
      createTime: timeOf(category, index),
      isRead: index > 2 && index % 4 > 0,
    }));
}

type Words = ReturnType<typeof wordsOf>;
const saysTheSame = (one: Words, other: Words) =>
  one.notifyTypeEnum === other.notifyTypeEnum && one.relateInfo === other.relateInfo;

/** Whoever works with houses and customers hears of them, the first broker most of all. */
export function openNotifications(office: Known): Notification[] {
  const [first, ...others] = crewOf(office.account.persons);
  const categories = Object.keys(notifyCategories) as NotifyPageType[];
  const some: NotifyPageType[] = ['ORDER', 'ROOM', 'OTHER'];
  const hasComplained = ({ id }: Person) =>
    office.complaints.list.some(({ createOperatorId }) => createOperatorId === id);
  return [
    ...categories.flatMap((category) => openCategory(office, first, category, amounts[category])),
    ...others
      .filter(hasComplained)
      .flatMap((person) => some.flatMap((category) => openCategory(office, person, category, 2))),
  ];
}
