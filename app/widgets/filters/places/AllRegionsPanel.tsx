import type { FilterOption } from '../../../domain/filters/FilterOption';
import { AreaRequests, fixedOptions, placeOptions } from './AreaRequests';
import { type CascadeLevel, CascadePanel, type PlacePanelProps } from './CascadePanel';

/** The choice that narrows nothing. */
export const ALL_REGIONS: FilterOption = { value: 'quyu', label: '' };

const levels = (count?: string) => (): CascadeLevel[] => [
  { options: () => fixedOptions([{ ...ALL_REGIONS, label: '区域' }]) },
  { options: () => AreaRequests.getAllDaquData(true) },
  {
    options: ([, region]) =>
      placeOptions(
        '/security/room/room/selectRegionRoomAmountByRegionId',
        {
          regionId: region.value,
          actualUseEnum: 'BUILDING',
          roomKivPageTypeEnum: 'ROOM_TYPE',
          operation: true,
        },
        { count, unlimited: !count },
      ),
  },
];

type Props = PlacePanelProps & {
  /** The field that says how many houses a business area has, where that counts. */
  count?: string;
};

/** The regions of all cities in one column, and the business areas of one of them. A tap there is the confirmation. */
export const AllRegionsPanel = ({ count, ...props }: Props) => (
  <CascadePanel levels={levels(count)} clean={ALL_REGIONS} {...props} />
);
