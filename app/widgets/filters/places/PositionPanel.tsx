import type { FilterOption } from '../../../domain/filters/FilterOption';
import { AreaRequests, fixedOptions } from './AreaRequests';
import type { PlaceQuery } from './CascadeColumn';
import { type CascadeLevel, CascadePanel, type PlacePanelProps } from './CascadePanel';

/** The choice that narrows nothing. */
export const ANYWHERE: FilterOption = { value: 'quyu', label: '' };

const REGIONS: FilterOption = { value: 'quyu', label: '区域' };
const METRO: FilterOption = { value: 'line', label: '地铁' };

type Rules = {
  /** Several regions or lines may be chosen together. */
  several?: boolean;
  /** "不限" stands for the whole region or line; without it, all that lies inside. */
  unlimited?: boolean;
  /** Whose metro lines are offered. */
  cityCode?: string;
  hasMetro?: boolean;
  /** Regions alone don't need a column that says so. */
  hasKinds?: boolean;
} & (
  | { areas?: undefined; regions?: undefined; atOnce?: undefined }
  | {
      /**
       * Asks for the business areas of a region as the list counts them, say by `placeOptions`. A tap takes one of them
       * and closes the panel; one on the chosen kind changes nothing.
       */
      areas: (regionId: string) => PlaceQuery;
      /** In place of the regions of all cities; led by "不限". */
      regions?: PlaceQuery;
      /** A tapped region narrows the list already, and the panel stays open: the list tells no count meanwhile. */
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
