import type { FilterOption } from '../../../domain/filters/FilterOption';
import { AreaRequests, fixedOptions } from './AreaRequests';
import { type CascadeLevel, CascadePanel, type PlacePanelProps } from './CascadePanel';

const KINDS: FilterOption[] = [
  { value: 'quyu', label: '区域' },
  { value: 'line', label: '地铁' },
];

const kinds = () => fixedOptions(KINDS);

type Rules = {
  /** Several regions or lines may be chosen together. */
  several?: boolean;
  /** "不限" stands for the whole region or line; without it, all that lies inside. */
  unlimited?: boolean;
  /** Whose metro lines are offered. */
  cityCode?: string;
};

const levels =
  ({ several, unlimited, cityCode = 'SHENZHEN' }: Rules) =>
  (kind: FilterOption): CascadeLevel[] =>
    kind.value === 'line'
      ? [
          { options: kinds },
          { options: () => AreaRequests.getDiTiX(cityCode), several },
          { options: ([, line]) => AreaRequests.getDiTiZ(line.value, cityCode, unlimited), several: true },
        ]
      : [
          { options: kinds },
          { options: () => AreaRequests.getAllDaquData(), several },
          { options: ([, region]) => AreaRequests.getSquanData(region.value, unlimited), several: true },
        ];

/** Regions with their business areas, or metro lines with their stations. */
export const PositionPanel = ({ value, onChange, ...rules }: PlacePanelProps & Rules) => (
  <CascadePanel
    levels={levels(rules)}
    clean={{ value: 'quyu', label: '' }}
    value={value}
    onChange={onChange}
  />
);
