import { formatDecimal } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import { RatingsStars } from './RatingsStars';
import { CountRatingsText, RatingsWrapper, RatingValue } from './ratingsStyled';

interface RatingsProps {
  value?: number;
  count?: number;
  showRatingsNumber?: boolean;
  /** Shows the stars alone. */
  hideText?: boolean;
}

/** A product's ratings in one line. */
export function Ratings({ value, count = 0, showRatingsNumber = true, hideText = false }: RatingsProps) {
  const stars = <RatingsStars average={value} />;
  if (hideText) return stars;
  return (
    <RatingsWrapper>
      {stars}
      {showRatingsNumber && value !== undefined && <RatingValue>{formatDecimal(value)}</RatingValue>}
      {count > 0 && <CountRatingsText>{Localized.strings.ratings.count(count)}</CountRatingsText>}
    </RatingsWrapper>
  );
}
