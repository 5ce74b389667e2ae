import { useEffect, useState } from 'react';

export interface Notice {
  message: string;
  isGood?: boolean;
}

const SHOWN = 4000;

/** What a screen has to say for a moment: its `Frame` shows it. */
export function useNotice(): [notice: Notice | undefined, setNotice: (notice?: Notice) => void] {
  const [notice, setNotice] = useState<Notice>();
  useEffect(() => {
    if (!notice) return;
    const timer = setTimeout(setNotice, SHOWN, undefined);
    return () => clearTimeout(timer);
  }, [notice]);
  return [notice, setNotice];
}
