import { useEffect } from 'react';
import { View } from 'react-native';
import { RatingsProvider } from '~/app/catalogue/shared';
import { DividerGray, VBox, VSeparator } from '~/app/components/layout';
import { Spared } from '~/app/components/lazy-section';
import { Rating, RatingsBox, RatingsStars, RatingsTitle } from '~/app/components/ratings';
import { Shimmer } from '~/app/components/shimmer';
import { Touchable } from '~/app/components/touchable';
import { Body, BodyBold } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { ratingStars } from '~/app/core/format';
import { Navigation } from '~/app/core/navigation';
import { isOn } from '~/app/core/remote-config';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import type { ProductDetail } from '../ProductDetail';
import { productEvents } from '../productEvents';

/** The newest thing that a customer said of the product. */
function LastRating() {
  const isLoading = useContainer(RatingsProvider, state => state.lastOpinionLoading);
  const opinion = useContainer(RatingsProvider, state => state.lastOpinion.lastProductOpinion);
  if (isLoading) {
    return (
      <VBox>
        <Shimmer style={{ gap: 16, paddingVertical: 16 }}>
          <Shimmer.Text width="50%" />
          <Shimmer.Text width="30%" />
          <Shimmer.Text width="80%" />
        </Shimmer>
      </VBox>
    );
  }
  if (!opinion) return null;
  const { name, createdAt, rate, opinion: text } = opinion;
  return (
    <VBox>
      <VSeparator small />
      <Rating name={name} date={createdAt} rate={rate} opinion={text} showFullOpinion={false} />
    </VBox>
  );
}

const NoRatings = () => (
  <VBox>
    <VSeparator />
    <RatingsTitle role="heading">{Localized.strings.ratings.title}</RatingsTitle>
    <VSeparator height={24} />
    <RatingsStars size="xsmall" spaceBetweenStars={4} />
    <VSeparator small />
    <Body>{Localized.strings.ratings.errorToLoadingRatings}</Body>
    <VSeparator />
  </VBox>
);

interface RatingsCardProps {
  product: ProductDetail;
  /** Prescription classes of medicines that aren't rated in public. */
  invalidTarja: readonly number[];
  isVisible: boolean;
}

/** What customers think of the product, and the way to all that they wrote. */
export function RatingsCard({ product, invalidTarja, isVisible }: RatingsCardProps) {
  const showAllRatings = useContainer(RatingsProvider, state => state.showAllRatings);
  const showLastRating = useContainer(RatingsProvider, state => state.showLastRating);
  const { codTarja, ratings, ratingsHistogram, skuString } = product;
  const isShown = !invalidTarja.includes(codTarja);
  useEffect(() => {
    if (isShown && isVisible) void Container.get(RatingsProvider).getlastOpinionProduct(skuString);
  }, [isShown, isVisible, skuString]);

  const openAllRatings = () => {
    productEvents.ratingsOpened();
    Navigation.navigate('RatingsPage', { product });
  };

  if (!isShown) return null;
  return (
    <Ground>
      <Spared>
        {ratings ? (
          <RatingsBox
            showTitle
            value={ratings.average}
            count={ratings.count}
            stars={isOn('enabled_rating_progress') ? ratingStars(ratingsHistogram) : undefined}
          />
        ) : (
          <NoRatings />
        )}
        {showLastRating && <LastRating />}
        {ratings && ratings.average > 0 && showAllRatings && (
          <>
            <DividerGray />
            <AllRatings accessibilityRole="link" onPress={openAllRatings}>
              <BodyBold type="callToAction">{Localized.strings.productDetail.showAllRatings}</BodyBold>
            </AllRatings>
          </>
        )}
      </Spared>
    </Ground>
  );
}

const Ground = styled(View)(theme => ({ backgroundColor: theme.color.white }));
const AllRatings = styled(Touchable)({ minHeight: 48, alignItems: 'center', justifyContent: 'center' });
