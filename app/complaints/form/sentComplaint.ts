/*
 * Builds the one flat object that is posted when a complaint is filed. The form gives the texts
 * and media, the relation adds what is known about the house, and the accused comes in separately.
 * sentComplaint spreads these parts into one result, and a part that is absent mostly adds no keys
 * at all instead of empty ones.
 */
import { joined } from '../../core/tool/texts';
import { complaintReasons, complaintTypes, isCommission } from '../../domain/complaints/complaints';
import type { ComplaintRoomRelation, SentComplaint } from '../../domain/complaints/filing';
import { type Accused, personText } from './accused';
import type { ComplaintFields } from './complaintFields';

/**
 * Fills roomKey, and for a KEYREMARK complaint entrustId as well, so both then carry the same
 * text.
 */
const keyText = ({ keyTypeEnum, keyRemark }: ComplaintRoomRelation) => joined([keyTypeEnum, keyRemark], ',');

function houseIn({ house, type, reason }: ComplaintFields, relation: ComplaintRoomRelation | null) {
  if (!house) return {};
  const { roomId, roomNo, gardenId, gardenName, buildingName, roomNumber, leaseTypeEnum } = house;
  // Picks seven fields by name, so that nothing else the form holds about the house is sent along.
  const known = { roomId, roomNo, gardenId, gardenName, buildingName, roomNumber, leaseTypeEnum };
  if (!relation) return known;
  // The relation comes after the known fields and replaces them, even where its own value is
  // empty. Only leaseTypeEnum falls back on the house, while roomId and roomNo stay those of the
  // house.
  return {
    ...known,
    gardenId: relation.gardenId,
    gardenName: relation.gardenName,
    buildingId: relation.buildingId,
    buildingName: relation.buildingName,
    roomNumber: relation.roomNumber,
    leaseTypeEnum: relation.leaseTypeEnum ?? leaseTypeEnum,
    administratorId: relation.administratorId,
    complaintAppointImageModels: relation.complaintAppointImageModels,
    complaintAppointVideoModels: relation.complaintAppointVideoModels,
    roomKey: keyText(relation),
    // For keys the server expects the text of the key in this field.
    entrustId: type === 'KEYREMARK' ? keyText(relation) : relation.entrustId,
    ...(isCommission(reason) && { committeeId: relation.committeeId }),
  };
}

/** A complaint can accuse a person, a rental company, or both. */
const accusedIn = ({ person, company }: Accused) => ({
  ...company,
  ...(person && {
    respondentId: person.id,
    respondentName: person.name,
    respondentOrgId: person.orgId,
    respondentOrgName: person.orgName,
    respondentPositionId: person.positionId,
    respondent: personText(person),
  }),
});

export function sentComplaint(
  form: ComplaintFields,
  relation: ComplaintRoomRelation | null,
  accused: Accused,
): SentComplaint {
  const { type, reason, note, lead, follow } = form;
  // An ABNORMAL_NUMBER complaint leaves the accused out even if one was passed in. Without a
  // follow roomFollowId is still sent, as an empty text.
  return {
    complaintTypeEnum: type as keyof typeof complaintTypes,
    complaintTypeEnumDesc: complaintTypes[type as keyof typeof complaintTypes],
    complaintReasonEnum: reason,
    complaintReasonEnumDesc: reasonName(form),
    ...houseIn(form, relation),
    ...(type !== 'ABNORMAL_NUMBER' && accusedIn(accused)),
    ...(note && { noteTitle: note.noteTitle, roomNoteId: note.roomNoteId }),
    ...(lead && {
      clueManagementId: lead.id,
      clueManagementName: lead.packageName,
      orderPackageRelationId: lead.orderPackageRelationId,
    }),
    roomFollowId: follow?.id ?? '',
    appointImageModels: form.surveyPhotos,
    appointVideoModels: form.surveyVideos,
    remark: form.remark,
    imageModels: form.images,
    videoModels: form.videos,
  };
}

/**
 * Looks among the reasons of the given type, so a missing type or a reason of another type gives
 * an empty text. findSaved compares this text with the saved one, so both have to come from here.
 */
export const reasonName = ({ type, reason }: Pick<ComplaintFields, 'type' | 'reason'>) =>
  (type && complaintReasons(type).find(({ id }) => id === reason)?.name) || '';
