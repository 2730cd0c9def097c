export type CityItem = { id: string; name: string; /** As in "SHENZHEN". */ code: string };
export type RegionItem = { id: string; name: string };
export type BusinessAreaItem = {
  id: string;
  name: string;
  /** How many houses it has. */
  more?: number | string;
  /** How many shared-office outlets it has. */
  webSiteAmount?: number;
};
export type MetroLineItem = { metroLineId: string; name: string };
export type MetroStationItem = { metroStationId: string; name: string };

/** A place in a filter, with the chosen places inside it. */
export type FilterOption = {
  /** The place's id, a city's code, or empty for "不限". */
  value: string;
  label: string;
  code?: string;
  id?: string;
  count?: number;
  children?: FilterOption[];
  /** Stands for the whole region. */
  all?: boolean;
  /** Its row shows no tick. */
  onIcon?: boolean;
  active?: boolean;
};
