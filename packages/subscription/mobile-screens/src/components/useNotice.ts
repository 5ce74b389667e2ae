import { useEffect, useState } from 'react';
import type { Notice } from './SubscriptionFrame';

const SHOWN = 4000;

interface Params {
  flashMessageShow?: string;
}

const nothing: Params = {};

/** What a screen has to say for a moment; it begins with what it was opened with. */
export function useNotice(params: Params = nothing) {
  const [notice, setNotice] = useState<Notice>();
  const [told, setTold] = useState<Params>();
  if (told !== params) {
    setTold(params);
    if (params.flashMessageShow) setNotice({ message: params.flashMessageShow, isGood: true });
  }
  useEffect(() => {
    if (!notice) return;
    const timer = setTimeout(setNotice, SHOWN, undefined);
    return () => clearTimeout(timer);
  }, [notice]);
  return [notice, setNotice] as const;
}
