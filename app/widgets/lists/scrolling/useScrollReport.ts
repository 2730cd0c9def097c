import { useEffect, useRef } from 'react';

/** In ms. */
const REPORT_EVERY = 200;

/** Reports the scroll position at intervals, and the last one for certain. */
export function useScrollReport(report?: (offset: number) => void) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const latest = useRef(0);
  const due = useRef(0);
  useEffect(() => () => clearTimeout(timer.current), []);

  return (offset: number) => {
    latest.current = offset;
    if (!report || timer.current) return;
    const tell = () => {
      timer.current = undefined;
      due.current = Date.now() + REPORT_EVERY;
      report(latest.current);
    };
    timer.current = setTimeout(tell, Math.max(due.current - Date.now(), 0));
  };
}
