import { useLayoutEffect, useRef, useState } from 'react';

/**
 * Reports the last value once `wait` milliseconds have passed without another. It reports to whoever drew the
 * component last, also when that was removed meanwhile: what the customer chose must not get lost.
 */
export function useDebouncedCallback(report: (value: number) => void, wait: number): (value: number) => void {
  const latest = useRef(report);
  useLayoutEffect(() => {
    latest.current = report;
  }, [report]);

  const [handOver] = useState(() => {
    let timer: ReturnType<typeof setTimeout>;
    return (value: number) => {
      clearTimeout(timer);
      timer = setTimeout(() => latest.current(value), wait);
    };
  });
  return handOver;
}
