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
import {
  allowsSaleAction,
  type SaleAction,
  type SaleCase,
} from '../../../domain/contracts/saleContractRules';

export type FooterCase = SaleCase & { hasPictures: boolean };
type Rule = (one: FooterCase) => unknown;

const isExpander: Rule = ({ house, personId }) => house.expandId === personId;
const isUnder = ({ roomSurveyStatusEnum: status }: RoomRecord, ...states: string[]) =>
  states.includes(status!);

/** Whoever may survey a house that nobody has surveyed yet. The platform's own are left to photographers. */
export const maySurvey = ({ house, holds }: SaleCase) =>
  isOnMarket(house) &&
  holds('KIV_EDIT_APPOINT') &&
  isUnder(house, 'TO_SURVEY', 'AUDIT_REJECT') &&
  (!isPlatformHouse(house) || holds('KIV_PHOTOGRAPHER_APPOINT') || house.expandId);

const forSale =
  (action: SaleAction): Rule =>
  (one) =>
    allowsSaleAction(action, one);

/** When the footer offers each thing that can be done with a house. */
const rules = {
  share: ({ house }) => isOnMarket(house) && isOfficeOrShop(house),
  keep: ({ house }) => isOnMarket(house),
  updateSurvey: ({ house, holds, personId, hasPictures }) =>
    isOnMarket(house) &&
    holds('KIV_EDIT_APPOINT') &&
    isUnder(house, 'END_SURVEY', 'AUDIT_REJECT') &&
    hasPictures &&
    house.appointOperatorId &&
    (house.appointOperatorId === personId || holds('KIV_PHOTOGRAPHER_APPOINT')),
  addSurvey: (one) => maySurvey(one) && !one.house.appointOperatorId,
  edit: (one) =>
    !isClosed(one.house) &&
    one.holds(one.house.leaseTypeEnum === 'RENT' ? 'KIV_ROOM_EXPAND_EDIT' : 'KIV_SALE_ROOM_EDIT') &&
    (!isPlatformHouse(one.house) || (isExpander(one) && one.house.primaryAgent)),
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
  praise: ({ holds }) => holds('GOOD_ROOM_EDIT'),
  end: (one) => !isClosed(one.house) && !isExpander(one),
} satisfies Record<string, Rule>;

export type FooterEntry = keyof typeof rules;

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

/** With a house whose record is no longer true nothing can be done. */
export const footerEntries = (one: FooterCase) =>
  isInvalidData(one.house) ? [] : order[one.house.leaseTypeEnum].filter((entry) => rules[entry](one));
