import { Explained } from '../../core/http/failures';
import { insist } from '../../core/http/request';
import { push } from '../../core/navigation/navigation';
import { isSome } from '../../core/tool/numbers';
import type { ClueRecord } from '../../domain/leads/leads';

/** The page of the platform's website on which the customer left his number. Calls have none. */
function gotoPageOf({ clueTypeEnum, roomId, webSiteId }: ClueRecord) {
  if (clueTypeEnum !== 'EXTRANET' && clueTypeEnum !== 'DETAIl_AUTHORIZATION') return undefined;
  if (roomId) return webSiteId ? 'webSiteHouseDetails' : 'houseDetails';
  return webSiteId ? 'webSite' : 'building';
}

const SALES = ['TRANSACTION', 'SALE_SHOP', 'SALE_FACTORY'];
const RENTS = ['LEASE', 'RENT_SHOP', 'RENT_FACTORY'];

const isSale = ({ businessSegmentsEnum: segment }: ClueRecord) => SALES.includes(segment ?? '');

/** A building's page shows prices either for rent or for sale. */
const leaseOf = (lead: ClueRecord) =>
  isSale(lead) || lead.leaseTypeEnum?.endsWith('SALE') ? 'SALE' : 'RENT';

function priceUnit(lead: ClueRecord) {
  // Shared offices are let by the seat, and the customer form takes a price per seat.
  if (lead.webSiteId) return '元/位/月';
  if (isSale(lead)) return '元/㎡';
  const isFactory = lead.businessSegmentsEnum === 'RENT_FACTORY' || lead.leaseTypeEnum === 'FACTORY_RENT';
  return isFactory ? '元/㎡/天' : '元/㎡/月';
}

/** Promoted houses can't be opened from their leads. */
const isPromoted = ({ orderChannelEnum }: ClueRecord) => !!orderChannelEnum?.endsWith('_EXTENSION_ROOM');

/** The customer's wishes in one line, and the name of what he looked at if it can be opened. */
export function leadIntention(lead: ClueRecord) {
  const { leaseTypeEnumDesc, businessSegmentsEnumDesc: segment, area, minPrice, maxPrice } = lead;
  const unit = priceUnit(lead);
  const known = (value: unknown, mark: string) => (value == null || value === '' ? '' : value + mark);
  const one = [segment ?? '', known(area, '㎡'), known(minPrice, unit)].filter(Boolean).join('-');
  const range = isSome(minPrice) || isSome(maxPrice) ? `${minPrice ?? ''}~${maxPrice ?? ''}${unit}` : '';
  switch (gotoPageOf(lead)) {
    case 'houseDetails':
      return { text: one, link: isPromoted(lead) ? '' : lead.title || lead.gardenName };
    case 'webSiteHouseDetails':
      return { text: one, link: lead.title || lead.webSiteName };
    case 'webSite':
      return { text: range, link: lead.title || lead.webSiteName };
    case 'building':
      return { text: range, link: lead.title || lead.gardenName };
    default: {
      const requirement = lead.requirementTypeEnumDesc;
      const wish = segment || requirement ? `${segment ?? ''}-${requirement ?? ''}` : '--';
      return { text: leaseTypeEnumDesc || wish, link: '' };
    }
  }
}

const isOnMarket = (lead: ClueRecord, roomTypeEnum: 'RENT' | 'SALE' | 'SHARE') =>
  insist('post', CHECK, { roomId: lead.roomId!, roomTypeEnum }, '该房源已转无效');

const CHECK = '/security/room/room/checkRoomInvalid';

/**
 * Checks that the house is still on the market and returns a function that opens it. Outlets and buildings
 * need no check.
 */
export async function findLeadSource(lead: ClueRecord) {
  const { roomId, webSiteId, gardenId, cityCode, cityId, cityName } = lead;
  switch (gotoPageOf(lead)) {
    case 'houseDetails': {
      await isOnMarket(lead, isSale(lead) ? 'SALE' : 'RENT');
      if (isSale(lead)) return () => push('SellHouseDetails', { roomId: roomId!, pageType: 'HOUSE' });
      if (!RENTS.includes(lead.businessSegmentsEnum ?? '')) throw new Explained('无效房源类型');
      return () => push('HouseDetails', { roomId: roomId!, pageType: 'HOUSE' });
    }
    case 'webSiteHouseDetails':
      await isOnMarket(lead, 'SHARE');
      return () => push('ShareRoomDetail', { shareRoomId: roomId! });
    case 'webSite':
      return () =>
        push('OutletsDetails', {
          city: { code: cityCode, value: cityId, label: cityName },
          detailsItem: { id: webSiteId!, gardenId },
          roomType: 'BUSINESS',
        });
    case 'building':
      return () =>
        push('BuildingDetails', {
          gardenId: gardenId!,
          cityCode: cityCode ?? undefined,
          buildingId: lead.buildingId ?? undefined,
          roomKivDetail: { leaseTypeEnum: leaseOf(lead) },
          type: 'NORMAL',
        });
  }
}
