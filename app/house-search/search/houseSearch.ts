import type { RoomStatusFilter } from '../../business/houses/filters/houseFilter';
import { unique } from '../../core/tool/arrays';
import type { LeaseType } from '../../domain/houses/houses';
import {
  type HouseKind,
  type HouseTypeTab,
  houseTypeTabs,
  isSameKind,
  type SearchKind,
} from '../../domain/houses/houseTypeTabs';
import type { SuggestionRecord } from '../../domain/replies/houses/houses';

/** A search, as the results show it and the history stores it. */
export type HouseSearchRecord = HouseKind & {
  /** What the broker sees: the typed text or the names that he has chosen. */
  keyword: string;
  searchEnum: SearchKind['value'];
  historyKeyword: string;
  title: string;
  defaultHouseStatus?: RoomStatusFilter[];

  // Depends on `searchEnum`.
  gardenIds?: string[];
  websiteIds?: string[];
  companyName?: string;
  roomNo?: string;
  expandName?: string;
};

/** A building or an outlet whose name contains the typed text. */
export type Suggestion = {
  id: string;
  label: string;
  otherName: string;
  /** A building comes once for each state of its houses. */
  status?: string;
  count?: number;
};

/** For shared offices the server sends the name in `businessName`. */
export const suggestionOf = (
  { gardenId: id, gardenName, businessName, status, count }: SuggestionRecord,
  leaseType: LeaseType,
): Suggestion =>
  leaseType === 'SHARE'
    ? { id, label: businessName, otherName: '', status, count }
    : { id, label: gardenName, otherName: businessName, status, count };

export const isSameSuggestion = (one: Suggestion, other: Suggestion) =>
  one.id === other.id && one.status === other.status;

const sharedOffices = houseTypeTabs.find(({ leaseTypeEnum }) => leaseTypeEnum === 'SHARE')!;

/** Outlets have only shared offices, so their search ignores the tab. */
export const housesFor = (searchEnum: SearchKind['value'], tab: HouseTypeTab) =>
  searchEnum === 'WEBSITE_NAME' ? sharedOffices : tab;

/** A search for the typed text, or for the suggestions that were chosen. */
export function searchRecord(
  { value: searchEnum, field, multiple }: SearchKind,
  { tabLabel: title, leaseTypeEnum, actualUseEnum }: HouseTypeTab,
  typed: string,
  chosen: readonly Suggestion[],
): HouseSearchRecord {
  return {
    keyword: multiple ? unique(chosen.map(({ label }) => label)).join() : typed,
    searchEnum,
    historyKeyword: typed,
    title,
    leaseTypeEnum,
    actualUseEnum,
    [field]: multiple ? unique(chosen.map(({ id }) => id)) : typed,
    defaultHouseStatus: multiple ? statesOf(chosen, leaseTypeEnum) : openState(leaseTypeEnum),
  };
}

const openState = (leaseType: LeaseType): RoomStatusFilter[] => (leaseType === 'SHARE' ? [] : [leaseType]);

/** The states in which the chosen buildings were suggested. The results start with them. */
function statesOf(chosen: readonly Suggestion[], leaseType: LeaseType): RoomStatusFilter[] {
  if (leaseType === 'SHARE') return [];
  const states: Record<string, RoomStatusFilter[]> = {
    在租: ['RENT'],
    在售: ['SALE'],
    无效: leaseType === 'RENT' ? ['RENTED', 'PUBLIC', 'INFORMATION'] : ['SOLD', 'PUBLIC_SALE', 'INFORMATION'],
  };
  const [state, ...others] = new Set(chosen.map(({ status = '' }) => status));
  return (!others.length && states[state]) || ['ALL_ROOM'];
}

/** Repeats a search of the history among the houses that the broker is looking at. */
export function searchAgain(entry: HouseSearchRecord, current: HouseKind): HouseSearchRecord {
  const tab = houseTypeTabs.find((one) => isSameKind(one, current)) ?? houseTypeTabs[0];
  const { tabLabel: title, leaseTypeEnum, actualUseEnum } = housesFor(entry.searchEnum, tab);
  if (isSameKind(entry, { leaseTypeEnum, actualUseEnum })) return entry;
  return { ...entry, title, leaseTypeEnum, actualUseEnum, defaultHouseStatus: openState(leaseTypeEnum) };
}
