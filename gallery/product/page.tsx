/*
 * Draws the product page's prices, medicine banners and seller cards, each in several states. The
 * states come from a few shared sample products, which the examples spread and override with the
 * fields that bring a state about.
 */
import { View } from 'react-native';
import { Card } from '~/app/components/card';
import { BannerMedControl } from '~/app/product/header/BannerMedControl';
import type { ProductDetail } from '~/app/product/ProductDetail';
import { ProductPrice } from '~/app/product/price/ProductPrice';
import { sampleProducts } from '../catalogue/sampleProduct';

/**
 * The cast switches off the type check: a field that the sample lacks shows up only when a
 * component reads it.
 */
const toDetail = (product: object) => product as ProductDetail;
const column = { gap: 16 } as const;
const { plain, onOffer, inBulk, outOfStock } = sampleProducts;
/**
 * Value and label are both written by hand, 3.9 beside "R$ 3,90", so change them together.
 */
const pbm = { minPrice: { value: 3.9, label: 'R$ 3,90' }, savingPercentage: { value: 46, label: '46%' } };

/**
 * Overrides go into a new object each time; changing a sample in place would alter the other
 * examples too.
 */
export const page = {
  'ProductPrice: every presentation': () => (
    <View style={column}>
      <ProductPrice noGutter product={toDetail(plain)} />
      <ProductPrice noGutter product={toDetail(onOffer)} />
      <ProductPrice noGutter showDiscount discount="-15%" product={toDetail(onOffer)} />
      <ProductPrice noGutter cartQty={3} product={toDetail(inBulk)} />
      <ProductPrice noGutter product={toDetail({ ...onOffer, pbm })} />
      <ProductPrice noGutter isOtherBuyOption product={toDetail({ ...onOffer, pbm })} />
      <ProductPrice noGutter product={toDetail({ ...outOfStock, price: null })} />
    </View>
  ),
  'BannerMedControl: by prescription, refrigerated': () => (
    <View>
      <BannerMedControl product={toDetail({ ...plain, codTarja: 3 })} />
      <BannerMedControl product={toDetail({ ...plain, cdSubCategoria: 573 })} />
    </View>
  ),
  'CardSellerInfo: own delivery, partner': () => (
    <View style={column}>
      <Card.SellerInfo zqLog sellerId="1" sellerName="Calmitov" />
      <Card.SellerInfo
        sellerNameHighlight
        sellerId="102"
        sellerName="Bem Viver Distribuidora"
        onTap={() => {}}
      />
      <Card.BuyAndPickUp />
    </View>
  ),
};
