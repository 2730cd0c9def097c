import { useRef, useState } from 'react';

type Answer<Row> = { status: string; result?: Row[] | null };

/** What the newest search has found. Until it has an answer, and when it fails, the former rows stay. */
export function useLatestAnswer<Row>(ask: (keyword: string) => Promise<Answer<Row>>) {
  const [rows, setRows] = useState<Row[]>([]);
  const [isLoading, setIsLoading] = useState(false);
  const newest = useRef(0);

  async function search(keyword: string) {
    const number = ++newest.current;
    setIsLoading(true);
    const answer = await ask(keyword).catch(() => null);
    if (number !== newest.current) return;
    if (answer?.status === 'C0000') setRows(answer.result ?? []);
    setIsLoading(false);
  }
  function clear() {
    newest.current++;
    setRows([]);
    setIsLoading(false);
  }
  return { rows, isLoading, search, clear };
}
