import type { ComplaintType } from '../../app/domain/complaints/complaints.ts';
import type { RoomFollowRecord } from '../../app/domain/houses/roomFollows.ts';
import { businessType } from '../../app/domain/leads/poolLeads.ts';
import type { Person } from '../account/persons.ts';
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

const roles: Partial<Record<ComplaintType, keyof House>> = {
  ROOM: 'expandId',
  ENTRUST: 'entrustOperatorId',
  KEYREMARK: 'keyOperatorId',
};

type Known = Pick<Office, 'account' | 'houses' | 'notes' | 'followUps'>;

/** Something that this broker has done and others complain about at that time. Each `turn` picks another thing. */
export function aboutWorkOf(
  office: Known,
  { id }: Person,
  type: ComplaintType,
  turn: number,
  time: number,
): About {
  const { houses, notes } = office;
  const pick = <Thing>(things: Thing[]) => things[(turn * 7) % things.length];
  if (type === 'NOTE') return aboutNote(pick(notes.list.filter(({ writer }) => writer.id === id)));
  if (type === 'APPOINT') {
    const house = pick(houses.list.filter((one) => one.appointOperatorId === id && one.photos.length));
    const about = aboutHouse(house);
    const photos = house.photos.filter(({ createOperatorId }) => createOperatorId === id).slice(0, 3);
    const appointVideoModels = house.video ? [house.video] : [];
    return { ...about, matter: { ...about.matter, appointImageModels: photos, appointVideoModels } };
  }
  if (type === 'CHANGEINFO') {
    for (const house of houses.list.slice(turn * 20)) {
      const rows = followUpsOf(office, house.roomId);
      const own = rows.find((row) => row.createOperatorId === id && row.followInfo && row.createTime! < time);
      if (own) return aboutFollowUp(house, own);
    }
  }
  const role = roles[type];
  return aboutHouse(pick(houses.list.filter((house) => !role || house[role] === id)));
}
