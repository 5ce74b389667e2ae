import { memo } from 'react';
import { DividerGray, HBox, VSeparator } from '../layout';
import { RatingsStars } from './RatingsStars';
import { DateText, DescriptionRating, NameText, RatingContainer } from './ratingsStyled';

interface RatingProps {
  name?: string;
  date?: string;
  rate?: number;
  opinion?: string;
  showDivisor?: boolean;
  showFullOpinion?: boolean;
}

/** One customer's review. */
export const Rating = memo(function Rating({
  name,
  date,
  rate,
  opinion,
  showDivisor = false,
  showFullOpinion = true,
}: RatingProps) {
  return (
    <>
      <RatingContainer>
        <HBox>
          <HBox.Item>
            <NameText numberOfLines={1}>{name}</NameText>
          </HBox.Item>
          <DateText>{date}</DateText>
        </HBox>
        <VSeparator height={8} />
        <RatingsStars average={rate} spaceBetweenStars={4} />
        <VSeparator height={16} />
        <DescriptionRating numberOfLines={showFullOpinion ? undefined : 2}>{opinion}</DescriptionRating>
      </RatingContainer>
      {showDivisor && <DividerGray />}
    </>
  );
});
