import { VBox, VSeparator } from '~/app/components/layout';
import type { ProductDetail } from '../ProductDetail';
import type { ProductDetailStore } from '../page/ProductDetailStore';
import { contentList, dynamicPriceOptions, type PriceOption } from '../price/dynamicPriceOptions';
import { BuyControls } from './BuyControls';
import { SubscriptionOffer } from './SubscriptionOffer';

interface PriceOptionsListProps {
  store: ProductDetailStore;
  product: ProductDetail;
}

const options = dynamicPriceOptions(contentList);

/** The price without any benefit. */
const DefaultPrice = (props: PriceOptionsListProps) => (
  <VBox bgColor>
    <VSeparator />
    <BuyControls {...props} option="NOBENEFITS" />
    <VSeparator />
  </VBox>
);

function Option({ type, store, product }: PriceOptionsListProps & Pick<PriceOption, 'type'>) {
  if (type === 'NOBENEFITS') return <DefaultPrice store={store} product={product} />;
  if (type === 'SUBSCRIPTION') return <SubscriptionOffer product={product} />;
  return null;
}

/** Every way to buy the product, in the order of `dynamicPriceOptions`. Those of later features draw nothing yet. */
export const PriceOptionsList = (props: PriceOptionsListProps) =>
  options.map(({ id, type }) => <Option key={id} type={type} {...props} />);
