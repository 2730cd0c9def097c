/*
 * Loads two things that don't depend on the house: the features to choose from, and whether the
 * broker may add a rental company. Until the answers arrive, there are no features and the right
 * is denied.
 */
import { useQuery } from '@tanstack/react-query';

import { APIS } from '../../core/http/apis';
import { Refused } from '../../core/http/failures';
import { get } from '../../core/http/request';
import { toastFailure } from '../../core/toast';
import { useChoices } from '../../widgets/pickers/useChoices';

/**
 * One shared array, because a fresh [] would be a new value at every render.
 */
const none: readonly never[] = [];

/** What the server offers for every house. */
export function useOffers() {
  const { items: features = none } = useChoices({ url: APIS.getShopFeaturesTypeEnum });
  const { data: mayAddCompany = false } = useQuery({
    queryKey: ['may add company'],
    async queryFn() {
      try {
        return !!(await get(APIS.canSaveRentalCompanyForRoom));
      } catch (error) {
        if (error instanceof Refused) toastFailure(error);
        // A failure becomes the answer false, so the query counts as successful and isn't retried.
        return false;
      }
    },
  });
  return { features, mayAddCompany };
}
