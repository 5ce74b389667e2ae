import { useNotice } from '@zq-bc/ports';
import { useState } from 'react';

interface Params {
  flashMessageShow?: string;
  isRefusal?: boolean;
}

/** A notice that begins with what the screen was opened with. */
export function useFlashNotice(params: Params): ReturnType<typeof useNotice> {
  const [notice, setNotice] = useNotice();
  const [told, setTold] = useState<Params>();
  if (told !== params) {
    setTold(params);
    const { flashMessageShow: message, isRefusal = false } = params;
    if (message) setNotice({ message, isGood: !isRefusal });
  }
  return [notice, setNotice];
}
