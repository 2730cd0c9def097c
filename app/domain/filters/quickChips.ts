/*
 * Defines the chips that switch on a flag with one press, and picks the set that suits a list.
 * `chips` turns flag names into chips in the given order, adding the text and the opposites of
 * each. This happens once as the module loads, so `pickQuickChips` returns the same array for the
 * same kind of house.
 */
import type { ActualUse, LeaseType } from '../houses/houses.ts';
import { type Flag, flagLabels } from './flags.ts';
import { pickByKind } from './pickByKind.ts';

export type QuickChip = Readonly<{
  value: Flag;
  label: string;
  /** Fields that mean the opposite. Pressing the chip removes them from the filter. */
  associate?: readonly string[];
}>;

/**
 * The later key wins: the chip has a shorter text than the button in the form.
 */
const labels = { ...flagLabels, haveVmrPrice: 'Velmora价' };
/**
 * These are plain strings because `exclusiveEntrust` isn't a flag. The compiler therefore doesn't
 * notice a misspelt name.
 */
const associates: { [name in Flag]?: string[] } = {
  primaryAgent: ['noPrimaryAgent'],
  HAVE_ENTRUST: ['exclusiveEntrust'],
  meNote: ['noNote', 'roomNote'],
};

/**
 * Flags without an entry in `associates` get `undefined` there.
 */
const chips = (...names: Flag[]): readonly QuickChip[] =>
  names.map((value) => ({ value, label: labels[value], associate: associates[value] }));

export const BUILDING_RENT_QuickInterval = chips(
  'MY_ROLE_ROOM',
  'newRoom',
  'primaryAgent',
  'directRent',
  'meNote',
);
export const BUILDING_SALE_QuickInterval = chips(
  'MY_ROLE_ROOM',
  'newRoom',
  'primaryAgent',
  'HAVE_ENTRUST',
  'meNote',
);
export const SHOP_RENT_QuickInterval = chips(
  'MY_ROLE_ROOM',
  'newRoom',
  'transferShop',
  'primaryAgent',
  'directRent',
  'meNote',
);
export const SHOP_SALE_QuickInterval = chips(
  'MY_ROLE_ROOM',
  'newRoom',
  'transferShop',
  'primaryAgent',
  'HAVE_ENTRUST',
  'meNote',
);
export const FACTORY_RENT_QuickInterval = chips(
  'MY_ROLE_ROOM',
  'division',
  'primaryAgent',
  'directRent',
  'metro',
);
export const FACTORY_SALE_QuickInterval = chips('MY_ROLE_ROOM', 'primaryAgent', 'HAVE_ENTRUST', 'metro');
/**
 * The form `SHARE` offers these five flags too.
 */
export const SHARE_QuickInterval = chips('haveVmrPrice', 'record', 'water', 'incStation', 'metro');

const tables = {
  RENT: {
    BUILDING: BUILDING_RENT_QuickInterval,
    SHOP: SHOP_RENT_QuickInterval,
    FACTORY: FACTORY_RENT_QuickInterval,
  },
  SALE: {
    BUILDING: BUILDING_SALE_QuickInterval,
    SHOP: SHOP_SALE_QuickInterval,
    FACTORY: FACTORY_SALE_QuickInterval,
  },
  SHARE: SHARE_QuickInterval,
};

/**
 * With an empty use, `SALE` gets the chips for factories.
 */
export const pickQuickChips = (leaseType: LeaseType, actualUse?: ActualUse | '') =>
  pickByKind(tables, leaseType, actualUse);
