import { View } from 'react-native';
import { ProductItem, ProductItemShimmer, ProductItemVatro } from '~/app/catalogue/product-card';
import { sampleProducts } from './sampleProduct';

const row = { flexDirection: 'row', flexWrap: 'wrap', gap: 8 } as const;
const samples = Object.entries(sampleProducts);

export const cards = {
  'ProductItemVatro: every situation': () => (
    <View style={row}>
      {samples.map(([name, product]) => (
        <ProductItemVatro key={name} shadow hasProductMargin product={product} />
      ))}
      <ProductItemVatro shadow hasProductMargin isSponsored product={sampleProducts.plain} />
      <ProductItemVatro shadow hasProductMargin hidePrice hideBrand product={sampleProducts.plain} />
      <ProductItemShimmer />
    </View>
  ),
  'ProductItem: badges come after two seconds': () => (
    <View style={row}>
      {samples.map(([name, product]) => (
        <ProductItem
          key={name}
          shadow
          hasProductMargin
          product={product}
          productsZolt={[sampleProducts.plain.sku]}
        />
      ))}
    </View>
  ),
};
