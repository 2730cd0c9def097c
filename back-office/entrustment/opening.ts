import type { SentCommittee } from '../../app/domain/contracts/saleContracts.ts';
import type { EvidenceFile, RoomVerifyRecord, VerifyStatus } from '../../app/domain/houses/verification.ts';
import type { Person } from '../account/persons.ts';
import { atWork, DAY, HOUR, momentBetween } from '../calendar.ts';
import { followUpsOf, recordCall } from '../follow-ups/books.ts';
import { masked } from '../houses/masked.ts';
import { entrustImagesOf } from '../houses/stock/contracts.ts';
import type { House } from '../houses/stock/house.ts';
import { diceFor } from '../invention/dice.ts';
import { inventedLandline } from '../invention/phones.ts';
import type { Office } from '../office.ts';
import { picture } from '../pictures/address.ts';
import { mainContact } from './verification/mainContact.ts';

type Books = {
  /** Evidence that a house exists, by the house's id. */
  proofs: Map<string, RoomVerifyRecord>;
  /** Requests to end a sales contract early, by the house's id. */
  revocations: Map<string, Pick<SentCommittee, 'revokeRemark' | 'images'>>;
  /**
   * A colleague's entrustment that a new one is to replace, by the house's id. It comes back if the office
   * refuses the new one.
   */
  replaced: Map<string, Pick<House, 'entrust' | 'entrustTime'>>;
  /** Numbers the files of contracts. */
  filedCount: number;
};

type Known = Pick<Office, 'account' | 'houses' | 'followUps'>;

export function openEntrustment(office: Known): Books {
  const [first] = office.account.persons;
  const own = office.houses.list.filter(({ expandId }) => expandId === first.id);
  const toVerify = own.filter(({ verifyStatusEnum }) => verifyStatusEnum);
  const handedIn = toVerify.filter(mainContact).slice(-3);
  shareContacts(toVerify.filter((house) => !house.twinId && !handedIn.includes(house)));
  for (const house of toVerify) recordCalls(office, house, first);
  leaveToConfirm(own);
  return { proofs: handIn(office, handedIn), revocations: new Map(), replaced: new Map(), filedCount: 0 };
}

const stages: [VerifyStatus, remark: string][] = [
  ['LACK_OF_EVIDENCE', '请补充能看清门牌号的现场照片'],
  ['TO_AUDIT', ''],
  ['TO_DOUBLE_AUDIT', ''],
];

/** Some proofs wait for the office, and for one it wants more evidence. */
const handIn = (office: Known, houses: House[]) =>
  new Map(
    houses.map((house, index) => {
      const [verifyStatusEnum, verifyRemark] = stages[index];
      house.verifyStatusEnum = verifyStatusEnum;
      // He has a day for more evidence, from some hours ago.
      if (verifyRemark) house.verifyTime = atWork(Date.now() - 5 * HOUR) + DAY;
      const { roomId } = house;
      return [
        roomId,
        { id: `V${roomId}`, verifyStatusEnum, verifyRemark, ...evidenceFor(office, house), roomVOS: [] },
      ];
    }),
  );

/** The broker's pictures, and his last call to the owner. */
function evidenceFor(office: Known, { roomId }: House) {
  const imageModels: EvidenceFile[] = ['corridor', 'room'].map((place) => ({
    url: picture(place, `proof ${roomId}`),
    fileTypeEnum: 'IMAGE',
  }));
  const call = followUpsOf(office, roomId).find(({ contactName }) => contactName);
  const audioModels: EvidenceFile[] = call
    ? [
        {
          url: call.audioFileUrl!,
          fileTypeEnum: 'AUDIO',
          followId: call.id,
          more: [call.contactName, call.phone].join(''),
          createTimeDesc: call.createTimeDesc!,
        },
      ]
    : [];
  return { imageModels, videoModels: [], audioModels };
}

/**
 * Gives several houses the same main contact, so that they can be proved together. The third one's has only
 * a landline, which gets no text messages.
 */
function shareContacts(houses: House[]) {
  for (const lease of ['RENT', 'SALE'] as const) {
    const ofLease = houses.filter(({ leaseTypeEnum }) => leaseTypeEnum === lease);
    const owner = ofLease.map(mainContact).find(Boolean);
    if (!owner) continue;
    for (const [index, house] of ofLease.entries()) {
      const { contactId, ...known } = mainContact(house) ?? { ...owner, contactId: `3${house.roomId}0` };
      const number = inventedLandline(diceFor(`${house.roomId} landline`));
      const contact = index === 2 ? { ...known, number } : owner;
      house.contacts = [{ ...contact, contactId }, ...house.contacts.slice(1)];
    }
  }
}

/** More calls than one proof can take, and one that is too old to count. The last one keeps up the house. */
function recordCalls(office: Known, house: House, broker: Person) {
  const contact = mainContact(house);
  if (!contact) return;
  const { name: contactName, number } = contact;
  const dice = diceFor(`${house.roomId} calls`);
  const until = Math.max(house.followTime, atWork(Date.now() - 3.5 * DAY));
  for (const days of [9, 3, 2, 1, 1]) {
    const createTime = momentBetween(dice, until - days * DAY, until - (days - 1) * DAY);
    if (createTime < house.expandTime) continue;
    recordCall(office, house.roomId, broker, { contactName, phone: masked(number), createTime });
    house.followTime = Math.max(house.followTime, createTime);
  }
}

/** Leaves one exclusive entrustment for the broker to confirm. */
function leaveToConfirm(houses: House[]) {
  const house = houses.find(
    ({ roomStatusEnum, roomPropertyEnum, garden, exclusiveEntrust, entrustOperatorId, expandId }) =>
      roomStatusEnum === 'SALE' &&
      roomPropertyEnum === 'PERSONAL' &&
      garden.cityCode !== 'SHENZHEN' &&
      exclusiveEntrust &&
      entrustOperatorId === expandId,
  );
  if (!house?.entrust) return;
  const entrustImages = entrustImagesOf(house.entrust, true);
  Object.assign(house, {
    awaitsEntrust: true,
    entrust: { ...house.entrust, entrustStatusEnum: 'PASS', entrustImages },
  });
}
