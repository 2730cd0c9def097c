/*
 * Builds the fee row for both sales and rentals; the caller decides when it is required, and
 * priceRows passes isRent.
 */
import type { HouseForm } from '../../domain/house-entry/houseForm';
import type { Depending, FormRow } from '../../widgets/forms/FormRow';
import { RowTick } from '../../widgets/forms/inputs/RowTick';

/** The management fee, and whether it includes air conditioning. */
export const feeRow = (required: Depending<HouseForm, boolean>): FormRow<HouseForm> => ({
  label: '物业费',
  kind: 'number',
  field: 'propertyFee',
  also: ['includeAirConditioningFee'],
  maxLength: 9,
  unit: '元/平米*月',
  required,
  // Each press flips the flag, and an unset one becomes true.
  end: ({ includeAirConditioningFee }, { change }) => (
    <RowTick
      text="含空调费"
      isTicked={includeAirConditioningFee}
      onPress={() => change({ includeAirConditioningFee: !includeAirConditioningFee })}
    />
  ),
});
