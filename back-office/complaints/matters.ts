/*
 * Describes what a complaint is about, as the part of a `Complaint` that depends on its subject.
 * The small builders each take one record, and those for notes and follow-ups extend the one for
 * houses. New complaints call them with what the broker chose. For invented ones, `aboutWorkOf`
 * first searches the office for something the accused had done before the given time, then hands
 * it to the same builders, so both kinds have the same shape.
 */
import type { ComplaintType } from '../../app/domain/complaints/complaints.ts';
import type { RoomFollowRecord } from '../../app/domain/houses/roomFollows.ts';
import { businessType } from '../../app/domain/leads/poolLeads.ts';
import type { Person } from '../account/persons.ts';
import { DAY } from '../calendar.ts';
import { followUpsOf } from '../follow-ups/books.ts';
import { shortName } from '../geography/gardens.ts';
import type { Product } from '../houses/shared-offices/product.ts';
import type { House } from '../houses/stock/house.ts';
import type { PackageLead } from '../leads/packages.ts';
import type { Note } from '../notes/books.ts';
import type { Office } from '../office.ts';
import type { Complaint } from './books.ts';

type About = Partial<Complaint> & Pick<Complaint, 'matter'>;

export const aboutHouse = (house: House): About => ({
  leaseTypeEnum: house.leaseTypeEnum,
  roomPropertyEnum: house.roomPropertyEnum,
  gardenName: shortName(house.garden),
  buildingName: house.tower.name,
  roomNumber: house.roomNumber,
  matter: { roomId: house.roomId },
});

export const aboutProduct = ({ shareRoomId, outlet, name }: Product): About => ({
  leaseTypeEnum: 'SHARE',
  roomPropertyEnum: 'PERSONAL',
  websiteName: outlet.websiteName,
  productName: name,
  matter: { roomId: shareRoomId },
});

/** A complaint about a wrong number: there is no house, and no broker is accused. */
export const aboutLead = (lead: PackageLead, packageName: string): About => ({
  customerNo: `K200${lead.id}`,
  businessTypeDesc: businessType.find(({ value }) => value === lead.businessType)!.label,
  matter: { packageName, customerOrderNo: `QK${lead.id}0${lead.id}`, areaName: lead.areaName },
  taken: { clueManagementId: lead.id },
});

/**
 * The spread is shallow, so this `matter` replaces the one from `aboutHouse` and has to repeat
 * `roomId`. What stands in `taken` identifies the note when `isTaken` looks for an earlier
 * complaint.
 */
export const aboutNote = ({ house, texts, roomNoteId }: Note): About => ({
  ...aboutHouse(house),
  matter: { roomId: house.roomId, complaintRoomNoteModel: texts },
  taken: { roomNoteId },
});

export function aboutFollowUp(house: House, follow: RoomFollowRecord): About {
  const { id, followInfo, createOperatorName, peopleOrgName, peoplePositionName, createTimeDesc } = follow;
  const accused = { followInfo, createOperatorName, peopleOrgName, peoplePositionName, createTimeDesc };
  return {
    ...aboutHouse(house),
    matter: { roomId: house.roomId, complaintRoomFollowModel: accused },
    taken: { roomFollowId: id },
  };
}

/** When a broker did what others complain about. */
type MomentOf = (house: House, brokerId: string) => number | false | null;

/**
 * Each entry gives a time only if this broker holds that role on the house, and false otherwise.
 * Types without an entry fall back to `bringsIn`.
 */
const worksOn: Partial<Record<ComplaintType, MomentOf>> = {
  APPOINT: (house, id) => house.appointOperatorId === id && house.surveyedAt,
  ENTRUST: (house, id) => house.entrustOperatorId === id && house.entrustTime,
  KEYREMARK: (house, id) => house.keyOperatorId === id && house.expandTime,
  TRANSACTION: (house, id) =>
    house.expandId === id && house.roomStatusEnum.startsWith('PUBLIC') && house.invalidTime,
};
const bringsIn: MomentOf = (house, id) => house.expandId === id && house.expandTime;

type Known = Pick<Office, 'account' | 'houses' | 'notes' | 'followUps' | 'viewings'>;

/** Something that this broker had done by then, and others complain about. Each `turn` picks another thing. */
export function aboutWorkOf(
  { houses, notes, followUps, viewings }: Known,
  { id }: Person,
  type: ComplaintType,
  turn: number,
  time: number,
): About {
  /** One of the latest that others have had days to find fault with. */
  const pick = <Thing>(things: Thing[], momentOf: (thing: Thing) => number | false | null) => {
    // False, null and 0 become Infinity, which is never below the limit, so things this broker
    // didn't do drop out. The rest are at least three days older than `time` and sorted newest
    // first.
    const done = things
      .filter((thing) => (momentOf(thing) || Infinity) < time - 3 * DAY)
      .toSorted((one, other) => Number(momentOf(other)) - Number(momentOf(one)));
    // Rotates through the four latest at most: turn 6 gives index 2 of ten things, but index 0 of
    // three. With nothing done the index is NaN and the result undefined.
    return done[turn % Math.min(done.length, 4)];
  };
  if (type === 'NOTE')
    return aboutNote(pick(notes.list, ({ writer, updateTime }) => writer.id === id && updateTime));
  if (type === 'CHANGEINFO') {
    const isRecent = (moment: number) => moment < time && moment > time - 20 * DAY;
    // Each turn starts 20 houses further on, so that turn 2 begins at the 41st and different
    // complaints tend to find different houses. If no house has a fitting follow-up, the code goes
    // on to the search at the end, which takes a house that this broker brought in.
    for (const house of houses.list.slice(turn * 20)) {
      // Follow-ups are invented when somebody reads them. So those of other times are left alone.
      if (house.expandTime > time || house.followTime < time - 20 * DAY) continue;
      const rows = followUpsOf({ followUps }, house.roomId);
      const own = rows.find(
        ({ createOperatorId, followInfo, createTime }) =>
          createOperatorId === id && followInfo && isRecent(createTime!),
      );
      if (own) return aboutFollowUp(house, own);
    }
  }
  if (type === 'BANDLOOK') {
    // Companions count as well as the broker who led the viewing. If there is no such viewing, or
    // none of its houses is in the list, the fallback below takes over.
    const shown = pick(
      viewings.list,
      (one) => [one.operatorId, ...one.companionIds].includes(id) && one.time,
    );
    const house = houses.list.find(({ roomId }) => shown?.roomIds.includes(roomId));
    if (house) return aboutHouse(house);
  }
  const workOn = worksOn[type] ?? bringsIn;
  const house = pick(houses.list, (one) => workOn(one, id))!;
  if (type !== 'APPOINT') return aboutHouse(house);
  // Only photos taken by the accused can be held against him, three at most.
  const appointImageModels = house.photos
    .filter(({ createOperatorId }) => createOperatorId === id)
    .slice(0, 3);
  const appointVideoModels = house.video ? [house.video] : [];
  return { ...aboutHouse(house), matter: { roomId: house.roomId, appointImageModels, appointVideoModels } };
}
