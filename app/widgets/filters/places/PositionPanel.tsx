import type { FilterOption } from '../../../domain/filters/FilterOption';
import { AreaRequests, fixedOptions } from './AreaRequests';
import type { PlaceQuery } from './CascadeColumn';
import { type CascadeLevel, CascadePanel, type PlacePanelProps } from './CascadePanel';

/** The choice that filters nothing. */
export const ANYWHERE: FilterOption = { value: 'quyu', label: '' };

const REGIONS: FilterOption = { value: 'quyu', label: '区域' };
const METRO: FilterOption = { value: 'line', label: '地铁' };

type Rules = {
  /** Several regions or lines can be chosen together. */
  several?: boolean;
  /** Offers "不限" for a whole region or line. Otherwise all that lies inside is ticked. */
  unlimited?: boolean;
  /** The city of the metro lines. */
  cityCode?: string;
  hasMetro?: boolean;
  /** False hides the first column, for regions without metro lines. */
  hasKinds?: boolean;
} & (
  | { areas?: undefined; regions?: undefined; atOnce?: undefined }
  | {
      /**
       * The query for the business areas of a region with their numbers of houses, say
       * from `placeOptions`. Then only one area can be chosen: a tap on it closes the
       * panel, and a second tap on "区域" or "地铁" does nothing.
       */
      areas: (regionId: string) => PlaceQuery;
      /** The regions to offer, with "不限" first. By default those of all cities. */
      regions?: PlaceQuery;
      /** A tap on a region already filters the list, and the panel stays open. */
      atOnce?: boolean;
    }
);

function levelsFor(rules: Rules): (kind: FilterOption) => CascadeLevel[] {
  const { several, areas, regions, atOnce, unlimited = !!areas, cityCode = 'SHENZHEN' } = rules;
  const kinds: CascadeLevel = {
    options: () => fixedOptions(rules.hasMetro === false ? [REGIONS] : [REGIONS, METRO]),
    atOnce,
    staysChosen: !!areas && !atOnce,
    isHidden: rules.hasKinds === false,
  };
  const byLine: CascadeLevel[] = [
    kinds,
    { options: () => AreaRequests.getDiTiX(cityCode), several },
    { options: ([, line]) => AreaRequests.getDiTiZ(line.value, cityCode, unlimited), several: true },
  ];
  const byRegion: CascadeLevel[] = areas
    ? [
        kinds,
        { options: () => regions ?? AreaRequests.getAllDaquData(true), atOnce },
        { options: ([, region]) => areas(region.value) },
      ]
    : [
        kinds,
        { options: () => AreaRequests.getAllDaquData(), several },
        { options: ([, region]) => AreaRequests.getSquanData(region.value, unlimited), several: true },
      ];
  return (kind) => (kind.value === METRO.value ? byLine : byRegion);
}

/** Regions with their business areas, or metro lines with their stations. */
export const PositionPanel = ({ value, onChange, ...rules }: PlacePanelProps & Rules) => (
  <CascadePanel levels={levelsFor(rules)} clean={ANYWHERE} value={value} onChange={onChange} />
);
