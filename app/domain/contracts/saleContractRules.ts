import type { RoomRecord } from '../houses/roomRecord.ts';
import { hasCommittees, isClosed, isInvalidData, isPlatformHouse } from '../houses/roomStates.ts';
import type { Right } from '../rights.ts';
import type { RoomEntrustRecord, SaleCommitteeRecord } from './saleContracts.ts';

export type SaleCase = {
  house: RoomRecord;
  /** `null` when there is none, `undefined` until that is known. */
  entrust: RoomEntrustRecord | null | undefined;
  committee: SaleCommitteeRecord | null | undefined;
  personId: string | undefined;
  holds: (right: Right) => boolean;
};

type Condition = (saleCase: SaleCase) => boolean;

const isSale: Condition = ({ house }) => house.leaseTypeEnum === 'SALE';
const isEntrusted: Condition = ({ house }) => !hasCommittees(house);
const isOpen: Condition = ({ house }) => !isClosed(house);
const isBrokersHouse: Condition = ({ house }) => !isPlatformHouse(house);
const isNotExpander: Condition = ({ house, personId }) => house.expandId !== personId;
const isForSale: Condition = ({ house }) =>
  !isInvalidData(house) && !['SOLD', 'INFORMATION', 'PUBLIC_SALE'].includes(house.roomStatusEnum!);

const mayEntrust: Condition = ({ holds }) => holds('KIV_ENTRUST_EDIT');
const hasNoEntrust: Condition = ({ entrust }) => entrust === null;
const hasEntrust: Condition = ({ entrust }) => !!entrust;
const isApproved: Condition = ({ entrust }) => entrust?.entrustStatusEnum === 'PASS';
const isNotInAudit: Condition = ({ entrust }) => entrust?.entrustStatusEnum !== 'TO_AUDIT';
const isOwnEntrust: Condition = ({ entrust, personId }) => !!entrust && entrust.operatorId === personId;

const mayCommit: Condition = ({ holds }) => holds('KVV_SALE_COMMITTEE_EDIT');

/** What a broker may do about the contract of a sale, and all that has to hold for it. */
const conditions = {
  addEntrust: [isEntrusted, hasNoEntrust, mayEntrust, isBrokersHouse, isOpen],
  // Also one that the office has sent back: nobody else could put it right.
  editEntrust: [isEntrusted, isOwnEntrust, isNotInAudit, mayEntrust, isBrokersHouse, isOpen],
  // The footer and the section ask for different things before they offer an exclusive entrustment.
  addExclusive: [
    isEntrusted,
    isApproved,
    mayEntrust,
    isNotExpander,
    isBrokersHouse,
    isOpen,
    ({ house }) => !house.exclusiveEntrust,
  ],
  replaceEntrust: [
    isEntrusted,
    hasEntrust,
    (saleCase) => !isOwnEntrust(saleCase),
    mayEntrust,
    isNotInAudit,
    isOpen,
    ({ entrust }) => !entrust?.exclusiveEntrust,
  ],

  addCommittee: [mayCommit, isBrokersHouse, isForSale, ({ house }) => !!house.committeeSave],
  editCommittee: [mayCommit, isBrokersHouse, isForSale, ({ house }) => !!house.committeeEdit],
  /** As the section offers it. */
  changeCommittee: [
    isForSale,
    ({ house }) => !!house.committeeEdit,
    ({ committee }) => committee?.saleCommitteeAuditTypeEnum === 'PASS',
  ],
} satisfies Record<string, Condition[]>;

export type SaleAction = keyof typeof conditions;

export const allowsSaleAction = (action: SaleAction, saleCase: SaleCase) =>
  [isSale, ...conditions[action]].every((holds) => holds(saleCase));
