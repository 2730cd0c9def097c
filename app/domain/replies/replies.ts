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

/** The table: a line for each path. */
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
  /** Nobody answers here: samples and tests show with it what a failure looks like. */
  '/nowhere': Takes<object, never>;
}

/** Names every line that doesn't say what its request sends. */
export type Complete<Table extends Record<keyof Table, Takes<object, unknown>>> = Table;
type Table = Complete<Lines>;

export type Path = keyof Table;

/** What the server answers, by path. The app's requests and the practice back office both read it. */
export type Replies = { [P in Path]: ReadOnly<Table[P]['reply']> };

/** The fields that a request under this path sends. */
export type Sent<P extends Path> = Table[P]['fields'] & Paging;

/** What follows the path of a request. Fields can be left out only where each of them can. */
export type Sending<P extends Path> =
  object extends Sent<P> ? [fields?: Sent<P>, signal?: AbortSignal] : [fields: Sent<P>, signal?: AbortSignal];

/** Some of the fields that one of these paths takes, for whatever is given its path by a screen. */
export type FieldsOfAny<P extends Path> = { [Field in FieldOf<P>]?: unknown };
type FieldOf<P extends Path> = P extends Path ? keyof Sent<P> : never;

/** Lists come in pages, whose fields need no naming. */
type Paging = { currentPage?: number; pageSize?: number };

/** The paths that answer something of this type, for whatever is given its path by a screen. */
export type PathTo<Answer> = {
  [P in Path]: Replies[P] extends Answer ? P : never;
}[Path];

/** The lists that pickers can offer as they are. */
export type ChoicePath = PathTo<readonly (EnumItem | OutletName)[] | null>;

/** One row of a list, whether the server sends it in pages, bare or as a single record. */
export type RowOf<P extends Path> = RowIn<Replies[P]>;
type RowIn<Answer> = Answer extends readonly (infer Row)[]
  ? Row
  : Answer extends { items: readonly (infer Row)[] }
    ? Row
    : NonNullable<Answer>;
