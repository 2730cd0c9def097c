/*
 * Turns a posted save form, together with the house as known so far, into the fields that are kept
 * of it. `factsIn` leads: it refuses unknown words, an unknown building and an area that isn't
 * positive, then puts the fields together with the helpers above it. What the form leaves
 * undefined or sends back masked is filled from the known house, so a new house needs a blank one
 * to stand in for it. Nothing is stored here, and the house passed in stays unchanged.
 */
import type { HouseContact, RoomSaveForm } from '../../app/domain/house-entry/houseForm.ts';
import type { Expander } from '../../app/domain/house-entry/houseParts.ts';
import { ofRent } from '../../app/domain/house-entry/saveForm.ts';
import type { RoomContactRelation } from '../../app/domain/houses/houses.ts';
import { isSublet, MASK } from '../../app/domain/houses/roomStates.ts';
import { Refusal } from '../answers.ts';
import { gardens, isAtMetro } from '../geography/gardens.ts';
import { featureMarks } from '../houses/detail/models.ts';
import { needKnownWords } from '../houses/knownWords.ts';
import { masked } from '../houses/masked.ts';
import { developers } from '../houses/stock/companies.ts';
import type { Contact } from '../houses/stock/contacts.ts';
import type { House } from '../houses/stock/house.ts';
import { allFloors } from '../houses/stock/measures.ts';
import type { HouseTower } from '../houses/stock/sites.ts';
import { typedNumber } from '../typed.ts';
import { type Entered, enteredParticulars } from './enteredParticulars.ts';

/**
 * Only null and undefined become 0, so a price left out is stored as 0, while an area left out is
 * refused in `factsIn`.
 */
const count = (typed: string | null | undefined) => typedNumber(typed) ?? 0;

/**
 * Ids are compared as strings, since a form may hold them as numbers. The tower is returned as a
 * copy, so the changed use doesn't reach the shared list of gardens.
 */
export function siteOf({ gardenId, buildingId }: RoomSaveForm) {
  const garden = gardens.find((one) => one.gardenId === String(gardenId));
  const tower = garden?.towers.find(({ id }) => id === String(buildingId));
  if (!garden || !tower) throw new Refusal('E0001', '楼栋不存在');
  // A house in a storehouse is listed as an office.
  return {
    garden,
    tower: {
      ...tower,
      actualUse: tower.actualUse === 'STOREHOUSE' ? 'BUILDING' : tower.actualUse,
    } as HouseTower,
  };
}

function floorsOf({ floors, roomRentWayEnum }: RoomSaveForm, tower: HouseTower) {
  // A house that is the whole building gets all its floors, whatever floors the form names.
  if (roomRentWayEnum === 'BUILDING')
    return { lowestFloor: 1, highestFloor: tower.floorAmounts, floors: allFloors(tower) };
  // Without this, `Math.min` and `Math.max` of no numbers would give Infinity and -Infinity as
  // floors.
  if (!floors.length) throw new Refusal('E0001', '请选择楼层');
  // A floor id starts with its tower's id, and the rest is its number: in tower '1203', floor
  // '120315' is 15. `more`, where given, takes precedence.
  const numbers = floors.map((floor) => floor.more ?? Number(String(floor.id).slice(tower.id.length)));
  return {
    lowestFloor: Math.min(...numbers),
    highestFloor: Math.max(...numbers),
    floors: floors.map((floor) => ({ id: String(floor.id), name: floor.name })),
  };
}

/** The form got the numbers masked. Where it sends one back masked, the known number stays. */
const contactsOf = (roomId: string, forms: readonly HouseContact[], before: Contact[]): Contact[] =>
  forms.map(({ contactId, name, phone, roomContactRelationEnum, major }, index) => {
    // A contact keeps its id and its `real` mark only if the form sends its id back. Otherwise it
    // counts as new, and the index keeps apart the ids of contacts added in one save.
    const known = before.find((contact) => contact.contactId === contactId);
    return {
      contactId: known?.contactId ?? `3${roomId}${Date.now() % 100_000}${index}`,
      name,
      number: known && masked(known.number) === phone ? known.number : phone,
      roomContactRelationEnum: roomContactRelationEnum as RoomContactRelation,
      real: known?.real ?? 'N',
      major,
    };
  });

/**
 * The first name that isn't empty wins. `||` rather than `??` lets an empty string fall through to
 * the next one too.
 */
const ownerOf = (form: RoomSaveForm) =>
  form.rentalCompanyName ||
  developers.find(({ id }) => id === form.developerId)?.name ||
  form.companyName ||
  '';

/**
 * Grouped by where they are kept: on the house, in its particulars, or in its rent terms. `water`
 * and `elevator` are in two groups, as the house holds yes or no and the particulars may also hold
 * null.
 */
const notInEveryForm = {
  facts: [
    'roomStructureEnum',
    'officePattern',
    'openPattern',
    'water',
    'elevator',
    'division',
    'transferShop',
  ],
  particulars: ['water', 'elevator', 'usageRate', 'insideArea', 'bankArrearEnum', 'mortgageArrears'],
  terms: ['saleRoomPriceTypeEnum', ...ofRent],
} as const;

/** The fields that this form leaves out, as they were: each use of a house has a form of its own, and so has each lease. */
function unasked<Form extends object, Known, Field extends keyof Known & keyof Form>(
  form: Form,
  known: Known,
  fields: readonly Field[],
) {
  // Only undefined counts as left out. A null or an empty string is an answer and replaces what
  // was known.
  const left = fields.filter((field) => form[field] === undefined);
  return Object.fromEntries(left.map((field) => [field, known[field]])) as Partial<Pick<Known, Field>>;
}

/** Which house it is, whose, and its state: a save settles that by itself. */
type SettledApart = keyof Expander | 'roomId' | 'roomNo' | 'leaseTypeEnum' | 'roomStatusEnum';

export function factsIn(form: RoomSaveForm, house: House): Entered<RoomSaveForm, House, SettledApart> {
  // Comes first because the casts to the house's types below check nothing themselves.
  needKnownWords(form);
  const { garden, tower } = siteOf(form);
  const area = count(form.coveredArea);
  // Written as a negation so that NaN is refused along with 0 and negative numbers.
  if (!(area > 0)) throw new Refusal('E0001', '请输入大于0的面积');
  const { roomRentInfoModel: terms, ...particulars } = enteredParticulars(form);
  const { water, elevator } = house;
  // The particulars come last, so their null beats the house's false: for a new house an
  // unanswered elevator stays null instead of turning into "no".
  const former = { water, elevator, roomRentInfoModel: null, ...house.particulars };
  // The order of the spreads matters. Without an `elevator` in the form, `!!form.elevator` gives
  // false, and `unasked`, coming later, puts the known value back. The particulars and terms are
  // layered likewise.
  return {
    garden,
    tower,
    metro: isAtMetro(garden),
    ...floorsOf(form, tower),
    roomRentWayEnum: form.roomRentWayEnum ?? 'ROOM',
    roomNumber: form.roomNumber === MASK ? house.roomNumber : (form.roomNumber ?? ''),
    actualUseEnum: form.actualUseEnum ?? tower.actualUse,
    coveredArea: area,
    price: count(form.roomRentSaveForm.price),
    unitPrice: count(form.roomRentSaveForm.unitPrice),
    roomPropertyRightTypeEnum: form.roomPropertyRightTypeEnum ?? 'PERSONAL',
    companyName: ownerOf(form),
    directRent: form.leaseTypeEnum === 'RENT' && !isSublet(form),
    propertyRightStatusEnum: (form.propertyRightStatusEnum ?? '') as House['propertyRightStatusEnum'],
    hasLease: (form.hasLease ?? '') as House['hasLease'],
    roomDecorationEnum: form.roomDecorationEnum as House['roomDecorationEnum'],
    roomDirectionEnum: (form.roomDirectionEnum ?? '') as House['roomDirectionEnum'],
    roomStructureEnum: form.roomStructureEnum as House['roomStructureEnum'],
    officePattern: typedNumber(form.officePattern),
    openPattern: typedNumber(form.openPattern),
    record: !!form.record,
    water: !!form.water,
    elevator: !!form.elevator,
    transferShop: !!form.transferShop,
    division: !!form.division,
    ...(form.actualUseEnum === 'SHOP' && featureMarks(form.shopFeaturesTypeEnum ?? [])),
    shopTypeEnum: (form.shopTypeEnum ?? '') as House['shopTypeEnum'],
    shopDetailTypeEnum: (form.shopDetailTypeEnum ?? '') as House['shopDetailTypeEnum'],
    shopIndustryTypeEnum: form.shopIndustryTypeEnum ?? [],
    factoryUseTypeEnum: (form.factoryUseTypeEnum ?? '') as House['factoryUseTypeEnum'],
    factoryTypeEnum: (form.factoryTypeEnum ?? '') as House['factoryTypeEnum'],
    keyTypeEnum: form.keyTypeEnum ?? '',
    keyRemark: form.keyRemark === MASK ? house.keyRemark : (form.keyRemark ?? ''),
    remark: form.remark ?? '',
    contacts: contactsOf(house.roomId, form.roomContactSaveForms, house.contacts),
    ...unasked(form, house, notInEveryForm.facts),
    particulars: {
      ...house.particulars,
      ...particulars,
      ...unasked(form, former, notInEveryForm.particulars),
      roomRentInfoModel: {
        ...terms,
        ...unasked(form.roomRentSaveForm, former.roomRentInfoModel ?? {}, notInEveryForm.terms),
      },
    },
  };
}
