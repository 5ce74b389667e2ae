import { DOUBLE_TAP } from '@zq-bc/design-system';
import { useTask } from '@zq-bc/ports';
import { View } from 'react-native';
import { AccessAvailabilityProvider } from '~/app/cart/shared';
import type { Product } from '~/app/catalogue';
import { ProductProvider } from '~/app/catalogue/shared';
import { Button } from '~/app/components/button';
import { DividerGray } from '~/app/components/layout';
import { ProductHeader } from '~/app/components/product-header';
import { Touchable } from '~/app/components/touchable';
import { H2 } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { addTestId } from '~/app/core/format';
import { Navigation } from '~/app/core/navigation';
import { useAsyncData } from '~/app/core/query';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { buyAgain } from '../buy-again/buyAgain';
import { DetailsControlledInfo } from '../components/DetailsControlledInfo';
import type { Order, OrderProduct } from '../state/Order';
import { orderDetailEvents } from './orderDetailEvents';

interface ProductSectionProps {
  products: readonly OrderProduct[];
  order: Order;
}

/** What was bought, each product with a way to buy it again. */
export function ProductSection({ products, order }: ProductSectionProps) {
  const records = useProductRecords(products);
  return (
    <View>
      <H2 mb>{Localized.strings.orderDetail.purchasedProducts}</H2>
      <Frame>
        {products.map((product, index) => (
          <View key={product.skuString ?? product.sku}>
            {index > 0 && <DividerGray style={{ marginVertical: 16 }} />}
            <ProductRow
              product={product}
              record={records.find(({ sku }) => product.sku && sku === product.sku)}
              zipCode={order.shipping?.address?.zipCode}
            />
          </View>
        ))}
      </Frame>
      <DetailsControlledInfo products={products} order={order} />
    </View>
  );
}

/** The products as they are sold today. */
function useProductRecords(products: readonly OrderProduct[]): readonly Product[] {
  const skus = products.map(({ sku }) => sku).filter(Boolean);
  const load = async () => (skus.length > 0 ? Container.get(ProductProvider).getProductsBySku(skus) : []);
  return useAsyncData(load) ?? [];
}

interface ProductRowProps {
  product: OrderProduct;
  record?: Product;
  zipCode?: string;
}

function ProductRow({ product, record, zipCode }: ProductRowProps) {
  const { buyAgain: buyAgainText } = Localized.strings.orderDetail;
  const { buttonAddCart, cardClickableItem } = Localized.strings.automationTestId.orderDetailPage;
  const { sku, skuString, name } = product;
  const [isAdding, start] = useTask();

  function openProduct() {
    orderDetailEvents.productOpened(product);
    Navigation.showModal('ProductDetailPage', { sku: sku ?? null, skuString: sku ? undefined : skuString });
  }

  async function add() {
    orderDetailEvents.productBoughtAgain(product);
    const availability = Container.get(AccessAvailabilityProvider);
    const accessAvailability = availability.isProductEligible(record);
    // The customer may have left the place that the order went to.
    if (accessAvailability && zipCode && !availability.state.zipcode) void availability.setZipcode(zipCode);
    await buyAgain([{ ...product, accessAvailability }]);
  }

  return (
    <View style={{ gap: 16 }}>
      <Touchable
        accessibilityRole="link"
        accessibilityLabel={name}
        onPress={openProduct}
        {...addTestId(cardClickableItem)}
      >
        <ProductHeader
          title={name}
          description={product.packageQty}
          imgUrl={product.image}
          brandName={product.brand}
          thumbnailSize="medium"
        />
      </Touchable>
      <Button.Secondary
        small
        expanded
        text={buyAgainText}
        accessibilityLabel={`${buyAgainText}: ${name}`}
        loading={isAdding}
        debounce={DOUBLE_TAP}
        onTap={() => void start(add)}
        {...addTestId(buttonAddCart)}
      />
    </View>
  );
}

const Frame = styled(View)(({ border, color, spacing }) => ({
  padding: spacing.medium,
  borderWidth: border.width,
  borderRadius: border.radiusMedium,
  borderColor: color.grayLight,
  backgroundColor: color.white,
}));
