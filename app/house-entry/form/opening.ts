import { leases } from '../../business/houses/leases';
import { APIS } from '../../core/http/apis';
import { get } from '../../core/http/request';
import { loadPerson } from '../../core/session/person';
import { sameMeaning } from '../../core/tool/sameMeaning';
import { stationsIn } from '../../domain/house-entry/arithmetic';
import type { EntrustSource } from '../../domain/house-entry/entrustSource';
import type { HouseForm } from '../../domain/house-entry/houseForm';
import { type EntryCase, newStage, stageOf } from '../../domain/house-entry/locks';
import { expanderOf, newHouse } from '../../domain/house-entry/newHouse';
import { houseFrom, withoutKey } from '../../domain/house-entry/storedHouse';
import { typed } from '../../domain/house-entry/typed';
import type { HouseLease } from '../../domain/houses/houses';
import type { RoomRecord } from '../../domain/houses/roomRecord';
import { isClosed, MASK } from '../../domain/houses/roomStates';
import { localPhone } from '../../domain/persons/phoneNumbers';
import type { HouseEntryParams } from '../params';

export type Opening = {
  start: HouseForm;
  entry: EntryCase;
  /** The key of a house that was off the market when the form was opened. The form leaves it out. */
  formerKey?: string;
};

const load = (roomId: string, lease: HouseLease, signal?: AbortSignal) =>
  get(leases[lease].record, { roomId, edit: true, imgSize: '750x556' }, signal);

/** The remark may be masked, so the key is also known by who keeps it. */
const keyIn = ({ keyTypeEnum, keyRemark, dutyMaintainerVOS }: RoomRecord) =>
  JSON.stringify([keyTypeEnum, keyRemark, dutyMaintainerVOS]);

function stored(house: RoomRecord, formerKey = isClosed(house) ? keyIn(house) : ''): Opening {
  const hasFormerKey = isClosed(house) && keyIn(house) === formerKey;
  return {
    start: { ...houseFrom(house), ...(hasFormerKey && withoutKey) },
    entry: { pageType: 'edit', ...stageOf(house) },
    formerKey,
  };
}

/**
 * The broker has typed the number himself or seen it already, so it is filled in where it comes masked. Floors that he
 * has chosen tell more than those of a stored house.
 */
const withPlace = (start: HouseForm, { roomNumber, floors }: HouseForm): HouseForm => ({
  ...start,
  ...(start.roomNumber === MASK && { roomNumber }),
  ...(sameMeaning(idsOf(start), idsOf({ floors })) && { floors }),
});
const idsOf = ({ floors }: Pick<HouseForm, 'floors'>) => floors.map(({ id }) => id);

/** Loads the stored house at the address that the broker has typed. */
export async function loadFound(roomId: string, form: HouseForm, signal?: AbortSignal): Promise<Opening> {
  const { start, ...more } = stored(await load(roomId, form.leaseTypeEnum, signal));
  return { ...more, start: withPlace(start, form) };
}

/**
 * Loads the house of an open form again. A key that a colleague has entered meanwhile stays. Who has counted the seats of
 * a new house is known only here.
 */
export async function loadNewest(known: HouseForm, { formerKey }: Opening, signal: AbortSignal) {
  const house = await load(known.roomId, known.leaseTypeEnum, signal);
  const { isCountStation } = known;
  return { ...withPlace(stored(house, formerKey).start, known), isCountStation };
}

export async function loadOpening(params: HouseEntryParams): Promise<Opening> {
  const { pageType, leaseType, roomId = '', isExpander, putRoom, roomItem } = params;
  if (pageType === 'edit') {
    const { entry, ...more } = stored(await load(roomId, leaseType));
    return { ...more, entry: { ...entry, isExpander } };
  }

  const blank = newHouse(leaseType);
  const told = putRoom && roomItem && claimed(await get(APIS.getPutRoomCheckDetail, { id: roomItem.roomId }));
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
