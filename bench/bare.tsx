// What the app is measured against: the same toolkit with one text, and with a plain list of the same pictures.
import { FlashList } from '@shopify/flash-list';
import { AppRegistry, Image, type RootTag, Text, View } from 'react-native';

const skus = Array.from({ length: 500 }, (_, index) => 101_001 + index);

const BareCard = ({ item: sku }: { item: number }) => (
  <View style={{ height: 420 }}>
    <Image source={{ uri: `/pictures/products/${sku}.svg` }} style={{ width: 120, height: 120 }} />
    <Text>{sku}</Text>
  </View>
);

const Bare = () =>
  location.hash === '#list' ? (
    <FlashList data={skus} numColumns={2} renderItem={BareCard} testID="usable" />
  ) : (
    <Text testID="usable">Olá</Text>
  );

AppRegistry.registerComponent('bare', () => Bare);
const rootTag = document.getElementById('root') as unknown as RootTag;
AppRegistry.runApplication('bare', { initialProps: {}, rootTag });
