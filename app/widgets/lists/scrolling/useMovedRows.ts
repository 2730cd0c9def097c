import { useEffectEvent, useLayoutEffect, useRef } from 'react';
import type { HostInstance } from 'react-native';

import { holdTapsBriefly } from '../../../core/native/touch/doubleTaps';
import { useIsFront } from '../../page/front/useIsFront';

/**
 * A newer answer to the same query may put another row where the broker is about to tap. The list then takes no tap for a
 * moment.
 */
export function useMovedRows<Row>(id: string, rows: readonly Row[], keyOf: (row: Row) => unknown = () => '') {
  const list = useRef<HostInstance>(null);
  const isFront = useIsFront();
  /** The rows in sight, and whether the list is at its top: it was then, or has been emptied since. */
  const seen = useRef({ id, keys: [] as unknown[], isAtTop: false });

  const compare = useEffectEvent(() => {
    if (seen.current.id !== id) seen.current = { id, keys: [], isAtTop: false };
    const { keys, isAtTop } = seen.current;
    if (isFront && rows.length && haveMoved(keys, rows.map(keyOf), isAtTop)) holdTapsBriefly(list.current!);
    seen.current.isAtTop ||= !rows.length;
  });
  // Earlier than the list tells which of the new rows are in sight.
  useLayoutEffect(() => compare(), [rows]);

  return {
    list,
    /** To be called with the places of the first and the last row in sight. */
    note: (first: number, last: number, isAtTop: boolean) =>
      void (seen.current = { id, keys: rows.slice(first, last + 1).map(keyOf), isAtTop }),
  };
}

/** The list keeps the first row in its place that is still there, but none at its top. */
export function haveMoved(seen: readonly unknown[], now: readonly unknown[], isAtTop = false) {
  const first = isAtTop ? 0 : seen.findIndex((key) => now.includes(key));
  if (first < 0) return seen.length > 0;
  const place = isAtTop ? 0 : now.indexOf(seen[first]);
  return seen.slice(first).some((key, index) => now[place + index] !== key);
}
