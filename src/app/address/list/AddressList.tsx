import { FlatList, type FlatListProps } from 'react-native';

/** Addresses one below the other. */
export const AddressList = <Item,>(props: FlatListProps<Item>) => (
  <FlatList contentContainerStyle={{ padding: 16 }} {...props} />
);
