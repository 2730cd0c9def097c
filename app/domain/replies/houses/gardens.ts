import type {
  BuildingRecord,
  GardenBusinessInfo,
  GardenImageItem,
  GardenProfile,
  GardenStatistics,
  GardenVideo,
  GardenWebsiteSummary,
  GroupRoomRecord,
} from '../../houses/buildings/gardenRecords.ts';
import type { PageResult } from '../../pages.ts';
import type { Nullable } from '../../nullable.ts';
import type { Takes } from '../Takes.ts';

type Garden = { gardenId: string; cityCode?: string | null };
/** A garden or a business centre, whose houses are wanted. */
type Group = Nullable<{ gardenId: string; businessCenterId: string; roomRentTypeEnum: string }>;
type AreaBand = { minCoveredArea?: number; maxCoveredArea?: number };

export type GardenReplies = {
  '/security/garden/garden/getGardenDetail': Takes<Garden, GardenProfile | null>;
  '/security/room/room/getGardenBasicStatisticalInfo': Takes<Garden, GardenStatistics | null>;
  '/security/room/room/getGardenBasicKivDetail': Takes<
    Garden & { buildingId?: string; imgSize?: string; requestType?: string },
    GardenBusinessInfo | null
  >;
  '/security/website/shareOffice/getWebsiteSimpleInfoByGardenId': Takes<Garden, GardenWebsiteSummary | null>;
  /** `buildings` are the ids of the wanted towers. */
  '/security/garden/garden/pageBuilding': Takes<Garden & { buildings: string[] }, PageResult<BuildingRecord>>;

  '/security/garden/garden/queryGardenImageForAll': Takes<
    Garden & { imgSize: string },
    GardenImageItem[] | null
  >;
  '/security/garden/garden/queryGardenVideoForAll': Takes<
    Garden & { buildingId: string },
    GardenVideo[] | null
  >;
  /** The address of the picture in full size. It comes without an envelope. */
  '/security/image/getOriginalImage': Takes<{ url: string }, string>;
  /** Floor plans of one tower. */
  '/security/garden/garden/queryGardenImageForPlane': Takes<
    Garden & { buildingId: string; imgSize: string },
    { item?: GardenImageItem[] | null } | null
  >;

  /** Houses of a garden or business centre, their number by size or kind, and pictures. */
  '/security/room/room/pageRoomListForGroup': Takes<
    Group & AreaBand & Nullable<{ roomTypeEnum: string }> & { imgSize?: string },
    PageResult<GroupRoomRecord>
  >;
  '/security/room/room/queryRoomKivCountForCoveredArea': Takes<
    Group & { roomKivCountForCoveredAreaQueryForms: (AreaBand & { partName: string })[] },
    { partName: string; amount: number }[] | null
  >;
  '/security/room/room/getRoomKivCountForStationByBusinessCenterId': Takes<
    Group,
    { totalAmount?: number; openAmount?: number; officeAmount?: number } | null
  >;
  '/security/room/room/selectRoomImgForGroup': Takes<
    Group & Nullable<{ cityCode: string }> & { imgSize?: string },
    { imgUrl: string }[] | null
  >;
};
