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

export type GardenReplies = {
  '/security/garden/garden/getGardenDetail': GardenProfile | null;
  '/security/room/room/getGardenBasicStatisticalInfo': GardenStatistics | null;
  '/security/room/room/getGardenBasicKivDetail': GardenBusinessInfo | null;
  '/security/website/shareOffice/getWebsiteSimpleInfoByGardenId': GardenWebsiteSummary | null;
  '/security/garden/garden/pageBuilding': PageResult<BuildingRecord>;

  '/security/garden/garden/queryGardenImageForAll': GardenImageItem[] | null;
  '/security/garden/garden/queryGardenVideoForAll': GardenVideo[] | null;
  /** The address of a picture in full size. */
  '/security/image/getOriginalImage': string;
  /** The plans of one tower. */
  '/security/garden/garden/queryGardenImageForPlane': { item?: GardenImageItem[] | null } | null;

  /** Houses of a garden or of a business centre, how many there are of each size or kind, and their pictures. */
  '/security/room/room/pageRoomListForGroup': PageResult<GroupRoomRecord>;
  '/security/room/room/queryRoomKivCountForCoveredArea': { partName: string; amount: number }[] | null;
  '/security/room/room/getRoomKivCountForStationByBusinessCenterId': {
    totalAmount?: number;
    openAmount?: number;
    officeAmount?: number;
  } | null;
  '/security/room/room/selectRoomImgForGroup': { imgUrl: string }[] | null;
};
