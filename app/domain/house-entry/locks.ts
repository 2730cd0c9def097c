import type { RoomRecord } from '../houses/roomRecord.ts';
import { isClosed, isInAudit } from '../houses/roomStates.ts';
import type { HouseForm } from './houseForm.ts';

/** What the form has to know about the progress of a stored house. */
type HouseStage = {
  /** Waits for an audit, or is off the market. */
  houseStatus1: boolean;
  /** Has passed the audits. */
  houseStatus2: boolean;
  /** Is off the market. */
  isInvalid: boolean;
  /** False while a survey of the house waits for the office. */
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
  /** Whether the broker himself brought the house in. */
  isExpander?: boolean;
};

/** The parts of the form that the broker can't change. */
export function locksOf({ pageType, isExpander, ...stage }: EntryCase) {
  const isEdit = pageType === 'edit';
  return {
    /** Only the house's own broker may change these. A house that is off the market has none. */
    expander: isEdit && !isExpander && !stage.isInvalid,
    /** Can't be changed once the office has looked at the house. */
    status: stage.houseStatus1 || stage.houseStatus2,
    survey: !stage.appointStatusDisabled,
    /** Can be changed only while the house is being put on the market. */
    outlet: ({ invalidRoomEdit }: HouseForm) => isEdit && !invalidRoomEdit,
    owner: ({ invalidRoomEdit }: HouseForm) => stage.houseStatus2 || (stage.houseStatus1 && !invalidRoomEdit),
  };
}
