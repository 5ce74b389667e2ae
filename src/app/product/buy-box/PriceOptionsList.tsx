import { BenviraProvider } from '~/app/benefits';
import { VSeparator } from '~/app/components/layout';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { BenefitListThemed } from '../benefit/BenefitListThemed';
import type { ProductDetail } from '../ProductDetail';
import type { ProductDetailStore } from '../page/ProductDetailStore';
import type { PriceOption } from '../price/dynamicPriceOptions';
import { BuyControls } from './BuyControls';
import { OtherBuySubTitle, ProductDetailFooterStyled } from './buyBoxStyled';
import { LmpmComponentThemed } from './LmpmComponentThemed';
import { PbmComponentThemed } from './PbmComponentThemed';
import { SubscriptionOffer } from './SubscriptionOffer';
import { useBuyOptions } from './useBuyOptions';

interface PriceOptionsListProps {
  store: ProductDetailStore;
  product: ProductDetail;
}

/** The price without any benefit. */
const DefaultPrice = (props: PriceOptionsListProps) => (
  <ProductDetailFooterStyled>
    <VSeparator />
    <BuyControls {...props} option="NOBENEFITS" />
  </ProductDetailFooterStyled>
);

function BenefitPrice({ store, product }: PriceOptionsListProps) {
  const benefit = useContainer(store, state => state.benefit);
  return (
    <BenefitListThemed {...{ product, benefit }} onSelectBenviraDiscount={store.selectBenefit}>
      <BuyControls store={store} product={{ ...product, pbm: null }} option="BENVIRA" />
    </BenefitListThemed>
  );
}

interface OptionProps extends PriceOptionsListProps, Pick<PriceOption, 'type'> {
  hasCardPrice: boolean;
}

function Option({ type, store, product, hasCardPrice }: OptionProps) {
  if (type === 'BENVIRA') return <BenefitPrice store={store} product={product} />;
  if (type === 'PBM') return <PbmComponentThemed store={store} product={product} isAlone={hasCardPrice} />;
  if (type === 'NOBENEFITS') return <DefaultPrice store={store} product={product} />;
  if (type === 'SUBSCRIPTION') return <SubscriptionOffer product={product} />;
  if (type === 'LMPM') return <LmpmComponentThemed product={product} />;
  return null;
}

/** Every way to buy the product; the first stands apart from the others. */
export function PriceOptionsList(props: PriceOptionsListProps) {
  const options = useBuyOptions(props.store, props.product);
  const [first, ...others] = options;
  const isCardActive = useContainer(BenviraProvider, state => Boolean(state.activeCard));
  // All prices are the active card's, and stand under its name.
  const hasCardPrice = isCardActive && options.some(({ type }) => type === 'BENVIRA');
  // Beside its discount, a laboratory's programme offers the plain price.
  const hasOwnHeading = props.product.pbm?.isApplied === false && !hasCardPrice;
  return (
    <>
      {first && <Option key={first.type} type={first.type} hasCardPrice={hasCardPrice} {...props} />}
      {others.length > 0 && !hasOwnHeading && (
        <ProductDetailFooterStyled>
          <OtherBuySubTitle role="heading">
            {Localized.strings.productDetail.otherBuyOptionsTitle}
          </OtherBuySubTitle>
        </ProductDetailFooterStyled>
      )}
      {others.map(({ type }) => (
        <Option key={type} type={type} hasCardPrice={hasCardPrice} {...props} />
      ))}
    </>
  );
}
