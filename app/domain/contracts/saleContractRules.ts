import type { RoomRecord } from '../houses/roomRecord.ts';
import { hasCommittees, isClosed, isInvalidData, isPlatformHouse } from '../houses/roomStates.ts';
import type { Right } from '../rights.ts';
import type { RoomEntrustRecord, SaleCommitteeRecord } from './saleContracts.ts';

export type HouseCase = {
  house: RoomRecord;
  /** `null` if there is none, `undefined` while it isn't loaded. */
  entrust: RoomEntrustRecord | null | undefined;
  committee: SaleCommitteeRecord | null | undefined;
  personId: string | undefined;
  holds: (right: Right) => boolean;
};

type Condition = (houseCase: HouseCase) => boolean;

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

/** What a broker can do with the contract of a sale. Each needs all of its conditions. */
const conditions = {
  addEntrust: [isEntrusted, hasNoEntrust, mayEntrust, isBrokersHouse, isOpen],
  // Also allowed for one that the office has sent back, because only its own broker can correct that.
  editEntrust: [isEntrusted, isOwnEntrust, isNotInAudit, mayEntrust, isBrokersHouse, isOpen],
  // The page has two ways to an exclusive entrustment, each with its own conditions: `addExclusive` in the
  // footer, `replaceEntrust` in the section of contracts.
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
    (houseCase) => !isOwnEntrust(houseCase),
    mayEntrust,
    isNotInAudit,
    isOpen,
    ({ entrust }) => !entrust?.exclusiveEntrust,
  ],

  addCommittee: [mayCommit, isBrokersHouse, isForSale, ({ house }) => !!house.committeeSave],
  editCommittee: [mayCommit, isBrokersHouse, isForSale, ({ house }) => !!house.committeeEdit],
  /** Offered in the section of contracts, not in the footer. */
  changeCommittee: [
    isForSale,
    ({ house }) => !!house.committeeEdit,
    ({ committee }) => committee?.saleCommitteeAuditTypeEnum === 'PASS',
  ],
} satisfies Record<string, Condition[]>;

export type SaleAction = keyof typeof conditions;

export const allowsSaleAction = (action: SaleAction, houseCase: HouseCase) =>
  [isSale, ...conditions[action]].every((holds) => holds(houseCase));
