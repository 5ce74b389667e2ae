import { createContext, type ReactNode, use, useLayoutEffect, useRef } from 'react';
import { type HostInstance, View } from 'react-native';
import type { ProductScroll } from '../page/ProductScroll';

/** Around the page's ways to buy. The bar at its foot has none. */
export const BuyBoxScroll = createContext<ProductScroll | undefined>(undefined);

/** Around a button that buys: while it can be seen, the page needs no other. */
export function BuyButtonPlace({ children }: { children: ReactNode }) {
  const scroll = use(BuyBoxScroll);
  const place = useRef<HostInstance>(null);
  // In the browser a callback in `ref` isn't told to clean up.
  useLayoutEffect(() => (place.current ? scroll?.followBuyButton(place.current) : undefined), [scroll]);
  return (
    <View ref={place} onLayout={scroll?.handleLayout}>
      {children}
    </View>
  );
}
