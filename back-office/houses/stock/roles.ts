import type { HouseLease, RoomPropertyRightType } from '../../../app/domain/houses/houses.ts';
import type { Person } from '../../account/persons.ts';
import type { Garden } from '../../geography/gardens.ts';
import type { FieldDice } from '../../invention/dice.ts';
import { hasEntry } from '../../tables/entries.ts';
import { gardenFacts } from '../../gardens/facts.ts';
import { inventedCompany } from '../../invention/names.ts';
import { outlets } from '../shared-offices/outlets.ts';
import { rentalCompanies } from './companies.ts';
import type { House } from './house.ts';

/** The names of roles in queries, and the field of the house that holds the broker's id. */
const roles = {
  MY_EXPAND_ROOM: 'expandId',
  MY_APPOINT_ROOM: 'appointOperatorId',
  MY_COMMITTEE_ROOM: 'committeeOperatorId',
  MY_ENTRUST_ROOM: 'entrustOperatorId',
  MY_KEY_ROOM: 'keyOperatorId',
} as const;

type Roles = typeof roles;

/** Without `names`, whether he holds any role. */
export const holdsRole = (
  house: Record<Roles[keyof Roles], string>,
  personId: string,
  names: string[] = Object.keys(roles),
) => names.some((name) => hasEntry(roles, name) && house[roles[name]] === personId);

/** Former brokers. Others can take over their houses. */
export const formerBrokers = [
  { id: '1901', name: '白若溪' },
  { id: '1902', name: '段清和' },
];

export const hasLeft = (personId: string) => formerBrokers.some(({ id }) => id === personId);

/**
 * The brokers of a house in each role. A house without `expandId` waits to be claimed. `ofHouse` are the dice of what
 * both of its listings share: there is one key, and one survey.
 */
export function rolesIn(
  dice: FieldDice,
  ofHouse: FieldDice,
  staff: Person[],
  { lease, garden }: { lease: HouseLease; garden: Garden },
  abandoned: boolean,
) {
  const someone = (role: string, often: number, { chance, pick } = dice(role)) => {
    return !abandoned && chance(often) ? pick(staff).id : '';
  };
  const some = (role: string, often: number) => {
    const { chance } = dice(role);
    return [...new Set(staff.filter(() => chance(often)).map(({ id }) => id))];
  };
  const expander = abandoned
    ? undefined
    : dice('expander').pick(dice('left').chance(0.12) ? formerBrokers : staff);
  const { chance: isShown } = dice('shopKeepers');
  const collectorIds = some('collectors', 0.08);
  return {
    expandId: expander?.id ?? '',
    expandName: expander?.name ?? '',
    appointOperatorId: someone('appointOperator', 0.7, ofHouse('appointOperator')),
    keyOperatorId: someone('keyOperator', 0.4, ofHouse('keyOperator')),
    entrustOperatorId: lease === 'SALE' ? someone('entrustOperator', 0.45) : '',
    committeeOperatorId:
      lease === 'SALE' && garden.cityCode === 'SHENZHEN' ? someone('committeeOperator', 0.35) : '',
    noteAuthorIds: some('noteAuthors', 0.05),
    collectorIds,
    /** Brokers who also show the house in their shop, where customers see it. */
    shopKeeperIds: collectorIds.filter(() => isShown(0.15)),
  };
}

const ownerTypes: RoomPropertyRightType[] = [
  'PERSONAL',
  'PERSONAL',
  'COMPANY',
  'COMPANY',
  'RENTAL',
  'DEVELOPER',
];

/** Whoever sublets a house can't sell it. So `isBoth`, to let and for sale, leaves that out. */
export function ownerOf(dice: FieldDice, lease: HouseLease, garden: Garden, isBoth: boolean) {
  const types = isBoth
    ? ownerTypes.filter((type) => type !== 'RENTAL')
    : lease === 'RENT'
      ? [...ownerTypes, 'SHAEWDOFFICE' as const]
      : ownerTypes;
  const type = dice('rightType').pick<RoomPropertyRightType>(types);
  return { roomPropertyRightTypeEnum: type, companyName: companyOf(type, dice, garden) };
}

function companyOf(type: RoomPropertyRightType, dice: FieldDice, garden: Garden) {
  const outlet = type === 'SHAEWDOFFICE' && outlets.find((one) => one.garden === garden);
  if (outlet) return outlet.rentalCompanyName;
  if (type === 'COMPANY') return `${inventedCompany(dice('owner'))}有限公司`;
  if (type === 'DEVELOPER') return gardenFacts(garden).developer;
  return type === 'PERSONAL' ? '' : dice('rentalCompany').pick(rentalCompanies).rentalCompanyName;
}

/** Whoever brings the first key keeps it. Whoever corrects something about it doesn't take it over. */
export function keepKey(house: House, { id }: Person) {
  if (!house.keyTypeEnum) Object.assign(house, { keyOperatorId: '', keyTime: null });
  else if (!house.keyOperatorId) Object.assign(house, { keyOperatorId: id, keyTime: Date.now() });
}
