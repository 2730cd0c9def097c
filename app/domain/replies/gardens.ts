/*
 * Maps the paths for a garden's profile, figures, towers, pictures and videos to the bare answer
 * type; what a request must contain isn't described here.
 */
import type {
  BuildingRecord,
  GardenBusinessInfo,
  GardenImageItem,
  GardenProfile,
  GardenStatistics,
  GardenVideo,
  GardenWebsiteSummary,
} from '../gardenRecords.ts';
import type { PageResult } from '../pages.ts';

/**
 * The plans of a tower can be absent in three ways: the whole answer is null, `item` is missing,
 * or `item` is null. Readers have to cover these before they walk the list.
 */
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
};
