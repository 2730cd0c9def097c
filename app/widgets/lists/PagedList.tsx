import type { Path } from '../../domain/replies/replies';
import { PathList, type PathListProps } from './PathList';
import { QueryList, type QueryListProps } from './QueryList';

/** A list from the server, given as a `query` of `usePages` or as a path with its fields. */
export function PagedList<Row, P extends Path = Path>(props: QueryListProps<Row> | PathListProps<P>) {
  return 'url' in props ? <PathList {...props} /> : <QueryList {...props} />;
}
