/*
 * Pairs each tower that can hold houses with its garden, leaving out storehouses and gardens whose
 * `opening` is set.
 */
import type { ActualUse } from '../../../app/domain/houses/houses.ts';
import { gardens, type Tower } from '../../geography/gardens.ts';

export type HouseTower = Tower & { actualUse: ActualUse };

const holdsHouses = (tower: Tower): tower is HouseTower => tower.actualUse !== 'STOREHOUSE';

/** Towers that can have houses, each with its building. */
export const sites = gardens
  .filter(({ opening }) => !opening)
  .flatMap((garden) => garden.towers.filter(holdsHouses).map((tower) => ({ garden, tower })));
