import type { ChatRoom } from '../../app/domain/customers/customerSources.ts';
import type { Answers } from '../answers.ts';
import { gardens } from '../geography/gardens.ts';
import { described } from './labels.ts';
import { saveCustomer } from './saving.ts';

/** What the form asks about those who are to become customers. */
export const sourceAnswers: Answers = {
  'POST /security/clue/clue/changeClueStatus': (ask) => saveCustomer(ask),

  'GET /security/shareclue/shareclue/initOrderInfoByShareClueId'({ query }) {
    const garden = gardens[Number(query.id) % gardens.length] ?? gardens[0];
    return described({
      businessSegmentsEnum: 'LEASE',
      customerTypeEnum: 'PLATFORM',
      requirementTypeEnum: 'GARDEN',
      orderChannelEnum: 'VMRA',
      orderSourceEnum: 'EXTRANET_PC',
      callerNumber: String(13_600_000_019 + (Number(query.id) || 0)),
      intentionCityIds: null,
      intentionCityName: garden.cityName,
      intentionRegionIds: garden.regionId,
      intentionRegionNames: garden.regionName,
      intentionBusinessAreaIds: garden.businessAreaId,
      intentionBusinessAreaNames: garden.businessAreaName,
      minArea: 100,
      maxArea: 200,
      minTotalRent: 0,
      maxTotalRent: 0,
      minUnitRent: 80,
      maxUnitRent: 120,
    } as const);
  },

  'GET /security/im/getRoomDetailByRoomId'({ office, query }): ChatRoom[] {
    const house = office.houses.list.find(({ roomId }) => [query.roomIds].flat().includes(roomId));
    if (!house) return [];
    const { garden, tower, coveredArea, unitPrice } = house;
    const { gardenId, gardenName, regionId, regionName, businessAreaId, businessAreaName } = garden;
    const place = { gardenId, gardenName, regionId, regionName, businessAreaId, businessAreaName };
    return [{ ...place, buildingName: tower.name, coveredArea, unitPrice }];
  },

  'POST /security/im/updateImByAgentAndUserId': () => null,
};
