import { Fragment, type ReactNode, useRef, useState } from 'react';
import { tagifyOptions } from '~/app/core/analytics';
import { validString } from '~/app/core/validation';
import type { Product } from '../Product';
import { useVisibleItems } from '../showcase/useVisibleItems';
import { toListItem } from './itemList';
import { listEvents } from './listEvents';

const viewabilityConfig = { itemVisiblePercentThreshold: 50 };

/** What the list inside needs, so that it says what is on show. */
interface Observer extends Pick<ReturnType<typeof useVisibleItems>, 'onViewableItemsChanged'> {
  viewabilityConfig: typeof viewabilityConfig;
}

interface ViewItemListWrapperProps {
  data?: readonly unknown[] | null;
  item_list_name?: string;
  item_list_id?: string;
  children: (observer: Observer) => ReactNode;
}

type Row = Product & { __typename?: string; isSponsored?: boolean; slot?: string };

const keyOfRow = (row: unknown) =>
  (row as Row | undefined)?.skuString ?? (row as Row | undefined)?.slot ?? row;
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
  const seenOthers = useRef(new Set<unknown>());
  const reportRows = (positions: number[]) => {
    if (!data) return;
    for (const position of positions) {
      if (!isProduct(data[position])) seenOthers.current.add(keyOfRow(data[position]));
    }
    const otherRows = data.filter(row => seenOthers.current.has(keyOfRow(row))).length;
    const items = positions.flatMap(position => {
      const row = data[position];
      return isProduct(row) && !row.isSponsored ? toListItem(row, position + 1 - otherRows) : [];
    });
    const list = { listName: item_list_name, listId: validString({ value: item_list_id }), items };
    listEvents.seen(list, tagifyOptions.eventScreen === '/search/');
  };
  const { onViewableItemsChanged } = useVisibleItems(reportRows, position => keyOfRow(data?.[position]));

  // The list looks once more for the rows that it had last, and fails when there are fewer by then: a shorter one is new.
  const length = data?.length ?? 0;
  const [drawn, setDrawn] = useState({ length, version: 0 });
  if (length !== drawn.length) setDrawn({ length, version: drawn.version + Number(length < drawn.length) });
  return <Fragment key={drawn.version}>{children({ onViewableItemsChanged, viewabilityConfig })}</Fragment>;
}
