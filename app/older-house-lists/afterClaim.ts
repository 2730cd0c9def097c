import { emit } from '../core/events';
import type { Path } from '../domain/replies/replies';
import { reloadInPlace } from '../widgets/lists/usePages';

/** Reloads all lists after a claim. The promise resolves when `list` is up to date. */
export function afterClaim(list: Path) {
  emit('refreshHouseList');
  return reloadInPlace(list);
}
