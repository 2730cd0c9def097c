import type { HousePageType } from '../../../business/houses/filters/houseFilter';
import { navigate } from '../../../core/navigation/navigation';
import type { HouseKind } from '../../../domain/houses/houseTypeTabs';

const screens = { house: 'NewHouse', myHouse: 'MyHouse', invalidHouse: 'InvalidHouse' } as const;

/** Brings the lists of that page type forward, on the tab of these houses. Whatever lies over them closes. */
export const openHouseTab = (pageType: HousePageType, { leaseTypeEnum, actualUseEnum }: HouseKind) =>
  navigate(screens[pageType], { leaseTypeEnum, actualUseEnum });
