/*
 * Turns what a broker does on a house list into usage events. Every tracker here goes through
 * `trackEvent`, which picks the product and the list from the page type. For the filter bar,
 * `trackFilter` looks up a builder in `attributesOf`, which takes either the tab's text or the
 * chosen values themselves. The page "更多" needs its form for that, since only the form knows the
 * texts behind the stored values.
 */
import { queryClient } from '../../../core/queryClient';
import { sendBuryingPointAndSave } from '../../../core/usage';
import type { EventOf } from '../../../core/usagePoints';
import { type FilterChoice, type FilterForm, flatChoices } from '../../../domain/filters/FilterForm';
import type { FilterOption } from '../../../domain/filters/FilterOption';
import {
  type RoomListRecord,
  type ShareRoomListRecord,
  shareRoomTypes,
} from '../../../domain/houses/houseRecords';
import {
  type FilterValues,
  heldBy,
  isChosen,
  rangeOf,
  withFollowUps,
} from '../../../widgets/filters/more/sectionRules';
import type { HouseFilter, HousePageType, ShareTypes } from './houseFilter';

type Attributes = Record<string, unknown>;

/**
 * `satisfies` demands an entry for each page type, while `as const` keeps the exact names that the
 * typed call in `trackEvent` needs.
 */
const modules = {
  house: ['ROOM', 'ROOM_QUERY'],
  myHouse: ['MY', 'MY_ROOM'],
  invalidHouse: ['ROOM', 'DATA_DISK'],
} as const satisfies Record<HousePageType, unknown>;

/**
 * All page types share the event names of this one list, also those that report under another
 * product.
 */
type ListEvent = EventOf<'ROOM', 'ROOM_QUERY'>;

export function trackEvent(pageType: HousePageType, event: ListEvent, attributes?: Attributes) {
  const [product, list] = modules[pageType];
  sendBuryingPointAndSave(product, list, event, attributes);
}

export const trackTab = (pageType: HousePageType, tabLabel: string) =>
  trackEvent(pageType, 'SWITCH_TABS', { 落地标签: tabLabel });

export const trackChip = (pageType: HousePageType, label: string) =>
  trackEvent(pageType, 'FAST_FILTER', { 筛选项: label });

export const trackStates = (pageType: HousePageType, label: string) =>
  trackEvent(pageType, 'FILTER', { 房源状态: label });

/**
 * Entering a detail from the broker's own houses isn't tracked. Shared rooms are told apart by
 * `shareRoomId` and report their product number, other houses their room number.
 */
export function trackDetail(pageType: HousePageType, row: RoomListRecord | ShareRoomListRecord) {
  if (pageType === 'myHouse') return;
  trackEvent(
    pageType,
    'ENTER_ROOM_DETAIL',
    row.shareRoomId != null
      ? { 房源ID: row.shareRoomId, 产品编号: row.productNo }
      : { 房源ID: row.roomId, 房源编号: row.roomNo },
  );
}

/** Tracks a choice in the filter bar. `label` is the new text of the tab. */
export function trackFilter(
  pageType: HousePageType,
  form: FilterForm,
  name: keyof HouseFilter,
  label: string,
  filter: HouseFilter,
) {
  // Sorting has an event of its own and is tracked even with an empty label, which means the
  // default order. The return also narrows `name` to the keys of `attributesOf`.
  if (name === 'roomKivSortEnum') {
    return trackEvent(pageType, 'CHANGE_SORT', { 选择的排序方式: label || '默认排序' });
  }
  // An empty label means that nothing is chosen in this tab any more, so clearing a filter sends
  // no event.
  if (label) trackEvent(pageType, 'FILTER', attributesOf[name](filter, label, form));
}

/**
 * A new field of `HouseFilter` needs an entry here, or the record doesn't compile.
 */
export const attributesOf: Record<
  Exclude<keyof HouseFilter, 'roomKivSortEnum'>,
  (filter: HouseFilter, label: string, form: FilterForm) => Attributes
> = {
  // Only the third level is reported: a position whose children hold the places A and B gives
  // "A,B", without the names of the levels above.
  position: ({ position }) => ({ 位置: placesInside(position) }),
  price: (_, label) => ({ 价格: label }),
  area: (_, label) => ({ 面积: label }),
  types: ({ types }) => typeAttributes(types),
  more: ({ more }, _, form) => moreAttributes(more, form),
};

/** Names of the chosen business areas or stations. */
const placesInside = ({ children = [] }: FilterOption) =>
  children
    .flatMap((place) => place.children ?? [])
    .map(({ label }) => label)
    .join();

/**
 * The amount is named after its unit: area for type "3", seats for any other. A missing end counts
 * as 0, so a minimum of 10 alone gives "10-0". Without both ends the attribute is left out.
 */
function typeAttributes({ type, amountType, minAmount, maxAmount, patternOffice }: ShareTypes): Attributes {
  const amount = amountType === '3' ? '面积' : '工位';
  return {
    类型: type && shareRoomTypes[type],
    ...((minAmount || maxAmount) && { [amount]: `${minAmount || 0}-${maxAmount || 0}` }),
    ...(patternOffice && { 办公室: patternOffice }),
  };
}

/** The choices on the page "更多" as texts, by the title of their section. */
export function moreAttributes(more: FilterValues, form: FilterForm): Attributes {
  // A range yields an entry for each end, named by title and placeholder, while other sections
  // yield one entry with all chosen texts joined by commas.
  const entries = withFollowUps(form, more).flatMap((section): [string, string | undefined][] => {
    if (section.type === 'range' || section.type === 'daterange') {
      return rangeOf(section, more).map((end, index) => [section.title + section.placeholders[index], end]);
    }
    // If the cache holds nothing for a request, the section has no choices here, gets an empty
    // text and is dropped at the end. Nothing is fetched for tracking.
    const choices =
      section.type === 'request'
        ? // The page has loaded them before.
          (queryClient.getQueryData<FilterChoice[]>(['enumeration', section.request]) ?? [])
        : flatChoices(section.dataSource);
    const held = heldBy(section, more);
    const chosen = choices.filter((choice) => isChosen(section, choice, held));
    return [[section.title, chosen.map(({ label }) => label).join()]];
  });
  // Sections without a choice vanish here. Titles serve as keys, so of two entries with the same
  // title the later one wins.
  return Object.fromEntries(entries.filter(([, value]) => value));
}
