/*
 * Defines the data for filing a complaint, appealing against one and adding evidence to either.
 * ComplaintRoomRelation describes a house with the people responsible for it, and SentComplaint
 * repeats the fields of that house next to the reason and the accused. Appeals and supplements
 * share a statement made of evidence and a remark.
 */
import type { HouseLease } from '../houses/houses.ts';
import type { RoomPicture, RoomVideo } from '../houses/roomRecord.ts';
import type { Nullable } from '../nullable.ts';
import type { Evidence } from './complaintRecord.ts';
import type { ComplaintType } from './complaints.ts';

/** A person whom a broker can accuse. */
export type PersonSimpleModel = { id: string; name: string } & Nullable<{
  orgId: string;
  orgName: string;
  positionId: string;
  /** Name, organisation and more, joined by "=". */
  respondentDesc: string;
}>;

/**
 * Used in two ways: a ComplaintRoomRelation must have roomId and roomNo, while SentComplaint makes
 * every field optional, so a complaint can do without a house.
 */
type ComplaintHouse = { roomId: string; roomNo: string } & Nullable<{
  gardenId: string;
  gardenName: string;
  buildingId: string;
  buildingName: string;
  roomNumber: string;
  leaseTypeEnum: HouseLease;
  administratorId: string;
  complaintAppointImageModels: readonly RoomPicture[];
  complaintAppointVideoModels: readonly RoomVideo[];
}>;

/** A house, with everybody who holds a role for it and may be accused. */
export type ComplaintRoomRelation = ComplaintHouse &
  Nullable<{
    /**
     * This role comes as flat fields without a name, whereas the four below are whole
     * PersonSimpleModel objects.
     */
    expandId: string;
    expandPositionId: string;
    expandPositionName: string;
    appointPerson: PersonSimpleModel;
    entrustPerson: PersonSimpleModel;
    committeePerson: PersonSimpleModel;
    keyPerson: PersonSimpleModel;
    entrustId: string;
    committeeId: string;
    keyTypeEnum: string;
    keyRemark: string;
    rentalCompanyId: string;
    rentalCompanyName: string;
  }>;

export type SentComplaint = Partial<ComplaintHouse> &
  Evidence & {
    complaintTypeEnum: ComplaintType;
    complaintTypeEnumDesc: string;
    complaintReasonEnum: string;
    complaintReasonEnumDesc: string;
    remark: string;
    /** Empty unless the complaint is about a follow-up. */
    roomFollowId: string;
    /**
     * Required, unlike the house's own complaintAppointImageModels, and separate from the
     * imageModels of the evidence.
     */
    appointImageModels: readonly RoomPicture[];
    appointVideoModels: readonly RoomVideo[];
  } & Nullable<{
    entrustId: string;
    committeeId: string;
    roomKey: string;

    /**
     * The accused is flattened here: id, name, organisation and position each have a field, where
     * PersonSimpleModel keeps them in one object.
     */
    respondentId: string;
    respondentName: string;
    respondentOrgId: string;
    respondentOrgName: string;
    respondentPositionId: string;
    respondent: string;
    rentalCompanyId: string;
    rentalCompanyName: string;

    noteTitle: string;
    roomNoteId: string;
    clueManagementId: string;
    clueManagementName: string;
    orderPackageRelationId: string;
  }>;

type Statement = Evidence & { remark: string };

/**
 * The status is a single literal, so an appeal can't be sent as already accepted or decided. Both
 * remark and appealRemark must be filled in.
 */
export type SentAppeal = Statement & {
  complaintId: string;
  complaintAppealStatus: 'APPEAL_READY_ACCEPTANCE';
  appealRemark: string;
};
/**
 * Names its complaint by id and number; the supplement to an appeal carries the appeal's id and
 * number instead.
 */
export type SentComplaintSupplement = Statement & {
  complaintId: string;
  complaintNo: string;
  supplementRemark: string;
};
export type SentAppealSupplement = Statement & {
  appealId: string;
  appealNo: string;
  supplementRemark: string;
};
