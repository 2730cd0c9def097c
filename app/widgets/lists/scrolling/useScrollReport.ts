import { useEffect, useRef } from 'react';

/** In ms. */
const REPORT_EVERY = 200;

/** Reports the scroll position at intervals, and the last one for certain. */
export function useScrollReport(report?: (offset: number) => void) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  /** With the function of then: that of an earlier drawing would tell of rows that have gone since. */
  const latest = useRef({ offset: 0, report });
  const due = useRef(0);
  useEffect(() => () => clearTimeout(timer.current), []);

  return (offset: number) => {
    latest.current = { offset, report };
    if (!report || timer.current) return;
    const tell = () => {
      timer.current = undefined;
      due.current = Date.now() + REPORT_EVERY;
      latest.current.report?.(latest.current.offset);
    };
    timer.current = setTimeout(tell, Math.max(due.current - Date.now(), 0));
  };
}
