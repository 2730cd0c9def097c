/*
 * Answers requests for chat room details from the office's own houses, and acknowledges updates to
 * a chat with null.
 */
import type { ChatRoom } from '../../app/domain/customers/customerSources.ts';
import type { Answers } from '../answers.ts';

/** What the form asks about those who are to become customers. */
export const sourceAnswers: Answers = {
  'GET /security/im/getRoomDetailByRoomId'({ office, query }): ChatRoom[] {
    // `roomIds` may arrive as one id or as a list, and `flat` makes a list of both. Two ids still
    // give one entry, for the first house that matches.
    const house = office.houses.list.find(({ roomId }) => [query.roomIds].flat().includes(roomId));
    if (!house) return [];
    const { garden, tower, coveredArea, unitPrice } = house;
    const { gardenId, gardenName, regionId, regionName, businessAreaId, businessAreaName } = garden;
    const place = { gardenId, gardenName, regionId, regionName, businessAreaId, businessAreaName };
    return [{ ...place, buildingName: tower.name, coveredArea, unitPrice }];
  },

  'POST /security/im/updateImByAgentAndUserId': () => null,
};
