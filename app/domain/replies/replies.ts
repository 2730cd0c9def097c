import type { EnumItem } from '../enumItems.ts';
import type { AccountReplies } from './brokers/account.ts';
import type { CardReplies } from './brokers/cards.ts';
import type { ComplaintReplies } from './brokers/complaints.ts';
import type { OrganisationReplies } from './brokers/organisation.ts';
import type { WorkbenchReplies } from './brokers/workbench.ts';
import type { ChatReplies } from './customers/chats.ts';
import type { CustomerReplies } from './customers/customers.ts';
import type { LeadReplies } from './customers/leads.ts';
import type { ViewingReplies } from './customers/viewings.ts';
import type { VisitorReplies } from './customers/visitors.ts';
import type { EnumerationReplies } from './enumerations.ts';
import type { AppointmentReplies } from './houses/appointments.ts';
import type { ClaimReplies } from './houses/claims.ts';
import type { EntrustmentReplies } from './houses/entrustment.ts';
import type { GardenReplies } from './houses/gardens.ts';
import type { HouseDetailReplies } from './houses/houseDetail.ts';
import type { HouseEntryReplies } from './houses/houseEntry.ts';
import type { HouseReplies, OutletName } from './houses/houses.ts';
import type { NoteReplies } from './houses/notes.ts';
import type { OlderListReplies } from './houses/olderLists.ts';
import type { OutletReplies } from './houses/outlets.ts';
import type { RoomFollowReplies } from './houses/roomFollows.ts';
import type { SurveyReplies } from './houses/surveys.ts';
import type { PhoneReplies } from './phones.ts';
import type { PlaceReplies } from './places.ts';
import type { SampleReplies } from './samples.ts';
import type { ReadOnly } from './ReadOnly.ts';
import type { Takes } from './Takes.ts';
import type { UploadReplies } from './uploads.ts';

/** Fields and reply of every path, from the tables of all areas. */
interface Lines
  extends
    AccountReplies,
    CardReplies,
    AppointmentReplies,
    ChatReplies,
    ClaimReplies,
    ComplaintReplies,
    CustomerReplies,
    EntrustmentReplies,
    EnumerationReplies,
    GardenReplies,
    HouseDetailReplies,
    HouseEntryReplies,
    HouseReplies,
    LeadReplies,
    NoteReplies,
    OlderListReplies,
    OrganisationReplies,
    OutletReplies,
    PhoneReplies,
    PlaceReplies,
    RoomFollowReplies,
    SampleReplies,
    SurveyReplies,
    UploadReplies,
    ViewingReplies,
    VisitorReplies,
    WorkbenchReplies {
  /** Has no answer, so that the gallery and tests can show a failure. */
  '/nowhere': Takes<object, never>;
}

/** Lets the compiler point at entries that aren't written as `Takes<Fields, Reply>`. */
export type Complete<Table extends Record<keyof Table, Takes<object, unknown>>> = Table;
type Table = Complete<Lines>;

export type Path = keyof Table;

/** The server's reply, by path. The app and the practice back office both use these types. */
export type Replies = { [P in Path]: ReadOnly<Table[P]['reply']> };

/**
 * The fields that a request to this path sends. A function that takes them gets the `Names` of what it is given as a
 * type parameter. Otherwise the compiler overlooks a misspelled one in fields that were put together before the call.
 */
export type Sent<P extends Path, Names extends PropertyKey = never> = Table[P]['fields'] &
  Paging & { [Name in Names]?: Name extends FieldOf<P> ? unknown : NoFieldOf<P> };
/** Stands in the compiler's message for a misspelled field, and for a name that is only known when the app runs. */
interface NoFieldOf<P extends Path> {
  path: P;
}

/** The arguments after the path of a request. `fields` can be left out if none of them is required. */
export type Sending<P extends Path, Names extends PropertyKey> =
  object extends Sent<P>
    ? [fields?: Sent<P, Names>, signal?: AbortSignal]
    : [fields: Sent<P, Names>, signal?: AbortSignal];

/** Fields that at least one of these paths takes. For components that get their path from a screen. */
export type FieldsOfAny<P extends Path> = { [Field in FieldOf<P>]?: unknown };
type FieldOf<P extends Path> = NameIn<Table[P]['fields'] & Paging>;
type NameIn<Fields> = Fields extends unknown ? keyof Fields : never;

/** Every list comes in pages, so their fields needn't be declared for each path. */
type Paging = { currentPage?: number; pageSize?: number };

/** The paths with this kind of reply. For components that get their path from a screen. */
export type PathTo<Answer> = {
  [P in Path]: Replies[P] extends Answer ? P : never;
}[Path];

/** The paths whose lists a picker can show without converting them. */
export type ChoicePath = PathTo<readonly (EnumItem | OutletName)[] | null>;

/** A row of the reply, which may be a page, a plain list or a single record. */
export type RowOf<P extends Path> = RowIn<Replies[P]>;
type RowIn<Answer> = Answer extends readonly (infer Row)[]
  ? Row
  : Answer extends { items: readonly (infer Row)[] }
    ? Row
    : NonNullable<Answer>;
