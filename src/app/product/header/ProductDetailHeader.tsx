import { TitleFocus } from '@zq-bc/design-system';
import { BenviraProvider } from '~/app/benefits';
import { Discount } from '~/app/catalogue/shared';
import { Card } from '~/app/components/card';
import { VBox, VSeparator } from '~/app/components/layout';
import { Spared } from '~/app/components/lazy-section';
import { Ratings } from '~/app/components/ratings';
import {
  BrandNameHeader,
  ManufacturerNameHeader,
  NameProduct,
  QuantityDescription,
} from '~/app/components/typography';
import { sellerIsZQ } from '~/app/core/address';
import { Container } from '~/app/core/container';
import { addTestId, keepUnits } from '~/app/core/format';
import { isOn } from '~/app/core/remote-config';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { needsPrescription, type ProductDetail } from '../ProductDetail';
import { PriceOptionsProvider } from '../price/PriceOptionsProvider';
import { BannerMedControl } from './BannerMedControl';
import { ProductGallery, type ProductGalleryProps } from './ProductGallery';
import { ProductStatusInApp } from './ProductStatusInApp';
import { PromotionalMechanic } from './PromotionalMechanic';

interface ProductDetailHeaderProps extends ProductGalleryProps {
  screenName: string;
  onSellerCardTap: () => void;
  /** The product can be bought now, and so picked up in a store. */
  isSold: boolean;
  /** The product may say that it can't be bought, and offer a notice when it can. */
  showWarnMe: boolean;
  /** The benefit card may say what it takes off. */
  showBenefit?: boolean;
  /** Leaves out how much the product is reduced by. */
  hidePercentage?: boolean;
}

/** A maker whose name came as a record instead of a text has none that could be shown. */
const hasMaker = ({ manufacturer }: ProductDetail) => manufacturer && !manufacturer.includes('object');

/** What the page tells of a product before its price. */
export function ProductDetailHeader({ product, isSold, showWarnMe, ...props }: ProductDetailHeaderProps) {
  const { showBenefit = true, hidePercentage } = props;
  const benefits = Container.get(BenviraProvider);
  const hasBenefit = useContainer(benefits, () => benefits.canShowBenviraTag(product));
  const isNew = useContainer(PriceOptionsProvider, state => state.enableNewPriceOption);
  const { bestPrice, isBenvira, isBlackFriday, ratings, savingPercentage, seller } = product;
  const showsPercent = !hidePercentage && !isNew && savingPercentage && !isBenvira && !isBlackFriday;
  return (
    <VBox bgColor>
      <VSeparator />
      {showBenefit && hasBenefit && (
        <Discount.BenviraStrikeTag benviraDiscount={bestPrice?.discountPercent} />
      )}
      <ProductGallery product={product} showImageZoomModal={props.showImageZoomModal} />
      <VSeparator />
      <TitleFocus>
        <NameProduct
          role="heading"
          {...addTestId(Localized.strings.automationTestId.productItem.productName)}
        >
          {keepUnits(product.name)}
        </NameProduct>
      </TitleFocus>
      <Spared>
        {!needsPrescription(product) && ratings && ratings.count > 0 && (
          <>
            <Ratings value={ratings.average} count={ratings.count} />
            <VSeparator small />
          </>
        )}
        {product.brand && <BrandNameHeader>{product.brand}</BrandNameHeader>}
        {product.packageQty && <QuantityDescription>{product.packageQty}</QuantityDescription>}
        {hasMaker(product) && <ManufacturerNameHeader>{product.manufacturer}</ManufacturerNameHeader>}
        <VSeparator small />
      </Spared>
      <BannerMedControl product={product} />
      {seller && (
        <Spared>
          <Card.SellerInfo
            sellerName={seller.name}
            sellerId={seller.id}
            zqLog={Boolean(seller.zqLog)}
            fromPDP
            bgColor
            sellerNameHighlight={!sellerIsZQ(seller.id)}
            onTap={props.onSellerCardTap}
          />
          <VSeparator />
          {isSold && seller.zqLog && sellerIsZQ(seller.id) && (
            <>
              <Card.BuyAndPickUp />
              <VSeparator />
            </>
          )}
        </Spared>
      )}
      {showWarnMe && isOn('warn_me') && (
        <ProductStatusInApp product={product} screenName={props.screenName} />
      )}
      {showsPercent && (
        <>
          <Discount.Badge
            dashed
            text={Localized.strings.productDetail.priceDiscount(Math.floor(savingPercentage.value) || null)}
          />
          <VSeparator />
        </>
      )}
      {isBlackFriday && <PromotionalMechanic />}
    </VBox>
  );
}
