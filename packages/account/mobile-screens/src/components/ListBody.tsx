import { Button } from '@zq-bc/design-system';
import { BrandText, Waiting } from '@zq-bc/ports';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { LoadedList } from './useList';

interface ListBodyProps<Item> {
  list: LoadedList<Item>;
  failure: string;
  /** Stands in place of an empty list. */
  empty: string;
  children: (item: Item) => ReactNode;
}

/** A list's entries, or why there are none to see. */
export function ListBody<Item>({ list, failure, empty, children }: ListBodyProps<Item>) {
  const { items, hasFailed, reload } = list;
  if (hasFailed) {
    return (
      <View style={styles.message}>
        <BrandText role="alert" style={styles.text}>
          {failure}
        </BrandText>
        <Button label="Tentar novamente" styleType="secondary" onPress={reload} />
      </View>
    );
  }
  if (!items) return <Waiting style={styles.message} />;
  if (items.length === 0) {
    return (
      <View style={styles.message}>
        <BrandText style={styles.text}>{empty}</BrandText>
      </View>
    );
  }
  return items.map(children);
}

const styles = StyleSheet.create({
  message: { alignItems: 'center', gap: 24, paddingVertical: 40 },
  text: { textAlign: 'center' },
});
