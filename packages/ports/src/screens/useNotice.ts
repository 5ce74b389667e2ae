import { useEffect, useState } from 'react';
import { takeMessagePlace } from '../messages/shortMessages';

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
    const hide = () => setNotice(undefined);
    const timer = setTimeout(hide, SHOWN);
    const leave = takeMessagePlace(hide);
    return () => {
      clearTimeout(timer);
      leave();
    };
  }, [notice]);
  return [notice, setNotice];
}
