import { View } from 'react-native';
import { DividerGray } from '~/app/components/layout';
import { Triggerable } from '~/app/components/native-ad';
import { Ratings } from '~/app/components/ratings';
import { Shimmer } from '~/app/components/shimmer';
import { Thumbnail } from '~/app/components/thumbnail';
import { BodyBold } from '~/app/components/typography';
import { keepUnits } from '~/app/core/format';
import { Navigation } from '~/app/core/navigation';
import { styled } from '~/app/core/theme';
import type { Product } from '../Product';
import { PriceComponent } from '../price';
import { ProductSponsoredLabel } from '../product-card';
import { cardEvents } from '../product-card/cardEvents';
import { hasEnoughRatings } from '../product-card/cardRules';
import { type SponsoredProductAd, useAdvertisedProduct } from './useAdvertisedProduct';

const GAP = 15;

export interface SponsoredProductSuggestionProps {
  ad: SponsoredProductAd;
  term: string;
  index: number;
  /** The product can't be had. */
  onMissing: () => void;
  /** The search picks a product for a medication reminder. */
  onTapGoToReminder?: (product: Pick<Product, 'sku' | 'name'>) => void;
}

/** The product that an ad among the suggestions names. */
export function SponsoredProductSuggestion(props: SponsoredProductSuggestionProps) {
  const { ad, term, index, onMissing, onTapGoToReminder } = props;
  const product = useAdvertisedProduct(ad, found => {
    if (found) cardEvents.sponsoredSeen(found, { term, index });
    else onMissing();
  });

  if (product === undefined) return <LoadingRow />;
  if (!product) return null;

  const choose = () => {
    if (onTapGoToReminder) {
      onTapGoToReminder({ sku: product.sku, name: product.name });
      return;
    }
    cardEvents.suggestionOpened(product, term, index);
    Navigation.showModal('ProductDetailPage', { sku: Number.parseInt(ad.sku, 10), skuString: ad.sku });
  };
  return (
    <>
      <Row>
        <Picture>
          <Thumbnail img={{ uri: product.image }} size="large" />
        </Picture>
        <Texts>
          <BodyBold numberOfLines={2}>{keepUnits(product.name)}</BodyBold>
          {hasEnoughRatings(product) && <Ratings value={product.ratings?.average} hideText />}
          <ProductSponsoredLabel visible alignItem="flex-start" />
          {!onTapGoToReminder && (
            <Price>
              <PriceComponent product={product} />
            </Price>
          )}
        </Texts>
        <Triggerable aria-label={product.name} onPress={choose} />
      </Row>
      <DividerGray />
    </>
  );
}

const LoadingRow = () => (
  <Shimmer>
    <Row>
      <Picture>
        <Shimmer.Box dark height={120} />
      </Picture>
      <Texts>
        <Shimmer.Box width={200} height={24} />
        <Shimmer.Box width={87} height={24} style={{ marginTop: 8 }} />
        <Price>
          <Shimmer.Box width={100} height={24} />
        </Price>
      </Texts>
    </Row>
    <DividerGray />
  </Shimmer>
);

const Row = styled(View)(theme => ({
  flexDirection: 'row',
  alignItems: 'flex-start',
  padding: theme.spacing.large,
  backgroundColor: theme.color.white,
}));
const Picture = styled(View)({ width: '30%', maxWidth: 120, alignItems: 'center' });
const Texts = styled(View)({ flex: 1, minHeight: 120, paddingHorizontal: GAP });
const Price = styled(View)(theme => ({
  flexGrow: 1,
  alignItems: 'flex-end',
  justifyContent: 'flex-end',
  marginRight: -GAP,
  paddingTop: theme.spacing.small,
}));
