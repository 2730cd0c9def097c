/*
 * Types the calls about appointments: the filtered list and its counts, details, follow-up notes
 * and changes. Paths under the common prefix are built with `Appoint`, the others are written out,
 * and all are intersected into one map. The place lookups narrow down from building to room, and
 * the later steps share one request type.
 */
import type { PageResult } from '../../pages.ts';
import type {
  AppointListQuery,
  AppointListRecord,
  AppointRecord,
  AppointSuggestion,
} from '../../surveys/appointments.ts';
import type { Takes } from '../Takes.ts';

/**
 * Null is part of the type, so a caller has to handle it besides an empty list.
 */
type Named = { id: string; name: string }[] | null;
/**
 * Picked from the list's query, so that the place lookups and the list filter keep the same field
 * types and the same optional fields.
 */
type AppointedRoom = Pick<AppointListQuery, 'cityId' | 'gardenId' | 'buildingId' | 'floorId'>;

/**
 * `Appoint<'pageAppoint'>` gives '/security/appoint/appoint/pageAppoint'. Pass literals: with
 * plain `string`, a record built on it would accept any path under the prefix.
 */
type Appoint<Name extends string> = `/security/appoint/appoint/${Name}`;

/**
 * A path entered twice raises no error here; its two `Takes` are intersected instead, so look for
 * an existing entry before adding one.
 */
export type AppointmentReplies = Record<
  Appoint<'pageAppoint'>,
  Takes<AppointListQuery, PageResult<AppointListRecord>>
> &
  Record<Appoint<'getAppointDetail'>, Takes<{ appointId: string }, AppointRecord | null>> &
  /** Whether the broker may change anything about this appointment. */
  Record<Appoint<'checkAllowReplenishImg'>, Takes<{ appointId: string; roomId: string }, boolean | null>> &
  Record<Appoint<'cancelAppoint'>, Takes<{ appointId: string; cancelReason: string }, boolean | null>> &
  /** Business areas of the region `$regionId`, each with its number of appointments. */
  Record<
    Appoint<'selectBusinessAreaAppointAmountByRegionId'>,
    Takes<AppointListQuery & { $regionId: string }, { id: string; name: string; more: number }[] | null>
  > &
  Record<
    Appoint<'getRegionTotalAppointAmountByRegionId'>,
    Takes<AppointListQuery & { $regionId: string }, number>
  > &
  Record<
    Appoint<'selectBuildingNameAndAppointPersonName'>,
    Takes<{ keyword: string }, AppointSuggestion[] | null>
  > &
  /** Places with appointments, one step after the other: buildings, towers, floors and rooms. */
  Record<
    Appoint<'selectGardenInfoForAppointSelectByGardenNameKeyword'>,
    Takes<{ cityId: string; gardenNameKeyword?: string }, Named>
  > &
  Record<Appoint<'selectBuildingInfoForAppointSelectByGardenId'>, Takes<AppointedRoom, Named>> &
  Record<Appoint<'selectFloorInfoForAppointSelectByBuildingId'>, Takes<AppointedRoom, Named>> &
  Record<Appoint<'selectRoomNumberForAppointSelectByFloorId'>, Takes<AppointedRoom, string[] | null>> & {
    '/security/followinfo/followinfo/pageAppointFollowInfo': Takes<
      { appointId: string },
      PageResult<{ followInfo: string; createTime: number; createOperatorName: string }>
    >;
    '/security/followinfo/followinfo/saveAppointFollowInfo': Takes<
      { appointId: string; followInfo: string },
      boolean | null
    >;
    '/security/changeinfo/pageAppointChangeInfo': Takes<
      { appointId: string },
      PageResult<{ changeInfo: string; createTimeDesc: string; createOperatorName: string }>
    >;
  };
