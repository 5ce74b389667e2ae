import { BRAND_TOKENS, QUOR_TOKENS } from '@zq-bc/design-system';
import type { ReactNode } from 'react';
import { Discount, PriceDiscount, PriceLmpm, PriceNotSellable } from '~/app/catalogue/shared';
import { HBox, HSeparator, VBox } from '~/app/components/layout';
import { Container } from '~/app/core/container';
import { addTestId } from '~/app/core/format';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { PbmProvider } from '~/app/laboratory';
import type { ProductDetail } from '../ProductDetail';
import { PriceOptionsProvider } from './PriceOptionsProvider';
import { PricePrefix } from './PricePrefix';

interface ProductPriceProps {
  product: ProductDetail;
  /** How many of the product the cart holds. */
  cartQty?: number;
  noGutter?: boolean;
  /** What a benefit card saves, such as "-20%". */
  discount?: string;
  showDiscount?: boolean;
  /** The price beside that of a laboratory programme. */
  isOtherBuyOption?: boolean;
  screenName?: string;
}

const GREY = BRAND_TOKENS.colorBackground500;

const newPriceId = () =>
  addTestId(Localized.strings.automationTestId.productDetailPage.newProductPrice).testID;
const oldPriceId = () =>
  addTestId(Localized.strings.automationTestId.productDetailPage.oldProductPrice).testID;

function PercentBadge({ percent }: { percent?: number }) {
  if (!percent) return null;
  return (
    <Discount.DSBadge
      text={Localized.strings.productDetail.priceDiscountPdp(percent)}
      iconName="zqicon-arrow-down"
      backgroundColor={QUOR_TOKENS.colorFeedbackPositive100}
    />
  );
}

/** The struck price with what is saved on it. */
const StruckPrice = ({ oldPrice, percent }: { oldPrice: string; percent?: number }) => (
  <HBox vAlign="center">
    <PricePrefix lineThrough isDiscount price={oldPrice} testID={oldPriceId()} />
    <HSeparator small />
    <PercentBadge percent={percent} />
  </HBox>
);

const PriceWithBenefit = ({ children, discount }: { children: ReactNode; discount?: string | false }) => (
  <HBox vAlign="center">
    {children}
    {discount && <Discount.BenviraTagBenefitCard discount={discount} />}
  </HBox>
);

function OldPrice({ product, discount, showDiscount }: ProductPriceProps) {
  const isNew = useContainer(PriceOptionsProvider, state => state.enableNewPriceOption);
  const { oldPrice, price, savingPercentage } = product;
  const benefit = showDiscount && discount;
  if (isNew) {
    return (
      <>
        <StruckPrice oldPrice={oldPrice?.label ?? ''} percent={savingPercentage?.value} />
        <PriceWithBenefit discount={benefit}>
          <PricePrefix price={price?.label} testID={newPriceId()} />
        </PriceWithBenefit>
      </>
    );
  }
  return (
    <>
      <PricePrefix
        lineThrough
        isDiscount
        prefix={`${Localized.strings.productDetail.price.from} `}
        price={oldPrice?.label}
        color={GREY}
        testID={oldPriceId()}
      />
      <PriceWithBenefit discount={benefit}>
        <PricePrefix
          prefix={`${Localized.strings.productDetail.price.now} `}
          price={price?.label}
          testID={newPriceId()}
        />
      </PriceWithBenefit>
    </>
  );
}

/** The price of the product's laboratory programme. */
function PbmPrice({ product }: ProductPriceProps) {
  const { oldPrice, price, pbm } = product;
  const programmePrice = Container.get(PbmProvider).getDiscountPrice(product) ?? oldPrice ?? price;
  return (
    <>
      {oldPrice && <StruckPrice oldPrice={oldPrice.label} percent={pbm?.savingPercentage?.value} />}
      <PricePrefix price={programmePrice?.label} testID={newPriceId()} />
    </>
  );
}

const OtherBuyOption = ({ product: { price, savingPercentage } }: ProductPriceProps) => (
  <HBox vAlign="center">
    <PricePrefix price={price?.label} testID={newPriceId()} />
    <HSeparator small />
    <PercentBadge percent={savingPercentage?.value} />
  </HBox>
);

/** Every amount stands there as the back end wrote it. */
function Presentation(props: ProductPriceProps) {
  const isNew = useContainer(PriceOptionsProvider, state => state.enableNewPriceOption);
  const { product, cartQty = 0, screenName } = props;
  const { lmpm, oldPrice, pbm, price } = product;
  if (props.isOtherBuyOption) return <OtherBuyOption {...props} />;
  if (lmpm && cartQty && cartQty >= lmpm.qty) {
    return (
      <>
        <PriceDiscount oldPrice={(oldPrice ?? price)?.label ?? ''} />
        <PriceLmpm qty={lmpm.qty} price={lmpm.price.label} />
      </>
    );
  }
  if (pbm && isNew) return <PbmPrice {...props} />;
  if (oldPrice) return <OldPrice {...props} />;
  if (price) {
    const { productValue } = Localized.strings.automationTestId.productItem;
    return <PricePrefix price={price.label} {...addTestId(productValue)} />;
  }
  return <PriceNotSellable product={product} screenName={screenName} />;
}

/** What the product costs, in the one way that fits it. */
export const ProductPrice = (props: ProductPriceProps) => (
  <VBox noGutter={props.noGutter}>
    <Presentation {...props} />
  </VBox>
);
