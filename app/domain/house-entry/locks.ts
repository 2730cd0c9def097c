import type { RoomRecord } from '../houses/roomRecord.ts';
import { isClosed, isInAudit } from '../houses/roomStates.ts';
import type { HouseForm } from './houseForm.ts';

/** How far a stored house has come, as far as its form cares. */
type HouseStage = {
  /** It waits for an audit, or has left the market. */
  houseStatus1: boolean;
  /** It has passed the audits. */
  houseStatus2: boolean;
  /** It has left the market. */
  isInvalid: boolean;
  /** False while the office looks at a survey of it. */
  appointStatusDisabled: boolean;
};

const passed = ['TO_MAINTAIN', 'DELAY_MAINTAIN', 'PUT_AWAY'];

export function stageOf(
  house: Pick<RoomRecord, 'roomProcessStatusEnum' | 'roomSurveyStatusEnum'>,
): HouseStage {
  return {
    houseStatus1: isInAudit(house) || isClosed(house),
    houseStatus2: passed.includes(house.roomProcessStatusEnum!),
    isInvalid: isClosed(house),
    appointStatusDisabled: house.roomSurveyStatusEnum !== 'TO_AUDIT',
  };
}

export const newStage: HouseStage = {
  houseStatus1: false,
  houseStatus2: false,
  isInvalid: false,
  appointStatusDisabled: true,
};

export type EntryCase = HouseStage & {
  pageType: 'add' | 'edit';
  /** The broker has brought the house in. */
  isExpander?: boolean;
};

/** What a broker can't change. */
export function locksOf({ pageType, isExpander, ...stage }: EntryCase) {
  const isEdit = pageType === 'edit';
  return {
    /** Left to whoever has brought the house in. A house that comes back has nobody. */
    expander: isEdit && !isExpander && !stage.isInvalid,
    /** Fixed once the office has seen the house. */
    status: stage.houseStatus1 || stage.houseStatus2,
    survey: !stage.appointStatusDisabled,
    /** Whose shared office it is can change only as the house is put on the market. */
    outlet: ({ invalidRoomEdit }: HouseForm) => isEdit && !invalidRoomEdit,
    owner: ({ invalidRoomEdit }: HouseForm) => stage.houseStatus2 || (stage.houseStatus1 && !invalidRoomEdit),
  };
}
