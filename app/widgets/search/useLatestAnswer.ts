import { useRef, useState } from 'react';

import { type ListViewStatus, listStatusOf } from '../page/status/statuses';

type Answer<Row> = { status: string; result?: readonly Row[] | null };

/** The results of the latest search. Until it is answered, and if it fails, the previous ones stay. */
export function useLatestAnswer<Row>(ask: (keyword: string) => Promise<Answer<Row>>) {
  const [{ rows, foundBy }, setFound] = useState({ rows: [] as readonly Row[], foundBy: '' });
  const [isLoading, setIsLoading] = useState(false);
  const [status, setStatus] = useState<ListViewStatus>('');
  const newest = useRef(0);

  async function search(keyword: string) {
    const number = ++newest.current;
    setIsLoading(true);
    const answer = await ask(keyword).catch((error) => ({ status: listStatusOf(error), result: null }));
    if (number !== newest.current) return;
    const isGood = answer.status === 'C0000';
    if (isGood) setFound({ rows: answer.result ?? [], foundBy: keyword });
    setStatus(isGood ? 'no-data-search' : ((answer.status || 'request-failed') as ListViewStatus));
    setIsLoading(false);
  }
  function clear() {
    newest.current++;
    setFound({ rows: [], foundBy: '' });
    setStatus('');
    setIsLoading(false);
  }
  return {
    rows,
    /** The text for which the rows were found. The broker may have typed on since. */
    foundBy,
    isLoading,
    /** Why there are no rows, once that is known. */
    status,
    search,
    clear,
  };
}
