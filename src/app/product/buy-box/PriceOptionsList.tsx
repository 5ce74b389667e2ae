import { View } from 'react-native';
import { VBox, VSeparator } from '~/app/components/layout';
import { Spinner } from '~/app/components/spinner';
import { useContainer } from '~/app/core/StateContainer';
import { styled } from '~/app/core/theme';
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
function DefaultPrice({ store, product }: PriceOptionsListProps) {
  const isLoading = useContainer(store, state => state.benefit.loading);
  return (
    <ProductDetailFooterStyled>
      {isLoading ? (
        <FooterLoading>
          <Spinner />
        </FooterLoading>
      ) : (
        <BuyControls store={store} product={product} option="NOBENEFITS" />
      )}
    </ProductDetailFooterStyled>
  );
}

function Option({ type, store, product }: PriceOptionsListProps & Pick<PriceOption, 'type'>) {
  if (type === 'NOBENEFITS') return <DefaultPrice store={store} product={product} />;
  if (type === 'SUBSCRIPTION') return <SubscriptionOffer product={product} />;
  return null;
}

/** Every way to buy the product, in the order of `dynamicPriceOptions`. Those of later features draw nothing yet. */
export const PriceOptionsList = (props: PriceOptionsListProps) =>
  options.map(({ id, type }) => <Option key={id} type={type} {...props} />);

const ProductDetailFooterStyled = (props: { children: React.ReactNode }) => (
  <VBox bgColor>
    <VSeparator />
    {props.children}
    <VSeparator />
  </VBox>
);
const FooterLoading = styled(View)({ minHeight: 100, justifyContent: 'center' });
