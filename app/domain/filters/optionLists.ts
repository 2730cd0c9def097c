/*
 * Prepares the choices that `sections.ts` and `forms.ts` put into filter sections. Flags become
 * choices whose values are field names, while the lists made with `options` hold values for a
 * single field. A nested array keeps related flags together as a group, and spreading a list puts
 * its flags on the top level instead. Longer lists are built from shorter ones as the module
 * loads, so a list must stand below those it spreads.
 */
import { options } from '../enumItems.ts';
import {
  actualUses,
  leaseStates,
  propertyRightStatuses,
  roomDirections,
  roomPropertyRightTypes,
  roomSaleWays,
  shopTypes,
} from '../houses/houses.ts';
import type { FilterChoice, FilterChoices } from './FilterForm.ts';
import { type Flag, flags } from './flags.ts';

// Brokers with this right see only houses of primary agents, so they can't choose here.
const unlessPrimaryOnly = (...names: Flag[]) =>
  flags(...names).map((choice): FilterChoice => ({ ...choice, disabledBy: 'PRIMARY_AGENT_ROOM_SELECT' }));

/**
 * `nonRole` is spread to stand by itself, while the roles stay together in a nested array.
 */
export const roleEnum: FilterChoices = [
  ...flags('nonRole'),
  flags('MY_EXPAND_ROOM', 'MY_APPOINT_ROOM', 'MY_COMMITTEE_ROOM', 'MY_ENTRUST_ROOM', 'MY_KEY_ROOM'),
];
/**
 * Leaves out `MY_COMMITTEE_ROOM` and `MY_ENTRUST_ROOM`, which only the lists for sale offer.
 */
export const rentRoleEnum: FilterChoices = [
  ...flags('nonRole'),
  flags('MY_EXPAND_ROOM', 'MY_APPOINT_ROOM', 'MY_KEY_ROOM'),
];

/**
 * The beginning of three lists below. Each nested pair holds a flag and its opposite, and only the
 * first two pairs can be disabled.
 */
const agentsAndPictures: FilterChoices = [
  unlessPrimaryOnly('primaryAgent', 'noPrimaryAgent'),
  unlessPrimaryOnly('protectRoom', 'noProtectRoom'),
  flags('havingImg', 'noImg'),
  ...flags('hasVideo', 'hasPlaneImg'),
];
export const filterEnum: FilterChoices = [
  ...agentsAndPictures,
  flags('roomNote', 'noNote', 'meNote'),
  ...flags('havingKey', 'hasGardenVideo'),
];
/**
 * Neither list for factories has the flags about notes, and this one lacks `havingKey` too.
 */
export const factoryRentFilterEnum: FilterChoices = [...agentsAndPictures, ...flags('hasGardenVideo')];
export const factorySaleFilterEnum: FilterChoices = [
  ...agentsAndPictures,
  ...flags('havingKey', 'hasGardenVideo'),
];

export const teSeEnum = flags(
  'record',
  'water',
  'directRent',
  'metro',
  'elevator',
  'doubleStructure',
  'highQualityRoom',
);
/**
 * `SHOP_RENT` filters out `evidence` by its value.
 */
export const shopCharacteristicEnum = flags(
  'transferShop',
  'flame',
  'upWater',
  'downWater',
  'naturalGas',
  'outArea',
  'high380V',
  'evidence',
);
export const factoryFilters = flags('metro', 'division', 'directRent');

/**
 * `haveImage` is another field than `havingImg`, although their buttons read the same.
 */
export const shareFilter = flags('havingKey', 'incStation', 'haveVmrPrice', 'haveImage');
export const shareFeatureFilter = flags('metro', 'record', 'water');
export const shareSource = flags('myExtension', 'saasRoom');

export const txytEnum = options(actualUses, 'BUILDING', 'LIVINGBUILDING');
/**
 * The next two lists extend this one step by step, from three kinds of owner to four and then
 * five. A kind added here appears in all three.
 */
export const ownerTypes: FilterChoices = options(roomPropertyRightTypes, 'PERSONAL', 'COMPANY', 'RENTAL');
export const ownerAndDeveloperTypes: FilterChoices = [
  ...ownerTypes,
  ...options(roomPropertyRightTypes, 'DEVELOPER'),
];
export const cqTypeEnum: FilterChoices = [
  ...ownerAndDeveloperTypes,
  ...options(roomPropertyRightTypes, 'SHAEWDOFFICE'),
];
export const cqztEnum = options(propertyRightStatuses);
export const cshouEnum = options(roomSaleWays);
export const zuYueEnum = options(leaseStates, 'NO_TERMINATION', 'HARMONIZABLE');
export const fyAttrEnum = options({ PERSONAL: '个人房源', COMPANY: '平台房源' });
export const shopTypeEnum: FilterChoices = [...options(shopTypes), ...flags('transferShop')];
export const towardsEnum = options(roomDirections);
/**
 * `HAVE_ENTRUST` is also a flag. Here it is one of the values of `entrustQueryEnum`, not a field
 * of its own.
 */
const entrustStates = {
  HAVE_ENTRUST: '有委托',
  NOT_COMMITTEE: '无委卖',
  HAVE_COMMITTEE: '有委卖',
  EXCLUSIVE_ENTRUST: '独家委托',
  EXCLUSIVE_COMMITTEE: '独家委卖',
};
export type EntrustState = keyof typeof entrustStates;
export const entrust = options(entrustStates);
