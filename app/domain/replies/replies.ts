import type { EnumItem } from '../enumItems.ts';
import type { AccountReplies } from './account.ts';
import type { ClaimReplies } from './claims.ts';
import type { ComplaintReplies } from './complaints.ts';
import type { CustomerReplies } from './customers.ts';
import type { EnumerationReplies } from './enumerations.ts';
import type { GardenReplies } from './gardens.ts';
import type { HouseDetailReplies } from './houseDetail.ts';
import type { HouseEntryReplies } from './houseEntry.ts';
import type { HouseReplies, OutletRecord } from './houses.ts';
import type { OrganisationReplies } from './organisation.ts';
import type { PhoneReplies } from './phones.ts';
import type { PlaceReplies } from './places.ts';
import type { RoomFollowReplies } from './roomFollows.ts';
import type { SampleReplies } from './samples.ts';
import type { UploadReplies } from './uploads.ts';
import type { ViewingReplies } from './viewings.ts';
import type { WorkbenchReplies } from './workbench.ts';

/** What the server answers, by path. The app's requests and the practice back office both read it. */
export interface Replies
  extends
    AccountReplies,
    ClaimReplies,
    ComplaintReplies,
    CustomerReplies,
    EnumerationReplies,
    GardenReplies,
    HouseDetailReplies,
    HouseEntryReplies,
    HouseReplies,
    OrganisationReplies,
    PhoneReplies,
    PlaceReplies,
    RoomFollowReplies,
    SampleReplies,
    UploadReplies,
    ViewingReplies,
    WorkbenchReplies {
  /** Nobody answers here: samples and tests show with it what a failure looks like. */
  '/nowhere': never;
}

export type Path = keyof Replies;

/** The paths that answer something of this type, for whatever is given its path by a screen. */
export type PathTo<Answer> = {
  [P in Path]: Replies[P] extends Answer ? P : never;
}[Path];

/** The lists that pickers can offer as they are. */
export type ChoicePath = PathTo<readonly (EnumItem | OutletRecord)[] | null>;

/** One row of a list, whether the server sends it in pages, bare or as a single record. */
export type RowOf<P extends Path> = RowIn<Replies[P]>;
type RowIn<Answer> = Answer extends readonly (infer Row)[]
  ? Row
  : Answer extends { items: readonly (infer Row)[] }
    ? Row
    : NonNullable<Answer>;
