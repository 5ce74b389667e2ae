// What the app is measured against: the same toolkit with one text, and with a plain list of the same pictures.
import { FlashList } from '@shopify/flash-list';
import { AppRegistry, Image, type RootTag, Text, View } from 'react-native';

// Each address is a picture of its own to the browser.
const pictures = Array.from({ length: 500 }, (_, index) => `/pictures/products/101001.svg?${index}`);

const BareCard = ({ item: uri }: { item: string }) => (
  <View style={{ height: 420 }}>
    <Image source={{ uri }} style={{ width: 120, height: 120 }} />
    <Text>{uri}</Text>
  </View>
);

const Bare = () =>
  location.hash === '#list' ? (
    <FlashList data={pictures} numColumns={2} renderItem={BareCard} testID="usable" />
  ) : (
    <Text testID="usable">Olá</Text>
  );

AppRegistry.registerComponent('bare', () => Bare);
const rootTag = document.getElementById('root') as unknown as RootTag;
AppRegistry.runApplication('bare', { initialProps: {}, rootTag });
