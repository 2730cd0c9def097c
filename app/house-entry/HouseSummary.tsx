/*
 * Heads a form with the name of a house, its place and a note.
 */
import { floorNames, houseName } from '../domain/houses/names';
import type { RoomRecord } from '../domain/houses/roomRecord';
import { FormSummary } from '../widgets/forms/page/FormSummary';

type Props = {
  house: Partial<RoomRecord>;
  /** Names the people who are responsible for the house. */
  note: string;
};

const APART = '\u2003';

export function HouseSummary({ house, note }: Props) {
  const { buildingName, floors, roomNumber } = house;
  // Missing floors show as "--", while a missing building or room leaves its slot empty between
  // the gaps.
  const place = [buildingName ?? '', floorNames(floors) || '--', roomNumber ?? ''].join(APART);
  return <FormSummary title={houseName(house)} lines={[place, note]} />;
}
