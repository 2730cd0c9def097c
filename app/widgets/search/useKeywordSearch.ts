import { useQuery } from '@tanstack/react-query';
import { useEffect, useState } from 'react';

import { get } from '../../core/http/request';
import { debounce } from '../../core/tool/timers';
import type { Path, RowOf } from '../../domain/replies/replies';
import { type Answer, readRows } from '../lists/readRows';
import { listStatusOf } from '../lists/statuses';

type Source<P extends Path> = {
  path: P;
  /** Sent with every search. */
  params?: Record<string, unknown>;
  /** The field that carries the typed text. */
  field?: string;
  /** How long the typing has to rest, in ms. */
  pause?: number;
  /** Texts that are not worth a search find nothing. */
  isWorthwhile?: (text: string) => boolean;
};

/** Searches while the broker types. Only what was found for the newest text is ever shown. */
export const useKeywordSearch = <P extends Path>(source: Source<P>): KeywordSearch<RowOf<P>> =>
  useSearch<RowOf<P>>(source);

export type KeywordSearch<Row> = ReturnType<typeof useSearch<Row>>;

function useSearch<Row>({ path, params, field = 'keyword', pause = 250, ...source }: Source<Path>) {
  const { isWorthwhile = () => true } = source;
  const [text, setText] = useState('');
  const [asked, setAsked] = useState<string>();
  const [askSoon] = useState(() => debounce(pause, setAsked));
  useEffect(() => askSoon.cancel, [askSoon]);

  const query = useQuery({
    queryKey: ['search', path, field, params, asked],
    queryFn: async ({ signal }) => {
      const answer = await get(path, { [field]: asked, ...params }, signal);
      return readRows(answer as Answer<Row>).rows;
    },
    enabled: asked !== undefined && isWorthwhile(asked),
  });

  const keyword = text.trim();
  const isWaiting = keyword !== (asked ?? '');
  const rows = isWaiting || query.isError ? [] : (query.data ?? []);
  const answered = query.isError ? listStatusOf(query.error) : query.data && !rows.length && 'no-data-search';
  return {
    text,
    /** What is searched for: the text without blanks around it. */
    keyword,
    setText(next: string) {
      setText(next);
      askSoon(next.trim());
    },
    rows,
    isSearching: isWorthwhile(keyword) && (isWaiting || (query.isFetching && !rows.length)),
    /** Why there are no rows, once that is known. */
    status: answered || '',
    error: query.error,
    retry: () => void query.refetch(),
  };
}
