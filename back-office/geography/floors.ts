import { gardens } from './gardens.ts';

/** Uses of the lowest floors in the newest buildings. That of the fourth isn't known yet. */
const podium: Record<number, string> = { 1: 'SHOP', 2: 'SHOP', 3: 'STOREHOUSE', 4: '' };

export function floorsOf(buildingId: unknown) {
  const garden = gardens.find(({ towers }) => towers.some(({ id }) => id === String(buildingId)));
  const tower = garden?.towers.find(({ id }) => id === String(buildingId));
  if (!garden || !tower) return [];
  return Array.from({ length: tower.floorAmounts }, (_, below) => ({
    id: `${tower.id}${String(below + 1).padStart(2, '0')}`,
    name: `${below + 1}层`,
    floorNum: below + 1,
    actualUse: (garden.opening ? podium[below + 1] : undefined) ?? tower.actualUse,
  }));
}
