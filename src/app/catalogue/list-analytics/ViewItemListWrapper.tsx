import { type ReactNode, useRef } from 'react';
import { tagifyOptions } from '~/app/core/analytics';
import { validString } from '~/app/core/validation';
import type { Product } from '../Product';
import { useVisibleItems } from '../showcase/useVisibleItems';
import { sendListEvent, toListItem } from './itemList';

const viewabilityConfig = { itemVisiblePercentThreshold: 50 };

/** What the list inside needs, so that it says what is on show. */
type Observer = ReturnType<typeof useVisibleItems> & { viewabilityConfig: typeof viewabilityConfig };

interface ViewItemListWrapperProps {
  data?: readonly unknown[] | null;
  item_list_name?: string;
  item_list_id?: string;
  children: (observer: Observer) => ReactNode;
}

type Row = Product & { __typename?: string; isSponsored?: boolean };

const isProduct = (row: unknown): row is Row => (row as Row | undefined)?.__typename === 'Product';

/**
 * Tells analytics which products of a list the customer has seen. Rows that are no products are left out, and products
 * are counted without them.
 */
export function ViewItemListWrapper({
  children,
  data,
  item_list_name,
  item_list_id,
}: ViewItemListWrapperProps) {
  const otherRows = useRef(0);
  const { onViewableItemsChanged } = useVisibleItems(positions => {
    if (!data) return;
    otherRows.current += positions.filter(position => !isProduct(data[position])).length;
    const items = positions.flatMap(position => {
      const row = data[position];
      return isProduct(row) && !row.isSponsored ? toListItem(row, position + 1 - otherRows.current) : [];
    });
    const list = { listName: item_list_name, listId: validString({ value: item_list_id }), items };
    sendListEvent('view_item_list', list, tagifyOptions.eventScreen === '/search/');
  });
  return children({ onViewableItemsChanged, viewabilityConfig });
}
