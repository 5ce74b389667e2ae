import { useNotice } from '@zq-bc/ports';
import { useState } from 'react';

interface Params {
  flashMessageShow?: string;
}

/** A notice that begins with what the screen was opened with. */
export function useFlashNotice(params: Params): ReturnType<typeof useNotice> {
  const [notice, setNotice] = useNotice();
  const [told, setTold] = useState<Params>();
  if (told !== params) {
    setTold(params);
    if (params.flashMessageShow) setNotice({ message: params.flashMessageShow, isGood: true });
  }
  return [notice, setNotice];
}
