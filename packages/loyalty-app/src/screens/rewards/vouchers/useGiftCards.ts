import { useRef, useState } from 'react';
import { apiClient } from '../../../core/clients';

/** One partner's vouchers, as the list has them */
export interface GiftCard {
  id: string;
  displayName: string;
  brand: string;
  childSKUs?: { partnerImgUrl: string; zolt_seller: string }[];
}

const PAGE_SIZE = 10;

const initial = {
  products: [] as GiftCard[],
  /** Nothing before the first answer */
  total: undefined as number | undefined,
  isFirstLoad: true,
  isLoadingMore: false,
  hasFailed: false,
};

/** The partners with vouchers, page by page. While one is on its way, nobody asks for it again. */
export function useGiftCards() {
  const [state, setState] = useState(initial);
  const latest = useRef(state);
  const page = useRef(1);
  const lastOffset = useRef<number>(undefined);

  const change = (fields: Partial<typeof initial>) => {
    latest.current = { ...latest.current, ...fields };
    setState(latest.current);
  };

  async function getProducts(partner: string): Promise<void> {
    const { total, products } = latest.current;
    const offset = (page.current - 1) * PAGE_SIZE;
    if ((total !== undefined && total <= products.length) || offset === lastOffset.current) return;
    lastOffset.current = offset;
    change({ isLoadingMore: true, hasFailed: false });
    const params = { categoryId: `${partner.toLowerCase()}-gift-cards`, limit: PAGE_SIZE, offset };
    try {
      const { data } = await apiClient.get<{ items?: GiftCard[]; totalResults?: number }>('/products', {
        params,
      });
      page.current += 1;
      change({
        // Without a total there is nothing to go on for.
        total: data.totalResults ?? 0,
        products: [...products, ...(data.items ?? [])],
        isLoadingMore: false,
        isFirstLoad: false,
      });
    } catch {
      lastOffset.current = undefined;
      change({ isLoadingMore: false, isFirstLoad: false, hasFailed: true });
    }
  }

  return { ...state, getProducts };
}
