import { airConditioningFee } from '../../../../domain/houses/buildings/airConditioning';
import type { GardenBusinessInfo } from '../../../../domain/houses/buildings/gardenRecords';

/** Facts that come from the building. They are empty until it has been loaded. */
export const buildingFacts = (business: GardenBusinessInfo | null | undefined) => ({
  空调费: { text: business && airConditioningFee(business, 'house') },
  网络: { text: business?.networkOperatorDtoEnumsDesc },
  车位数: { text: business?.parkAmounts },
  停车费: { text: business?.parkFeeDesc },
});
