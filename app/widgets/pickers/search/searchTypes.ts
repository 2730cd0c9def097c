import { firstName } from '../../../domain/houses/names';
import type { FieldsOfAny, PathTo } from '../../../domain/replies/replies';

/** One chosen entry of a keyword search. */
export type SearchChoice = {
  id: string;
  name: string;
  type?: string;
  /** Only of a rental company. */
  commission?: string;
};

/** A row that a search finds. The type of the search decides which fields it has. */
export type Found = Partial<
  Record<
    | 'id'
    | 'name'
    | 'gardenId'
    | 'gardenName'
    | 'businessAreaName'
    | 'websiteId'
    | 'websiteName'
    | 'rentalCompanyId'
    | 'rentalCompanyName'
    | 'commission',
    string | null
  >
>;

export type SearchPath = PathTo<readonly Found[] | null>;

type SearchType = {
  id: keyof Found;
  name: (row: Found) => string | null | undefined;
  /** What the row shows, if not the name. */
  label?: (row: Found) => string;
  placeholder?: string;
  /** Shown above the results. */
  title?: string;
  /** The field that sends the typed text, if not `keyword`. */
  field?: keyof FieldsOfAny<SearchPath>;
};

const inBrackets = (note?: string | null) => (note ? `(${note})` : '');

const garden: SearchType = {
  id: 'gardenId',
  name: (row) => firstName(row.gardenName),
  label: ({ gardenName, businessAreaName }) =>
    firstName(gardenName) + inBrackets(firstName(businessAreaName)),
};
const outlet: SearchType = { id: 'websiteId', name: (row) => row.websiteName };
const named: SearchType = { id: 'id', name: (row) => row.name, label: (row) => firstName(row.name) };

const searchTypes: Record<string, SearchType> = {
  intentionGarden: { ...garden, label: undefined, title: '请选择楼盘' },
  intentionWebsite: { ...outlet, title: '请选择网点', field: 'name' },
  garden: { ...garden, placeholder: '搜索楼盘名称' },
  shareGarden: garden,
  /** With all of its names */
  gardenInFull: { id: 'gardenId', name: (row) => row.gardenName },
  website: { ...outlet, label: (row) => (row.websiteName ?? '') + inBrackets(row.gardenName) },
  rentalCompany: {
    id: 'rentalCompanyId',
    name: (row) => row.rentalCompanyName,
    placeholder: '搜索包租公司名称',
  },
};

/** All other types, such as developers, have just an id and a name. */
export const searchTypeOf = (type: string) => searchTypes[type] ?? named;

export function choiceOf(type: string, row: Found): SearchChoice {
  const { id, name } = searchTypeOf(type);
  const choice = { id: row[id] ?? '', name: name(row) ?? '', type };
  return type === 'rentalCompany' ? { ...choice, commission: row.commission ?? undefined } : choice;
}

export function labelOf(type: string, row: Found) {
  const { label, name } = searchTypeOf(type);
  return (label ?? name)(row) ?? '';
}
