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
  return (
    <RatingsWrapper>
      <RatingsStars average={value} />
      {!hideText && showRatingsNumber && value !== undefined && (
        <RatingValue>{String(value).replace('.', ',')}</RatingValue>
      )}
      {!hideText && count > 0 && <CountRatingsText>{`(${count} avaliações)`}</CountRatingsText>}
    </RatingsWrapper>
  );
}
