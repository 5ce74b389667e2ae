import { useEffect, useState } from 'react';

/** The text as it was when it last stayed the same for so many milliseconds. */
export function useSettled(text: string, wait: number): string {
  const [settled, setSettled] = useState(text);
  useEffect(() => {
    const timer = setTimeout(setSettled, wait, text);
    return () => clearTimeout(timer);
  }, [text, wait]);
  return settled;
}
