/*
 * Puts houses in the order that a list asks for. `sorted` takes a comparison from its caller or
 * picks one from `orders` by name, and falls back on the usual order if the name is missing or
 * unknown.
 */
import type { HouseSort } from '../../../app/domain/filters/sorts.ts';
import { entryIn } from '../../tables/entries.ts';
import type { House } from '../stock/house.ts';

export type Order = (one: House, other: House) => number;

const rising =
  (value: (house: House) => number): Order =>
  (one, other) =>
    value(one) - value(other);
/**
 * Negated values turn the order round: 5 and 8 compare as -5 and -8, so 8 comes first.
 */
const falling = (value: (house: House) => number) => rising((house) => -value(house));

/**
 * Ids compare as numbers, so tower 9 comes before tower 10. Within a tower the lowest floor
 * decides.
 */
const byGarden: Order = (one, other) =>
  Number(one.tower.id) - Number(other.tower.id) || one.lowestFloor - other.lowestFloor;

const orders: Record<HouseSort, Order> = {
  // Good rooms come first, and among equals the one followed last.
  DEFAULT_SORT: (one, other) =>
    Number(other.goodRoom) - Number(one.goodRoom) || other.followTime - one.followTime,
  NEW_EXPAND_ROOM: falling(({ expandTime }) => expandTime),
  NEW_FOLLOW: falling(({ followTime }) => followTime),
  GARDEN_SORT: byGarden,
  MIN_TO_MAX_UNIT_PRICE: rising(({ unitPrice }) => unitPrice),
  MAX_TO_MIN_UNIT_PRICE: falling(({ unitPrice }) => unitPrice),
  MIN_TO_MAX_PRICE: rising(({ price }) => price),
  MAX_TO_MIN_PRICE: falling(({ price }) => price),
  MIN_TO_MAX_COVERED_AREA: rising(({ coveredArea }) => coveredArea),
  MAX_TO_MIN_COVERED_AREA: falling(({ coveredArea }) => coveredArea),
  MIN_TO_MAX_FLOOR: rising(({ lowestFloor }) => lowestFloor),
  MAX_TO_MIN_FLOOR: falling(({ lowestFloor }) => lowestFloor),
};

/** `order` is the name of an order, or a comparison that goes before the usual order. */
export function sorted(houses: House[], order?: string | Order) {
  const usual = orders.DEFAULT_SORT;
  // Houses that tie in a passed comparison go by the usual order. In a named order they stay as
  // they came, since the sort is stable.
  const compare: Order =
    typeof order === 'function'
      ? (one, other) => order(one, other) || usual(one, other)
      : (entryIn(orders, order) ?? usual);
  // `toSorted` makes a new array, so the caller's list keeps its order.
  return houses.toSorted(compare);
}
