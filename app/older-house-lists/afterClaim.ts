import { emit } from '../core/events';
import type { Path } from '../domain/replies/replies';
import { reloadInPlace } from '../widgets/lists/usePages';

/** Every list learns that a house has found a broker. Done when the one with the button is up to date. */
export function afterClaim(list: Path) {
  emit('refreshHouseList');
  return reloadInPlace(list);
}
