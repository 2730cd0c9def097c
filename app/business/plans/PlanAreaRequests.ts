/*
 * Offers query options for the filters and pictures of viewing plans, to be run by TanStack Query.
 * Places without counts come straight from `AreaRequests`; the other queries fetch their own data
 * and turn it into options or addresses. Failures pass through `throwExplained`, except that a
 * refusal to show survey states counts as an empty list.
 */
import { queryOptions } from '@tanstack/react-query';

import { APIS } from '../../core/http/apis';
import { Refused } from '../../core/http/failures';
import { get } from '../../core/http/request';
import type { IntentionType } from '../../domain/customers/customers';
import type { FilterOption } from '../../domain/filters/FilterOption';
import type { ActualUse } from '../../domain/houses/houses';
import { AreaRequests, readPlaces, throwExplained } from '../../widgets/filters/places/AreaRequests';

/**
 * For each kind, the path to ask and the `type` text to send with it. NORMAL and SHARE send the
 * same text and differ only in the path, which is why the query key holds the path too.
 */
const countedAreas = {
  NORMAL: ['/security/room/room/selectRegionRoomAmountByRegionId', '出租的商圈'],
  SALE: ['/security/room/saleRoom/selectRegionSaleRoomAmountByRegionId', '出售的商圈'],
  SHARE: ['/security/shareRoom/shareOffice/selectRegionShareRoomAmountByRegionId', '出租的商圈'],
} as const;

/** Like `AreaRequests`, but with the number of rooms in each business area. */
export const PlanAreaRequests = {
  getCityData: AreaRequests.getCityData,
  getDaquData: (cityIds: string[]) => AreaRequests.getDaquData(cityIds, true),
  getDiTiX: AreaRequests.getDiTiX,
  getDiTiZ: (lineId: string, cityCode: string) => AreaRequests.getDiTiZ(lineId, cityCode),

  /** The business areas of a region. The first entry stands for all of them. */
  getSquanData(regionId: string, actualUseEnum: ActualUse, kind: IntentionType) {
    const [path, type] = countedAreas[kind];
    const query = { regionId, actualUseEnum, roomKivPageTypeEnum: 'ROOM_TYPE', operation: true, type };
    return queryOptions({
      queryKey: ['plan areas', path, query],
      // Handing on `signal` lets a query that is no longer needed cancel its request.
      async queryFn({ signal }): Promise<readonly FilterOption[]> {
        const areas = readPlaces(await get(path, query, signal).catch(throwExplained), { count: 'more' });
        // Adds up the areas after `readPlaces`, which has already dropped repeated ones. `count:
        // 'more'` names the field that holds each amount.
        const count = areas.reduce((sum, area) => sum + area.count!, 0);
        // Areas with 4 and 3 rooms get a first entry with the count 7 and the region's id as its
        // value. Without areas that entry is left out too, so the list is empty.
        return areas.length ? [{ all: true, value: regionId, label: '不限商圈', count }, ...areas] : [];
      },
    });
  },

  /** Addresses of a building's pictures. */
  getImgLoop: (params: object) =>
    queryOptions({
      queryKey: ['plan pictures', params],
      async queryFn({ signal }) {
        // An answer without a list gives no addresses, not an error.
        const pictures = await get(APIS.selectRoomImgForGroup, params, signal).catch(throwExplained);
        return (pictures ?? []).map(({ imgUrl }) => imgUrl);
      },
    }),

  /** States of a room's survey. Empty if the broker has no right to see them. */
  queryNewAppointList: () =>
    queryOptions({
      queryKey: ['plan survey states'],
      async queryFn({ signal }) {
        // Only a refusal becomes an empty list. Other failures are thrown on, so that a broken
        // connection doesn't look like a missing right.
        const states = await get(APIS.getAppointEnum, {}, signal).catch((error) =>
          error instanceof Refused ? [] : throwExplained(error),
        );
        return readPlaces(states, { unlimited: true });
      },
    }),
};
