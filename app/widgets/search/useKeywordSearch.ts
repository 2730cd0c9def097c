import { queryOptions, useQuery, useQueryClient } from '@tanstack/react-query';
import { useEffect, useState } from 'react';

import { get } from '../../core/http/request';
import { debounce } from '../../core/time/timers';
import { isTypedFurther } from '../../core/tool/texts';
import type { FieldsOfAny, Path, RowOf, Sent } from '../../domain/replies/replies';
import { isTypedOn } from '../lists/isTypedOn';
import { type Answer, readRows } from '../lists/readRows';
import { listStatusOf, stillHeld } from '../page/status/statuses';

type Source<P extends Path> = {
  path: P;
  /** Sent with every search. */
  params?: FieldsOfAny<P>;
  /** The field that carries the typed text, or several. */
  field?: keyof FieldsOfAny<P> | readonly (keyof FieldsOfAny<P>)[];
  /** How long the typing has to rest, in ms. */
  pause?: number;
  /** Says whether a text is worth a search. For others nothing is found. */
  isWorthwhile?: (text: string) => boolean;
};

/** Searches while the broker types. */
export const useKeywordSearch = <P extends Path>(source: Source<P>): KeywordSearch<RowOf<P>> =>
  useSearch<RowOf<P>>(source);

export type KeywordSearch<Row> = ReturnType<typeof useSearch<Row>>;

function useSearch<Row>({ path, params, field = 'keyword', pause = 250, ...source }: Source<Path>) {
  const { isWorthwhile = () => true } = source;
  const [text, setText] = useState('');
  const [asked, setAsked] = useState<string>();
  const [askSoon] = useState(() => debounce(pause, setAsked));
  useEffect(() => askSoon.cancel, [askSoon]);

  const client = useQueryClient();
  const searchFor = (words?: string) =>
    queryOptions({
      queryKey: ['search', path, field, params, words],
      queryFn: async ({ signal }) => {
        const typed = Object.fromEntries([field].flat().map((name) => [name, words]));
        const answer = await get(path, { ...typed, ...params } as Sent<Path>, signal);
        return readRows(answer as Answer<Row>).rows;
      },
    });
  const isAsked = asked !== undefined && isWorthwhile(asked);
  const query = useQuery({
    ...searchFor(asked),
    enabled: isAsked,
    // While the broker types on, what was found so far stays in sight.
    placeholderData: (found, last) =>
      last && isTypedOn(textApart(last.queryKey), textApart(searchFor(asked).queryKey)) ? found : undefined,
  });

  const [isPulled, setIsPulled] = useState(false);
  function pull() {
    setIsPulled(true);
    void query.refetch().then(() => setIsPulled(false));
  }

  const keyword = text.trim();
  const isWaiting = keyword !== (asked ?? '') || query.isPlaceholderData;
  const isTyping = isWorthwhile(keyword) && isWorthwhile(asked ?? '') && isTypedFurther(keyword, asked);
  const found = stillHeld(query);
  const rows = (isTyping && found) || [];
  const answered = query.isError ? listStatusOf(query.error) : found && 'no-data-search';
  return {
    text,
    /** What is searched for: the text without blanks around it. */
    keyword,
    setText(next: string) {
      setText(next);
      askSoon(next.trim());
    },
    /** May still belong to the text of a moment ago. */
    rows,
    isSearching: isWorthwhile(keyword) && !rows.length && (isWaiting || query.isFetching),
    /** Why there are no rows, once that is known. */
    status: (!rows.length && answered) || '',
    error: query.error,
    retry: () => void query.refetch(),
    /** For the list of results, which searches again when it is pulled down. */
    pulling: { onPull: isAsked ? pull : undefined, isPulled, loadedAt: query.dataUpdatedAt },
    /** Searches for the current text at once and returns what it finds. */
    find() {
      askSoon.cancel();
      setAsked(keyword);
      return client.ensureQueryData(searchFor(keyword));
    },
  };
}

const textApart = (key: readonly unknown[]) => [(key.at(-1) ?? '') as string, key.slice(0, -1)] as const;
