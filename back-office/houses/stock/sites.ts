import type { ActualUse } from '../../../app/domain/houses/houses.ts';
import { gardens, type Tower } from '../../geography/gardens.ts';

/** A tower where houses are let or sold. */
export type HouseTower = Tower & { actualUse: ActualUse };

const holdsHouses = (tower: Tower): tower is HouseTower => tower.actualUse !== 'STOREHOUSE';

/** Every tower where there can be houses, with its building. */
export const sites = gardens
  .filter(({ opening }) => !opening)
  .flatMap((garden) => garden.towers.filter(holdsHouses).map((tower) => ({ garden, tower })));
