import { type ComplaintType, isCommission } from '../../domain/complaints/complaints';
import type { PersonSimpleModel } from '../../domain/complaints/filing';
import type { RoomListRecord } from '../../domain/houses/houseRecords';
import type { RoomFollowRecord } from '../../domain/houses/roomFollows';
import type { RoomPicture, RoomVideo } from '../../domain/houses/roomRecord';
import type { PackageLeadRow } from '../../domain/leads/packageLeads';
import type { RoomNoteRecord } from '../../domain/notes/roomNotes';
import type { Nullable } from '../../domain/nullable';
import type { Proof } from '../../widgets/forms/reasons/evidence';
import type { ComplaintRoutes } from '../routes';

/** The house, from a list or from its detail. */
export type AccusedHouse = Pick<RoomListRecord, 'roomId' | 'roomNo' | 'actualUseEnum' | 'leaseTypeEnum'> &
  Nullable<Pick<RoomListRecord, 'primaryAgent' | 'gardenId' | 'gardenName' | 'buildingName' | 'roomNumber'>>;

export type ComplaintFields = Proof & {
  type: ComplaintType | '';
  /** The house has set the type, not the broker. */
  isTypeGiven: boolean;
  reason: string;
  house: AccusedHouse | null;
  surveyPhotos: readonly RoomPicture[];
  surveyVideos: readonly RoomVideo[];
  follow: RoomFollowRecord | null;
  note: RoomNoteRecord | null;
  lead: PackageLeadRow | null;
  /** Whom the broker has picked by hand. As a rule somebody answers for what was chosen. */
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

/** The types of which somebody with a role in the house is accused. */
const byHouse: ComplaintFields['type'][] = ['ROOM', 'APPOINT', 'ENTRUST', 'KEYREMARK'];

const turnedTo = (type: ComplaintFields['type'], isTypeGiven = false) => ({
  ...nothingOfHouse,
  type,
  isTypeGiven,
  reason: '',
  picked: null,
});

/** Whether this says itself who is accused, so that nobody picked before may stay. */
const namesSomebody = (part: Partial<ComplaintFields>, before: ComplaintFields) =>
  !!(part.follow?.createOperatorId || part.note?.operatorId || part.surveyPhotos) ||
  (part.reason !== undefined && isCommission(part.reason) !== isCommission(before.reason));

/** Sets aside what no longer fits once the broker has chosen something else. */
export function follow(
  form: ComplaintFields,
  part: Partial<ComplaintFields>,
  before: ComplaintFields,
): ComplaintFields {
  if (part.type) return { ...form, ...turnedTo(part.type) };
  if (namesSomebody(part, before)) form = { ...form, picked: null };
  if (part.reason) return { ...form, follow: null };
  if (!part.house) return form;
  const next = { ...form, ...nothingOfHouse, picked: byHouse.includes(form.type) ? null : form.picked };
  // A house whose broker alone may let it is complained about for its survey, unless he has chosen something else.
  const isGiven = !!part.house.primaryAgent;
  const isOwnChoice = form.type && !form.isTypeGiven;
  if (isOwnChoice || isGiven === form.isTypeGiven) return next;
  return { ...next, ...turnedTo(isGiven ? 'APPOINT' : '', isGiven) };
}

/** What is known already, by the way on which the broker came. */
export function startOf({
  roomKivDetail: house = undefined,
  noteItem,
  createOperatorId,
  entrance,
}: NonNullable<ComplaintRoutes['ComplainForm']> = {}): ComplaintFields {
  if (entrance === 'STALKER') return { ...nothing, type: 'ABNORMAL_NUMBER' };
  if (!house) return nothing;
  const start = follow({ ...nothing, house }, { house }, nothing);
  if (entrance !== 'NOTE' || !noteItem || start.type) return start;
  const operatorId = createOperatorId ?? noteItem.operatorId;
  return { ...start, type: 'NOTE', note: { ...noteItem, operatorId } };
}
