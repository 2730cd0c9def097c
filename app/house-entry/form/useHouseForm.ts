import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { loadHomeCity } from '../../business/homeCity';
import { APIS } from '../../core/http/apis';
import { Refused } from '../../core/http/failures';
import { get, post } from '../../core/http/request';
import { globalToast, toastFailure } from '../../core/toast';
import { actualUseOf } from '../../domain/house-entry/changes';
import type { HouseForm } from '../../domain/house-entry/houseForm';
import type { EntryCase } from '../../domain/house-entry/locks';
import { useRecordForm } from '../../widgets/forms/useRecordForm';
import { addressText } from '../addressText';
import { draftOf, type HouseEntryParams, recordOf } from '../params';
import { isOffice } from '../steps/uses';
import { type Begun, putBack } from './begunHouse';
import { shape } from './houseShape';
import { loadNewest, type Opening } from './opening';
import { followOwner } from './ownersPrice';
import { seatsIn, typedSeatsIn } from './typedSeats';

type Options = {
  opening: Opening;
  params: HouseEntryParams;
  /** The house that the broker had begun before he went on with the stored one at the same address. */
  begun?: Begun;
  onLeave: (form: HouseForm) => void;
};

/** Only new houses tell who has counted their seats. And only a house that was off the market can be put back. */
const givenIn = ({ pageType, isInvalid }: EntryCase): (keyof HouseForm)[] =>
  pageType === 'add'
    ? []
    : ['isCountStation', ...(isInvalid ? [] : (['invalidRoomEdit', 'operationType'] as const))];

/** One without an address says so, or he would take it for the house that he remembers. */
const offerFor = (typed: Partial<HouseForm>) =>
  `上次有未保存的房源（${typed.gardenName ? addressText(typed) : '尚未选择楼盘'}），是否继续填写？`;

async function termsOf({ buildingId, rentalCompanyId }: Partial<HouseForm>) {
  if (!buildingId || !rentalCompanyId) return;
  return (await get(APIS.getRentalCompanyGarden, { buildingId, rentalCompanyId }))?.commissionContent;
}

/** The form of a house. Some choices load further values from the server. */
export function useHouseForm({ opening, params, begun, onLeave }: Options) {
  const { start, entry } = opening;
  const isNew = entry.pageType === 'add';
  // A new house that has been stored meanwhile still has its draft under the first name.
  const [record] = useState(() => recordOf(params, start.roomId));
  const house = useRecordForm<HouseForm>({
    ...shape,
    follow: followOwner(params),
    record,
    start,
    load: isNew ? undefined : (signal, stored) => loadNewest(stored, opening, signal),
    draft: begun ? undefined : draftOf(params),
    // He would type the next address over the last one's, and leave it the owner of that.
    offer: record ? undefined : offerFor,
    given: givenIn(entry),
    onLeave: () => onLeave(latest()),
  });
  const { change, fill, latest, openedForm } = house;

  const begin = useEffectEvent(async () => {
    const city = await loadHomeCity();
    if (city)
      fill((now) => (now.cityId ? {} : { cityId: city.id, cityCode: city.code, cityName: city.name }));
  });
  useEffect(() => {
    if (isNew) void begin();
  }, [isNew]);

  /** The form before he changed anything, perhaps with a draft. */
  const begunWith = useRef<HouseForm>(undefined);
  const lastTerms = useRef<string>(undefined);
  async function takeTerms(terms: string) {
    const { commissionContent: own } = latest();
    const last = lastTerms.current;
    change({ commissionContent: terms });
    lastTerms.current = terms;
    if (!own || own === terms) return;
    // A draft doesn't tell whose terms stand in it.
    const known = last ?? (await termsOf(begunWith.current ?? {}).catch(() => undefined));
    if (own !== known) globalToast.show('佣金方案已换成包租公司的方案');
  }

  /** A company's terms depend on the tower, and it may not work there at all. */
  async function askForTerms({ buildingId, rentalCompanyId }: Partial<HouseForm>) {
    const isSame = () => latest().buildingId === buildingId && latest().rentalCompanyId === rentalCompanyId;
    try {
      const terms = await termsOf({ buildingId, rentalCompanyId });
      if (terms && isSame()) void takeTerms(terms);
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

  function enter(part: Partial<HouseForm>) {
    const before = latest();
    change(part);
    const { buildingId, rentalCompanyId } = latest();
    if (isNew && (buildingId !== before.buildingId || rentalCompanyId !== before.rentalCompanyId))
      void askForTerms({ buildingId, rentalCompanyId });
    if (entry.isInvalid && part.roomStatusEnum === before.leaseTypeEnum) void askForUse(before);
  }

  const goOnWith = useEffectEvent((from: Begun) => {
    // Otherwise a colleague has just put it back, and its price and contacts are his.
    if (entry.isInvalid) putBack(from, params, { now: openedForm.record.now, change: enter });
  });
  useEffect(() => {
    if (begun) void openedForm.restored?.then(() => goOnWith(begun));
  }, [begun, openedForm]);

  /** The last seats that he has typed. If he puts another area or rate right again, they come back by themselves. */
  const typedSeats = useRef<string>(undefined);
  /** For what the broker does himself. */
  function changeHimself(part: Partial<HouseForm>) {
    const before = latest();
    begunWith.current ??= before;
    typedSeats.current ??= before.isCountStation ? '' : typedSeatsIn(before);
    enter(part);
    const now = latest();
    if ('minStation' in part || 'maxStation' in part) typedSeats.current = typedSeatsIn(now);
    const isReplaced = typedSeats.current === seatsIn(before) && typedSeats.current !== seatsIn(now);
    if (typedSeats.current && isReplaced && isOffice(now)) globalToast.show('容纳工位已重新计算');
  }

  return { ...house, latest, change: changeHimself };
}
