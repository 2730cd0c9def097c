/*
 * Builds the display texts of a card from one building or business centre record, without state or
 * requests.
 */
import { rangeText, withUnit } from '../../core/tool/numbers';
import { joined } from '../../core/tool/texts';
import { houseName } from '../../domain/houses/names';
import type { CentreRecord } from '../../domain/houses/olderLists';
import { nearStation } from './houseLines';

/** The texts on the cards of buildings and business centres. Unknown ranges are empty. */
export function centreFacts(centre: CentreRecord) {
  // Picks the rent unit: a business centre is priced per seat (工位), any other record per square
  // metre. The area keeps m² in both cases.
  const isCentre = centre.roomRentTypeEnum === 'BUSINESS_AREA';
  return {
    name: houseName(centre),
    rent: withUnit(rangeText(centre.minUnitRent, centre.maxUnitRent), isCentre ? '元/工位/月' : '元/m²/月'),
    area: withUnit(rangeText(centre.minCoveredArea, centre.maxCoveredArea), 'm²'),
    place: joined(
      [joined([centre.regionName, centre.businessAreaName], '-'), nearStation(centre.distance)],
      '\u2003',
    ),
  };
}
