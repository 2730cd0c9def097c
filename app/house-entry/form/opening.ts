import { leases } from '../../business/houses/leases';
import { APIS } from '../../core/http/apis';
import { get } from '../../core/http/request';
import { loadPerson } from '../../core/session/person';
import { stationsIn } from '../../domain/house-entry/arithmetic';
import type { EntrustSource } from '../../domain/house-entry/entrustSource';
import type { HouseForm } from '../../domain/house-entry/houseForm';
import { type EntryCase, newStage, stageOf } from '../../domain/house-entry/locks';
import { expanderOf, newHouse } from '../../domain/house-entry/newHouse';
import { houseFrom } from '../../domain/house-entry/storedHouse';
import { typed } from '../../domain/house-entry/typed';
import type { HouseLease } from '../../domain/houses/houses';
import { MASK } from '../../domain/houses/roomStates';
import { localPhone } from '../../domain/persons/phoneNumbers';
import { loadDraft } from '../../widgets/forms/drafts/useDraft';
import { draftOf, type HouseEntryParams } from '../params';

export type Opening = { start: HouseForm; entry: EntryCase };

async function loadStored(roomId: string, lease: HouseLease, signal?: AbortSignal) {
  const house = await get(leases[lease].record, { roomId, edit: true, imgSize: '750x556' }, signal);
  return { start: houseFrom(house), entry: { pageType: 'edit', ...stageOf(house) } as const };
}

/**
 * Loads the stored house at the address that the broker has typed. Its number may be masked; he has typed it
 * himself, so it is filled in.
 */
export async function loadFound(
  roomId: string,
  { leaseTypeEnum, roomNumber }: HouseForm,
  signal?: AbortSignal,
): Promise<Opening> {
  const { start, entry } = await loadStored(roomId, leaseTypeEnum, signal);
  return { entry, start: start.roomNumber === MASK ? { ...start, roomNumber } : start };
}

export async function loadOpening(params: HouseEntryParams): Promise<Opening> {
  const { pageType, leaseType, roomId = '', isExpander, putRoom, roomItem } = params;
  if (pageType === 'edit') {
    const { start, entry } = await loadStored(roomId, leaseType);
    return { start, entry: { ...entry, isExpander } };
  }

  const blank = newHouse(leaseType);
  const told =
    putRoom && roomItem
      ? claimed(await get(APIS.getPutRoomCheckDetail, { id: roomItem.roomId }))
      : await loadDraft<HouseForm>(draftOf(params));
  const expander = expanderOf(await loadPerson());
  return { start: { ...blank, ...told, ...expander }, entry: { pageType, ...newStage } };
}

/** What the owner has already told the platform. The broker chooses the address himself. */
function claimed(source: EntrustSource | null): Partial<HouseForm> {
  const { roomNo, coveredArea, totalPrice, price, propertyFee, commission, ...more } = source ?? {};
  const { contacts, phone, identity, identityDesc, major, includeAirConditioningFee } = more;
  return {
    roomNo,
    roomSourceEnum: 'VMRA_ENTRUST',
    roomSourceEnumDesc: 'Velmora委托',
    coveredArea: typed(coveredArea),
    ...stationsIn(typed(coveredArea), null),
    price: typed(totalPrice),
    unitPrice: typed(price),
    propertyFee,
    includeAirConditioningFee: !!includeAirConditioningFee,
    commissionContent: commission,
    roomContactSaveForms:
      contacts || phone
        ? [
            {
              name: contacts ?? '',
              phone: localPhone(phone),
              roomContactRelationEnum: identity ?? '',
              roomContactRelationEnumDesc: identityDesc ?? '',
              major: !!major,
            },
          ]
        : [],
  };
}
