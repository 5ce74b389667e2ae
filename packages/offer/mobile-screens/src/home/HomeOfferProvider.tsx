/*
 * Puts the offers into their frame and shares two things with whatever is drawn inside: the Black
 * Friday flag and a function that makes the frame show a notice.
 */
import { Frame, type FrameProps, useNotice } from '@zq-bc/ports';
import { createContext, use } from 'react';

interface HomeOffer {
  blackFridayFlag: boolean;
  /** Shows a passing notice below the offers. */
  notify: (message: string) => void;
}

/**
 * Outside the provider the flag is off and notices are dropped, so what uses the hook can still be
 * drawn there.
 */
const HomeOfferContext = createContext<HomeOffer>({ blackFridayFlag: false, notify() {} });

export const useHomeOffer = () => use(HomeOfferContext);

interface HomeOfferProviderProps extends Pick<FrameProps, 'header' | 'children'> {
  blackFridayFlag: boolean;
}

/** What the offers share, and their frame. */
export function HomeOfferProvider({ blackFridayFlag, ...frame }: HomeOfferProviderProps) {
  const [notice, setNotice] = useNotice();
  const notify = (message: string) => setNotice({ message });
  return (
    <HomeOfferContext value={{ blackFridayFlag, notify }}>
      <Frame isWhole notice={notice} {...frame} />
    </HomeOfferContext>
  );
}
