/*
 * Connects a search box and a list of customers through one `useCustomerSearch`. The box changes
 * the text, and the list shows the rows found for it. The hook gets fields made from the viewing
 * plan, which also lets it list customers before anything is typed. A choice in the list goes
 * straight to `onRelate`.
 */
import { StyleSheet, View } from 'react-native';

import { space } from '../../../core/theme/theme';
import type { IntentionType, RequirementType } from '../../../domain/customers/customers';
import { SearchBox } from '../../../widgets/search/SearchBox';
import type { RelatedCustomer } from '../rows/CustomerListRow';
import { FoundCustomers } from './FoundCustomers';
import { useCustomerSearch } from './useCustomerSearch';

type Props = {
  /** The kind of rooms in the viewing plan. */
  intentionType?: IntentionType | null;
  /**
   * Ignored for an `intentionType` of `SHARE`, which is searched as `OTHER`.
   */
  requirementTypeEnum?: RequirementType | null;
  onRelate: (customer: RelatedCustomer) => void;
};

/** Lets the broker search for the customer of a viewing plan and choose him. Fills its parent. */
export function RelateCustomer({ intentionType, requirementTypeEnum, onRelate }: Props) {
  // Everything but `SALE` is searched as `LEASE`, also `SHARE` and a missing type. For example,
  // `SHARE` with any requirement gives `LEASE` and `OTHER`.
  const search = useCustomerSearch({
    isRoomPlan: true,
    businessSegmentsEnum: intentionType === 'SALE' ? 'TRANSACTION' : 'LEASE',
    requirementTypeEnum: intentionType === 'SHARE' ? 'OTHER' : requirementTypeEnum,
  });
  return (
    <View style={styles.sheet}>
      <View style={styles.box}>
        <SearchBox autoFocus={false} {...search.box} />
      </View>
      <FoundCustomers search={search} onRelate={onRelate} />
    </View>
  );
}

/**
 * The list inside grows with `flex: 1`, so the sheet needs a height of its own to share out.
 */
const styles = StyleSheet.create({
  sheet: { flex: 1 },
  box: { paddingVertical: space.small, paddingHorizontal: space.medium },
});
