import { recordChanged } from '../business/recordChanged';
import type { Path } from '../domain/replies/replies';
import { reloadInPlace } from '../widgets/lists/usePages';

/** Reloads all lists after a claim. The promise resolves when `list` is up to date. */
export function afterClaim(list: Path) {
  recordChanged.house();
  return reloadInPlace(list);
}
