import { notifyCategories, type NotifyPageType } from '../../../app/domain/workbench/notifications.ts';
import { crewOf, type Person } from '../../account/persons.ts';
import { atWork, HOUR } from '../../calendar.ts';
import type { Complaint } from '../../complaints/books.ts';
import type { Order } from '../../customers/order.ts';
import { isOffered } from '../../houses/stock/isOffered.ts';
import type { Office } from '../../office.ts';
import { rejectionsHeardBy } from '../../surveys/rejections.ts';
import { aboutHouse } from '../houseTexts.ts';
import { oldKinds, type Subjects } from './kinds.ts';
import { wordsOf } from './notifyBroker.ts';

type Known = Pick<Office, 'account' | 'houses' | 'surveys' | 'notes' | 'customers' | 'complaints'>;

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

/** Notifications of the first broker in each category. His colleagues have two of some. */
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

/** The first is from today, the last are from last year. */
const timeOf = (category: NotifyPageType, index: number) =>
  atWork(Date.now() - (index * index * 1.7 + category.length * 0.7) * HOUR);

const turn = <Thing>(things: Thing[], index: number) => things[Math.floor(index) % things.length];

const aboutCustomer = ({ orderId, customerName }: Order) => ({ name: customerName, ids: { orderId } });
const aboutComplaint = ({ id, complaintNo }: Complaint) => ({
  name: `投诉单${complaintNo}`,
  ids: { complaintId: id },
});

type Named = { [Subject in keyof Subjects]: { name: string; ids: Subjects[Subject] }[] };

/** Subjects for each kind, taken from the broker's own records. */
function subjectsOf(office: Known, { id }: Person): Named {
  const { houses, notes, customers, complaints } = office;
  const own = houses.list.filter(({ expandId }) => expandId === id);
  const offered = own.filter(isOffered);
  const forSale = houses.list.filter(({ roomStatusEnum }) => roomStatusEnum === 'SALE');
  const orders = customers.list.filter(({ orderPersonId }) => orderPersonId === id);
  const received = complaints.list.filter(({ respondentId }) => respondentId === id);
  return {
    house: offered.map(aboutHouse),
    forgottenHouse: own.filter(({ roomStatusEnum }) => roomStatusEnum === 'INFORMATION').map(aboutHouse),
    unprovedHouse: offered
      .filter(({ verifyStatusEnum }) => verifyStatusEnum === 'LACK_OF_EVIDENCE')
      .map(aboutHouse),
    notedHouse: notes.list
      .filter(({ writer, status }) => writer.id === id && status === 'PASS')
      .map(({ house }) => aboutHouse(house)),
    entrustedHouse: forSale
      .filter(
        ({ entrust, awaitsEntrust }) =>
          entrust?.operatorId === id && entrust.entrustStatusEnum === 'PASS' && !awaitsEntrust,
      )
      .map(aboutHouse),
    customer: orders.map(aboutCustomer),
    plannedCustomer: orders.filter(({ planStatus }) => planStatus === 'ORDER').map(aboutCustomer),
    contractedCustomer: orders
      .filter(({ orderFollowTypeEnum }) => orderFollowTypeEnum === 'DEAL')
      .map(aboutCustomer),
    complaint: complaints.list
      .filter(({ createOperatorId, handlingTime }) => createOperatorId === id && handlingTime)
      .map(aboutComplaint),
    undoneComplaint: received
      .filter(({ complaintStatusEnum }) => complaintStatusEnum === 'COMPLAINT_ABOLISH')
      .map(aboutComplaint),
    appeal: received
      .flatMap(({ appeal }) => (appeal?.complaintAppealStatus === 'APPEAL_REJECT' ? appeal : []))
      .map(({ appealId, appealNo }) => ({ name: `申诉单${appealNo ?? ''}`, ids: { appealId } })),
    survey: rejectionsHeardBy(office, id).map(({ house, appointment }, index) => {
      // Every other notification about surveys is about a rejection, and has to be as old as that.
      appointment.rejection!.at = timeOf('APPOINT', 2 * index);
      const { name, ids } = aboutHouse(house);
      return { name, ids: { ...ids, appointId: appointment.appointId } };
    }),
    committee: forSale.flatMap(({ committeeOperatorId, committee, ...house }) => {
      if (committeeOperatorId !== id || committee?.saleCommitteeAuditTypeEnum !== 'MODIFIED') return [];
      const { name, ids } = aboutHouse(house);
      return { name, ids: { ...ids, roomNo: house.roomNo, committeeId: committee.committeeId } };
    }),
    nothing: [{ name: '', ids: null }],
  };
}

function openCategory(
  office: Known,
  person: Person,
  category: NotifyPageType,
  amount: number,
): Notification[] {
  const subjects = subjectsOf(office, person);
  const ofCategory = oldKinds.filter((kind) => kind.category === category && subjects[kind.about].length > 0);
  const messages = Array.from({ length: amount }, (_, index) => {
    const kind = turn(ofCategory, index);
    return wordsOf(kind, turn<Named[keyof Named][number]>(subjects[kind.about], index / ofCategory.length));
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

/** The first broker has the most. */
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
