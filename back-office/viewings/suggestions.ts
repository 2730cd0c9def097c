/*
 * Turns gardens, their towers and the outlets into one flat list when the module loads, then
 * answers keyword searches from it. A garden comes right before its own towers and the outlets
 * come last, so the cut at 30 drops outlets first.
 */
import type { RoomSuggestion } from '../../app/domain/viewings/viewingPlans.ts';
import type { Answers } from '../answers.ts';
import { type Garden, gardens } from '../geography/gardens.ts';
import { outlets } from '../houses/shared-offices/outlets.ts';

const inGarden = ({ gardenId, gardenName, regionName }: Garden): RoomSuggestion => ({
  typeEnum: 'GARDEN',
  gardenId,
  gardenName,
  buildingId: null,
  buildingName: null,
  websiteId: null,
  websiteName: null,
  regionName,
});

const all: RoomSuggestion[] = [
  ...gardens.flatMap((garden) => [
    inGarden(garden),
    ...garden.towers.map(({ id, name }) => ({
      ...inGarden(garden),
      typeEnum: 'BUILDING' as const,
      buildingId: id,
      buildingName: name,
    })),
  ]),
  ...outlets.map(({ garden, websiteId, websiteName }) => ({
    ...inGarden(garden),
    typeEnum: 'WEBSITE' as const,
    websiteId,
    websiteName,
  })),
];

/**
 * A tower is matched on garden name and building name joined, so a keyword may run across both; an
 * outlet only on its own websiteName.
 */
export const suggestionAnswers: Answers = {
  'GET /security/lookRoomPlan/lookRoomPlan/selectByGardenKeyword': ({ query: { keyword = '' } }) =>
    all
      .filter(({ gardenName, buildingName, websiteName }) =>
        (websiteName ?? gardenName + (buildingName ?? '')).includes(keyword),
      )
      .slice(0, 30),
};
