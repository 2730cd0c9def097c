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

/** One search for houses, as the list of results takes it and the history keeps it. */
export type HouseSearchRecord = HouseKind & {
  /** What the broker reads: the typed text, or the names of what was found for it. */
  keyword: string;
  searchEnum: SearchKind['value'];
  /** The typed text. */
  historyKeyword: string;
  title: string;
  defaultHouseStatus?: RoomStatusFilter[];

  // The kind of search decides which of these there is.
  gardenIds?: string[];
  websiteIds?: string[];
  companyName?: string;
  roomNo?: string;
  expandName?: string;
};

/** A building or an outlet of which part of the name was typed. */
export type Suggestion = {
  id: string;
  label: string;
  otherName: string;
  /** Buildings come once for each state that houses in them are in. */
  status?: string;
  count?: number;
};

/** Shared offices go by the name that stands for the business area elsewhere. */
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

/** Outlets have shared offices only, whatever houses the broker comes from. */
export const housesFor = (searchEnum: SearchKind['value'], tab: HouseTypeTab) =>
  searchEnum === 'WEBSITE_NAME' ? sharedOffices : tab;

/** A search by what was typed, or by what was chosen of the suggestions for it. */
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

/** The states that the list of results starts with: those in which the chosen buildings were suggested. */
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

/** An old search again, now among the houses that the broker looks at. */
export function searchAgain(entry: HouseSearchRecord, current: HouseKind): HouseSearchRecord {
  const tab = houseTypeTabs.find((one) => isSameKind(one, current)) ?? houseTypeTabs[0];
  const { tabLabel: title, leaseTypeEnum, actualUseEnum } = housesFor(entry.searchEnum, tab);
  if (isSameKind(entry, { leaseTypeEnum, actualUseEnum })) return entry;
  return { ...entry, title, leaseTypeEnum, actualUseEnum, defaultHouseStatus: openState(leaseTypeEnum) };
}
