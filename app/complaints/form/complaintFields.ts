import { type ComplaintType, isCommission } from '../../domain/complaints/complaints';
import type { PersonSimpleModel } from '../../domain/complaints/filing';
import type { RoomListRecord } from '../../domain/houses/houseRecords';
import type { RoomFollowRecord } from '../../domain/houses/roomFollows';
import type { RoomPicture, RoomVideo } from '../../domain/houses/roomRecord';
import type { PackageLeadRow } from '../../domain/leads/packageLeads';
import type { RoomNoteRecord } from '../../domain/notes/roomNotes';
import type { Nullable } from '../../domain/nullable';
import type { Proof } from '../../widgets/forms/reasons/evidence';
import { pick } from '../../widgets/forms/record/edits';
import type { ComplaintRoutes } from '../routes';

/** The house, from a list or from its detail. */
export type AccusedHouse = Pick<RoomListRecord, 'roomId' | 'roomNo' | 'actualUseEnum' | 'leaseTypeEnum'> &
  Nullable<Pick<RoomListRecord, 'primaryAgent' | 'gardenId' | 'gardenName' | 'buildingName' | 'roomNumber'>>;

const houseFields = [
  'roomId',
  'roomNo',
  'actualUseEnum',
  'leaseTypeEnum',
  'primaryAgent',
  'gardenId',
  'gardenName',
  'buildingName',
  'roomNumber',
] as const;

/** A whole record may hold the code of its door, which the form has no use for. */
export const accusedHouse = (house: AccusedHouse) => pick(house, houseFields) as AccusedHouse;

export type ComplaintFields = Proof & {
  type: ComplaintType | '';
  /** The type follows from the house and wasn't chosen by the broker. */
  isTypeGiven: boolean;
  reason: string;
  house: AccusedHouse | null;
  surveyPhotos: readonly RoomPicture[];
  surveyVideos: readonly RoomVideo[];
  follow: RoomFollowRecord | null;
  note: RoomNoteRecord | null;
  lead: PackageLeadRow | null;
  /** The accused, if the broker has picked him. Usually he follows from the other fields. */
  picked: PersonSimpleModel | null;
  remark: string;
};

const nothingOfHouse = { surveyPhotos: [], surveyVideos: [], follow: null, note: null };

const nothing: ComplaintFields = {
  type: '',
  isTypeGiven: false,
  reason: '',
  house: null,
  ...nothingOfHouse,
  lead: null,
  picked: null,
  remark: '',
  images: [],
  videos: [],
};

/** Types that accuse somebody with a role in the house. */
const byHouse: ComplaintFields['type'][] = ['ROOM', 'APPOINT', 'ENTRUST', 'KEYREMARK'];

const turnedTo = (type: ComplaintFields['type'], isTypeGiven = false) => ({
  ...nothingOfHouse,
  type,
  isTypeGiven,
  reason: '',
  picked: null,
});

/** Whether the change decides who is accused. A person who was picked before then has to go. */
const decidesAccused = (part: Partial<ComplaintFields>, before: ComplaintFields) =>
  !!(part.follow?.createOperatorId || part.note?.operatorId || part.surveyPhotos) ||
  (part.reason !== undefined && isCommission(part.reason) !== isCommission(before.reason));

/** Empties what no longer fits after a change. */
export function follow(
  form: ComplaintFields,
  part: Partial<ComplaintFields>,
  before: ComplaintFields,
): ComplaintFields {
  if (part.type) return { ...form, ...turnedTo(part.type) };
  if (decidesAccused(part, before)) form = { ...form, picked: null };
  if (part.reason) return { ...form, follow: null };
  if (!part.house) return form;
  const next = { ...form, ...nothingOfHouse, picked: byHouse.includes(form.type) ? null : form.picked };
  // For a house with a `primaryAgent` the type starts as a complaint about its survey, unless the broker has
  // chosen one.
  const isGiven = !!part.house.primaryAgent;
  const isOwnChoice = form.type && !form.isTypeGiven;
  if (isOwnChoice || isGiven === form.isTypeGiven) return next;
  return { ...next, ...turnedTo(isGiven ? 'APPOINT' : '', isGiven) };
}

/** Fills in what the opener of the form knows. */
export function startOf({
  roomKivDetail = undefined,
  noteItem,
  createOperatorId,
  entrance,
}: NonNullable<ComplaintRoutes['ComplainForm']> = {}): ComplaintFields {
  if (entrance === 'STALKER') return { ...nothing, type: 'ABNORMAL_NUMBER' };
  if (!roomKivDetail) return nothing;
  const house = accusedHouse(roomKivDetail);
  const start = follow({ ...nothing, house }, { house }, nothing);
  if (entrance !== 'NOTE' || !noteItem || start.type) return start;
  const operatorId = createOperatorId ?? noteItem.operatorId;
  return { ...start, type: 'NOTE', note: { ...noteItem, operatorId } };
}
