/*
 * Builds the query options with which the older house lists load regions, business areas and
 * buildings for their place filters. A list description goes in, and its page type, lease and
 * brief flag decide the path and the request fields. Calling these functions sends nothing;
 * requests start when a caller runs the options. The regions need two requests in a row, because
 * the cities' ids are part of the second one.
 */
import { queryOptions } from '@tanstack/react-query';

import { APIS } from '../../core/http/apis';
import { AreaRequests, KEPT, placeOptions } from '../../widgets/filters/places/AreaRequests';
import type { FoundPlace, ListedHouses, PageType } from './houseKinds';

const ofCentres = { roomKivPageTypeEnum: 'BUSINESS_CENTER_TYPE' };
const ofHouses = { roomKivPageTypeEnum: 'ROOM_TYPE' };

/**
 * Meant to be spread into a query: for page types other than invalidDataHouse the empty object
 * adds no field, so roomStatusEnum is absent rather than undefined.
 */
const stateOf = ({ pageType }: ListedHouses) =>
  pageType === 'invalidDataHouse' ? { roomStatusEnum: 'INVALID_DATA' } : {};

/** The business areas of a region, in most lists with their number of houses. */
export function areasFor(list: ListedHouses) {
  const { lease, pageType, use, isBrief } = list;
  const reading = { count: pageType === 'noHouse' ? '' : 'more', unlimited: true };
  // The list's choices are fixed by the outer call, and the caller asks again only with another
  // region id.
  return (regionId: string) => {
    const query = {
      regionId,
      actualUseEnum: use,
      ...stateOf(list),
      ...(pageType === 'BUSINESS_AREA' ? ofCentres : ofHouses),
    };
    // Decided before the lease is looked at, so this page type uses the same two paths for rent
    // and sale.
    if (pageType === 'myMaintain') {
      return placeOptions('/security/room/room/selectMyMaintainRegionRoomAmountByRegionId', query, {
        ...reading,
        total: '/security/room/room/getMyMaintainRegionRoomTotalAmount',
      });
    }
    const type = lease === 'SALE' ? '出售的商圈' : '出租的商圈';
    // Spreading false adds nothing, so a brief list sends no type at all. The field operation is
    // false for myHouse and true for the other page types that get here.
    const counted = { ...query, operation: pageType !== 'myHouse', ...(!isBrief && { type }) };
    return lease === 'SALE'
      ? placeOptions('/security/room/saleRoom/selectRegionSaleRoomAmountByRegionId', counted, reading)
      : placeOptions('/security/room/room/selectRegionRoomAmountByRegionId', counted, {
          ...reading,
          total: pageType === 'noHouse' ? undefined : '/security/room/room/getRegionRoomTotalAmount',
        });
  };
}

/**
 * Page types without an entry give undefined here, and regionsFor then returns no options.
 */
const regions: { [Name in PageType]?: object } = {
  myMaintain: { operation: false, myMaintain: true, ...ofHouses },
  myHouse: { operation: false, myMaintain: false, ...ofHouses },
  BUSINESS_AREA: { operation: true, myMaintain: false, ...ofCentres },
};

/** The regions of a brief list, if it has other ones than the list of all houses. */
export const regionsFor = ({ pageType, isBrief }: ListedHouses) =>
  isBrief && regions[pageType]
    ? queryOptions({
        queryKey: ['places', 'regions', pageType],
        // Runs the two requests one after the other through the query client. If the cities fail
        // to load, the regions are not asked for and the whole query fails. The page type is
        // enough as a key, since nothing else of the list enters either request.
        async queryFn({ client }) {
          const cities = await client.fetchQuery(
            pageType === 'myMaintain'
              ? placeOptions('/security/room/room/queryForMaintainCities', {})
              : AreaRequests.getCityData(),
          );
          const query = { ids: cities.map(({ value }) => value), ...regions[pageType] };
          return client.fetchQuery(placeOptions(APIS.getRegions, query, { unlimited: true }));
        },
        ...KEPT,
      })
    : undefined;

export function towersOf(list: ListedHouses, { gardenId, cityCode }: FoundPlace) {
  const { lease, pageType, use, isBrief } = list;
  const reading = { count: lease === 'SALE' || pageType === 'noHouse' ? '' : 'more' };
  // A missing garden or city is sent as an empty string. For myMaintain the comparison gives true,
  // which is why the branch below puts operation: false after the spread; the other way round it
  // would be overwritten.
  const query = { gardenId: gardenId ?? '', cityCode: cityCode ?? '', operation: pageType !== 'myHouse' };
  return pageType === 'myMaintain'
    ? placeOptions(
        '/security/garden/garden/buildingMyMaintainTotalAmount',
        { ...query, operation: false },
        reading,
      )
    : placeOptions(
        APIS.buildingTotalAmount,
        { ...query, ...stateOf(list), actualUseEnum: use, ...(!isBrief && { type: '楼栋查询接口' }) },
        reading,
      );
}
