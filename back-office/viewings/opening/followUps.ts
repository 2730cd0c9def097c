/*
 * Makes up the written history of a customer from the facts of his order. Bookings, finished
 * viewings, leases and the reason for leaving are written first; then notes are spread over the
 * time he was followed, worded by what he had seen at each moment. Everything goes through `write`
 * into one list, which is sorted only at the end.
 */
import type { FollowAccessory } from '../../../app/domain/customers/customerOrder.ts';
import { atWork, DAY, HOUR, MINUTE, whenRead } from '../../calendar.ts';
import { BUSIEST } from '../../customers/books.ts';
import { changeWords, type FollowUp, followUpBy, service, type Writer } from '../../customers/followUps.ts';
import type { Order } from '../../customers/order.ts';
import { shortName } from '../../geography/gardens.ts';
import { diceOf } from '../../invention/dice.ts';
import type { Office } from '../../office.ts';
import { picture } from '../../pictures/address.ts';
import { practiceVideo } from '../../pictures/recordings.ts';
import { nameOf } from '../agents.ts';
import { isProduct, type Room, roomWith } from '../rooms.ts';
import { bookingWords, finishWords, type Viewing } from '../viewing.ts';
import { notes, reasons } from './sentences.ts';

/**
 * The kind "photo" takes up to two pictures of the room. Without a room it ends in a single
 * picture, as other kinds do, and nothing sent gives an empty list.
 */
function accessoriesOf(sent: string | undefined, name: string, room?: Room): FollowAccessory[] {
  const image = (accessoryUrl: string) => ({ accessoryEnum: 'IMAGE' as const, accessoryUrl });
  if (sent === 'video') return [{ accessoryEnum: 'VIDEO', accessoryUrl: practiceVideo, videoCoverUrl: '' }];
  if (sent === 'photo' && room)
    return (isProduct(room) ? room.imgUrlList : room.photos).slice(0, 2).map(({ imgUrl }) => image(imgUrl));
  return sent ? [image(picture(sent, name))] : [];
}

/**
 * Leaves out the viewings, because `openBooks` calls this while it is still building them. They
 * come as a parameter instead.
 */
type Known = Pick<Office, 'account' | 'houses' | 'customers'>;

/** What the broker has noted at that time. The sentences take turns. */
function noteAt(office: Known, order: Order, viewings: Viewing[], time: number, turn: number) {
  const { orderId, orderFollowStatusEnum: status, orderFollowTypeEnum: type, createTime } = order;
  const seen = viewings.filter((one) => one.bandLookStatus === 'COMPLETE_BAND_LOOK' && one.time < time);
  // Asks for all viewings to be over by then. With two finished on days 3 and 8, a note on day 5
  // is "seen", and one on day 9 is "agreeing" if the customer is TALKING or has a DEAL.
  const isAgreeing = seen.length === viewings.length && (status === 'TALKING' || type === 'DEAL');
  const isNew = !status && time < createTime + 5 * DAY;
  const stage = seen.length ? (isAgreeing ? 'agreeing' : 'seen') : isNew ? 'asked' : 'offered';
  const [text, sent] = notes[stage][turn % notes[stage].length];
  // The viewings run from old to new, so the last one seen is the latest. Its first room fills the
  // "#" in the text.
  const room = seen.length ? roomWith(office, seen.at(-1)!.roomIds[0]) : undefined;
  return {
    text: room ? text.replace('#', shortName(room.garden)) : text,
    accessories: accessoriesOf(sent, `${orderId}-${turn}`, room),
  };
}

const serviceNotes = [
  '回访客户，经纪人已经联系过他。',
  '电话回访，客户对经纪人的服务满意。',
  '回访时客户说正在看资料，暂时没有别的要求。',
  '客户反映白天开会多，已提醒经纪人改在傍晚打电话。',
];

/** Tells the customer's life as it was written down, newest first. `viewings` are his, the oldest first. */
export function openFollowUps(office: Known, order: Order, viewings: Viewing[]) {
  const { orderId, orderFollowTypeEnum: type, cameIn, leftAt } = order;
  const dice = diceOf(`follow-ups ${orderId}`);
  // Only the first cooperator writes notes. Without one, the owner stands in for him.
  const [owner, partner = owner] = [order.orderPersonId, ...order.cooperatorIds].map((personId) =>
    office.account.persons.find(({ id }) => id === personId)!,
  );
  const followUps: FollowUp[] = [];
  // Neighbours in a list don't say the same.
  const place = office.customers.list.filter(
    (other) => other.orderFollowTypeEnum === type && other.cameIn > cameIn,
  ).length;
  const write = (time: number, text: string, accessories?: FollowAccessory[], writer: Writer = owner) =>
    followUps.push(followUpBy(writer, time, text, accessories));

  for (const viewing of viewings) {
    // Whoever moves it later changes nothing that is written.
    const then = { ...viewing };
    const wordsOf = (words: typeof bookingWords) => whenRead(then.time, () => words(then));
    write(viewing.bookedAt, wordsOf(bookingWords));
    // The note on a finished viewing is dated after its start by a length drawn for that viewing.
    const minutes = diceOf(viewing.bandLookId)('lasted').between(35, 58);
    if (viewing.bandLookStatus === 'COMPLETE_BAND_LOOK')
      write(viewing.time + minutes * MINUTE, wordsOf(finishWords));
  }
  for (const { roomId, signedAt } of office.customers.leases.filter((lease) => lease.orderId === orderId))
    write(signedAt, `已签约：${nameOf(roomWith(office, roomId))}`);
  // Types without reasons skip this. One that has them needs `leftAt`, which dates the entry.
  const why = reasons[type];
  if (why) write(leftAt!, changeWords('FOLLOWING', type, why[place % why.length]));

  // Notes on a customer who has left end a day earlier, so that they come before the reason for
  // leaving.
  const until = leftAt ? leftAt - DAY : Date.now();
  const amount =
    office.customers.list[BUSIEST] === order
      ? 15
      : dice('amount').between(until - cameIn > 4 * DAY ? 1 : 0, 4);
  // The last note on a customer who is negotiating is about that.
  const seenAt = order.orderFollowStatusEnum === 'TALKING' && viewings.at(-1)?.time;
  for (let ago = 0; ago < amount; ago++) {
    // Cuts the time into equal parts, counted back from the end, with one note in each. With 4
    // notes, the second (`ago` 1) and a roll of 50 give 1.5 / 4 = 0.375: over 40 days that is 15
    // days before the end. Rolls from 5 to 95 keep neighbours apart.
    const part = (ago + dice(`time ${ago}`).between(5, 95) * 0.01) / amount;
    const since = seenAt && !ago ? seenAt + HOUR : cameIn;
    const time = atWork(until - (until - since) * part);
    // Between booking and viewing there is nothing to say.
    if (viewings.some((one) => one.bookedAt < time && time < one.time + HOUR)) continue;
    // Each older note moves on by five sentences: from place 2 the turns are 2, 7 and 12, and
    // `noteAt` wraps them round its list.
    const { text, accessories } = noteAt(office, order, viewings, time, place + ago * 5);
    // Brokers agree to share a customer on the day of his first call.
    const isPartners = time > cameIn + DAY && dice(`writer ${ago}`).chance(0.4);
    write(time, text, accessories, isPartners ? partner : owner);
  }
  // Some customers are asked whether their broker has called.
  if (until - cameIn > 3 * DAY && dice('service').chance(0.15))
    write(atWork(cameIn + 1.5 * DAY), serviceNotes[place % serviceNotes.length], [], service);
  // Sorting is needed because the entries were written by kind, not by time.
  return followUps.toSorted((one, other) => other.createTime - one.createTime);
}
