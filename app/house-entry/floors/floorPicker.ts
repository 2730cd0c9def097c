import type { FloorChoice } from '../../domain/house-entry/houseForm';
import type { ActualUse, RoomPropertyRightType } from '../../domain/houses/houses';
import type { ChoicePath } from '../../domain/replies/replies';

/** Only floors have a number and a use. */
export type ListedEntry = { id: string | number; name: string; floorNum?: number; actualUse?: string | null };
export type PickedEntry = FloorChoice;

export type FloorPickerParams = {
  title: string;
  url: ChoicePath;
  params?: Record<string, unknown>;
  /** "floor" for the floors of a tower, anything else for a plain list. Returned with the answer. */
  type: string;
  /** If missing, the first tap answers. */
  multiple?: boolean;
  selected?: readonly (string | number)[];
  /** Use of the house whose floors are chosen. */
  actualUseEnum?: ActualUse | null;
  roomPropertyRightTypeEnum?: RoomPropertyRightType | null;
};

const MOST = 30;

/** Stores and homes can be combined with offices. */
const kindOf = ({ actualUse }: PickedEntry) =>
  actualUse === 'LIVINGBUILDING' || actualUse === 'STOREHOUSE' ? 'BUILDING' : actualUse || '';

export function objectionTo(chosen: readonly PickedEntry[], isFloor: boolean) {
  if (chosen.length > MOST) return `最多选择${MOST}个！`;
  if (isFloor && new Set(chosen.map(kindOf)).size > 1) return '楼层用途不一致，请重新选择楼层';
}

/** Shared offices can only be on office floors. */
export function isOpen(
  { actualUse }: Pick<ListedEntry, 'actualUse'>,
  { type, roomPropertyRightTypeEnum, actualUseEnum }: FloorPickerParams,
) {
  if (type !== 'floor' || roomPropertyRightTypeEnum !== 'SHAEWDOFFICE') return true;
  return (actualUse || actualUseEnum) === 'BUILDING';
}

export const pickedEntry = (
  { id, name, floorNum, actualUse }: ListedEntry,
  isFloor: boolean,
): PickedEntry => ({ id: String(id), name, ...(isFloor && { more: floorNum, actualUse }) });
