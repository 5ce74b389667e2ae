import type { Ref } from 'react';
import { FlatList, type FlatListProps } from 'react-native';
import { SparedCell, SparedCells } from '../lazy-section';

type RowListProps<Row> = FlatListProps<Row> & { ref?: Ref<FlatList<Row>> };

/** A page's list. It draws a screen ahead, and its rows, which keep nothing of their own, go while the page is buried. */
export const RowList = <Row,>(props: RowListProps<Row>) => (
  <SparedCells style={{ flex: 1 }}>
    <FlatList windowSize={3} {...props} CellRendererComponent={SparedCell} />
  </SparedCells>
);
