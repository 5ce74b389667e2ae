// What the app is measured against: the same toolkit with one text, and with a plain list of the same pictures.
import { FlashList } from '@shopify/flash-list';
import { AppRegistry, Image, type RootTag, Text, View } from 'react-native';

const skus = Array.from({ length: 500 }, (_, index) => 101_001 + index);

const BareRow = ({ item: sku }: { item: number }) => (
  <View style={{ height: 160, flexDirection: 'row' }}>
    <Image source={{ uri: `/pictures/products/${sku}.svg` }} style={{ width: 120, height: 120 }} />
    <Text>{sku}</Text>
  </View>
);

const Bare = () =>
  location.hash === '#list' ? (
    <FlashList data={skus} renderItem={BareRow} testID="usable" />
  ) : (
    <Text testID="usable">Olá</Text>
  );

AppRegistry.registerComponent('bare', () => Bare);
const rootTag = document.getElementById('root') as unknown as RootTag;
AppRegistry.runApplication('bare', { initialProps: {}, rootTag });
