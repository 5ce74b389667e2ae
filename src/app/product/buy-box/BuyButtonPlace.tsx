import { createContext, type ReactNode, use } from 'react';
import { View } from 'react-native';
import type { ProductScroll } from '../page/ProductScroll';

/** Around the page's ways to buy. The bar at its foot has none. */
export const BuyBoxScroll = createContext<ProductScroll | undefined>(undefined);

/** Around a button that buys: while it can be seen, the page needs no other. */
export function BuyButtonPlace({ children }: { children: ReactNode }) {
  const scroll = use(BuyBoxScroll);
  return (
    <View ref={scroll?.followBuyButton} onLayout={scroll?.measureBuyButtons}>
      {children}
    </View>
  );
}
