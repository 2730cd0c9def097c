/*
 * Decides which entries the footer of a house offers, and in which order. Each entry has a rule
 * that looks at the house, the broker's rights and his id; the sale contract entries hand the
 * question on to allowsSaleAction. footerEntries takes the list for the lease type and keeps the
 * entries whose rule gives a truthy result. The rules are independent of each other, so entries
 * that exclude one another do so through opposite conditions.
 */
import {
  allowsSaleAction,
  type HouseCase,
  type SaleAction,
} from '../../../domain/contracts/saleContractRules';
import type { HouseLease } from '../../../domain/houses/houses';
import type { RoomRecord } from '../../../domain/houses/roomRecord';
import {
  isClosed,
  isInvalidData,
  isOfficeOrShop,
  isOnMarket,
  isPlatformHouse,
  isSharedOffice,
} from '../../../domain/houses/roomStates';

export type FooterCase = HouseCase & { hasPictures: boolean };
/**
 * The result is unknown because some rules end in a field such as expandId instead of a boolean.
 * Only its truthiness counts.
 */
type Rule = (footerCase: FooterCase) => unknown;

/**
 * A house without a status is under none of the states, as includes then finds nothing.
 */
const isUnder = ({ roomSurveyStatusEnum: status }: RoomRecord, ...states: string[]) =>
  states.includes(status!);

/** Who may survey a house that hasn't been surveyed yet. Those of the platform are left to photographers. */
export const maySurvey = ({ house, holds }: HouseCase) =>
  isOnMarket(house) &&
  holds('KIV_EDIT_APPOINT') &&
  isUnder(house, 'TO_SURVEY', 'AUDIT_REJECT') &&
  (!isPlatformHouse(house) || holds('KIV_PHOTOGRAPHER_APPOINT') || house.expandId);

const forSale =
  (action: SaleAction): Rule =>
  (footerCase) =>
    allowsSaleAction(action, footerCase);

/** The condition of each entry in the footer. */
const rules = {
  share: ({ house }) => isOnMarket(house) && isOfficeOrShop(house),
  keep: ({ house }) => isOnMarket(house),
  // Shares AUDIT_REJECT with addSurvey. appointOperatorId keeps the two apart: this rule needs it
  // set, addSurvey needs it missing, so they never appear together.
  updateSurvey: ({ house, holds, personId, hasPictures }) =>
    isOnMarket(house) &&
    holds('KIV_EDIT_APPOINT') &&
    isUnder(house, 'END_SURVEY', 'AUDIT_REJECT') &&
    hasPictures &&
    house.appointOperatorId &&
    (house.appointOperatorId === personId || holds('KIV_PHOTOGRAPHER_APPOINT')),
  addSurvey: (footerCase) => maySurvey(footerCase) && !footerCase.house.appointOperatorId,
  // For a house of the platform the right isn't enough: the broker must be the one in expandId and
  // primaryAgent must be set as well.
  edit: ({ house, holds, personId }) =>
    !isClosed(house) &&
    holds(house.leaseTypeEnum === 'RENT' ? 'KIV_ROOM_EXPAND_EDIT' : 'KIV_SALE_ROOM_EDIT') &&
    (!isPlatformHouse(house) || (house.expandId === personId && house.primaryAgent)),
  // The counterpart of edit for closed houses, with rights of its own. A rented house with
  // primaryAgent set gets neither of the two, which leaves praise if the broker holds
  // GOOD_ROOM_EDIT.
  editClosed: ({ house, holds }) =>
    isClosed(house) &&
    holds(house.leaseTypeEnum === 'RENT' ? 'KIV_ROOM_INFORMATION_EDIT' : 'KIV_SALE_ROOM_INFORMATION_EDIT') &&
    !house.primaryAgent,
  key: ({ house, holds }) =>
    !isPlatformHouse(house) &&
    holds('KIV_KEY_UPLOAD') &&
    !isClosed(house) &&
    house.roomProcessStatusEnum !== 'INVALID_ROOM' &&
    !isSharedOffice(house),
  editEntrust: forSale('editEntrust'),
  addCommittee: forSale('addCommittee'),
  editCommittee: forSale('editCommittee'),
  addEntrust: forSale('addEntrust'),
  addExclusive: forSale('addExclusive'),
  complain: ({ house, holds }) => !isClosed(house) && holds('KIV_COMPLAINT_ADD'),
  // Doesn't look at the house, so it stays on closed ones. Invalid houses are sorted out before
  // the rules run.
  praise: ({ holds }) => holds('GOOD_ROOM_EDIT'),
  end: ({ house, personId }) => !isClosed(house) && house.expandId !== personId,
} satisfies Record<string, Rule>;

/**
 * Taken from the keys of rules, so an entry in the lists below that has no rule fails to compile.
 */
export type FooterEntry = keyof typeof rules;

/**
 * The place in the list is the place in the footer. A rule whose entry is missing from a list is
 * never asked for that lease type, which is how houses for rent go without the contract entries.
 */
const order: Record<HouseLease, FooterEntry[]> = {
  RENT: [
    'share',
    'keep',
    'updateSurvey',
    'addSurvey',
    'edit',
    'editClosed',
    'key',
    'complain',
    'praise',
    'end',
  ],
  SALE: [
    'share',
    'keep',
    'addSurvey',
    'updateSurvey',
    'edit',
    'editClosed',
    'key',
    'editEntrust',
    'addCommittee',
    'editCommittee',
    'addEntrust',
    'addExclusive',
    'complain',
    'end',
    'praise',
  ],
};

/** A house whose data were found to be false has no actions. */
export function footerEntries(footerCase: FooterCase) {
  const { house } = footerCase;
  if (isInvalidData(house)) return [];
  return order[house.leaseTypeEnum].filter((entry) => rules[entry](footerCase));
}
