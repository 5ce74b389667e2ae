import { useEffect, useState } from 'react';
import { readingTime } from '../messages/readingTime';
import { takeMessagePlace } from '../messages/shortMessages';

export interface Notice {
  message: string;
  isGood?: boolean;
  /** For one that stays until then. */
  close?: () => void;
}

const stay = () => {};

/**
 * What a screen has to say, for its `Frame` to show. Good news go when they have been read. What went wrong stays until it
 * is closed or something else is said.
 */
export function useNotice(): [notice: Notice | undefined, setNotice: (notice?: Notice) => void] {
  const [notice, setNotice] = useState<Notice>();
  const close = () => setNotice(undefined);
  useEffect(() => {
    if (!notice) return;
    const hide = () => setNotice(undefined);
    const leave = takeMessagePlace(notice.isGood ? hide : stay);
    const timer = notice.isGood ? setTimeout(hide, readingTime(notice.message, 4000)) : undefined;
    return () => {
      clearTimeout(timer);
      leave();
    };
  }, [notice]);
  return [notice && !notice.isGood ? { ...notice, close } : notice, setNotice];
}
