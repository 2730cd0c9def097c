import { useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';

import { loadHomeCity } from '../../business/homeCity';
import { APIS } from '../../core/http/apis';
import { Refused } from '../../core/http/failures';
import { get, post } from '../../core/http/request';
import { toastFailure } from '../../core/toast';
import { actualUseOf } from '../../domain/house-entry/changes';
import type { HouseForm } from '../../domain/house-entry/houseForm';
import { useFollowed } from '../../widgets/forms/drafts/unanswered';
import { useForm } from '../../widgets/forms/useForm';
import { merging } from './merging';
import type { Opening } from './opening';

/** The form of a house. Some choices load further values from the server. */
export function useHouseForm({ start, entry }: Opening) {
  const house = useForm(start, merging);
  const { form, isChanged, kept, change, fill, restore, renew, stored } = house;
  useFollowed(house.followSave);
  const latest = useRef(form);
  useLayoutEffect(() => {
    latest.current = form;
  });

  const isNew = entry.pageType === 'add';
  const begin = useEffectEvent(async () => {
    const city = await loadHomeCity();
    if (city)
      fill((now) => (now.cityId ? {} : { cityId: city.id, cityCode: city.code, cityName: city.name }));
  });
  useEffect(() => {
    if (isNew) void begin();
  }, [isNew]);

  /** A company's terms depend on the tower, and it may not work there at all. */
  async function askForTerms({ buildingId, rentalCompanyId }: Partial<HouseForm>) {
    if (!buildingId || !rentalCompanyId) return;
    const isSame = () =>
      latest.current.buildingId === buildingId && latest.current.rentalCompanyId === rentalCompanyId;
    try {
      const terms = await get(APIS.getRentalCompanyGarden, { buildingId, rentalCompanyId });
      if (terms?.commissionContent && isSame()) change({ commissionContent: terms.commissionContent });
    } catch (error) {
      if (!(error instanceof Refused) || !isSame()) return;
      toastFailure(error);
      change({ rentalCompanyId: '', rentalCompanyName: '' });
    }
  }

  /** The use may have changed while the house was off the market. */
  async function askForUse({ floors, buildingId }: HouseForm) {
    const use = await post(APIS.getRoomActualUse, { floors, buildingId }).catch(() => null);
    if (use) change({ actualUseEnum: actualUseOf(use) });
  }

  return {
    form,
    latest,
    isChanged,
    kept,
    restore,
    renew,
    stored,
    change(part: Partial<HouseForm>) {
      change(part);
      if (isNew && ('buildingId' in part || 'rentalCompanyId' in part))
        void askForTerms({ ...form, ...part });
      if (entry.isInvalid && part.roomStatusEnum === form.leaseTypeEnum) void askForUse(form);
    },
  };
}
