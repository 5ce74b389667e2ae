import { percentOf } from '@zq-bc/design-system';
import { useWindowDimensions } from 'react-native';
import { Localized } from '~/app/core/texts';
import { HBox, VBox, VSeparator } from '../layout';
import { getRatingsGrade, parseRatingValue } from './gradeTexts';
import { RatingsStars } from './RatingsStars';
import {
  CountRatingsText,
  FewRatingsBox,
  FewRatingsText,
  Progress,
  ProgressContainer,
  ProgressText,
  ProgressTextContainer,
  ProgressTitle,
  RatingsBoxGradeText,
  RatingsBoxGradeValue,
  RatingsTitle,
} from './ratingsStyled';

interface RatingsBoxProps {
  value?: number;
  count?: number;
  /** The share of each star count in percent, from five stars down. */
  stars?: { count: number; value: number }[];
  showTitle?: boolean;
  compact?: boolean;
}

const GAPS = {
  normal: { title: 32, notice: 16, grade: 24, rows: 12, end: 24 },
  compact: { title: 16, notice: 8, grade: 12, rows: 6, end: 12 },
};

/** All ratings of a product at a glance, or a notice that there are none. */
export function RatingsBox({ value = 0, count = 0, stars = [], showTitle, compact }: RatingsBoxProps) {
  const { title, noRatingsForProduct } = Localized.strings.ratings;
  const { fontScale } = useWindowDimensions();
  const gaps = GAPS[compact ? 'compact' : 'normal'];
  return (
    <VBox bgColor>
      {showTitle && (
        <>
          <VSeparator height={gaps.title} />
          <RatingsTitle role="heading">{title}</RatingsTitle>
        </>
      )}
      {count < 1 ? (
        <FewRatingsBox>
          <VSeparator height={gaps.notice} />
          <RatingsStars size="xsmall" spaceBetweenStars={4} />
          <VSeparator height={gaps.notice} />
          <FewRatingsText>{noRatingsForProduct}</FewRatingsText>
        </FewRatingsBox>
      ) : (
        <>
          <VSeparator height={gaps.grade} />
          <HBox hAlign="center" vAlign="center">
            <HBox.Item wrap hAlign="center">
              <RatingsBoxGradeValue>{parseRatingValue(value)}</RatingsBoxGradeValue>
              <RatingsBoxGradeText>{getRatingsGrade(Math.round(value) - 1)}</RatingsBoxGradeText>
            </HBox.Item>
            <HBox.Item wrap style={{ marginLeft: 24 }}>
              <RatingsStars average={value} size="xsmall" spaceBetweenStars={4} />
              <VSeparator small />
              <CountRatingsText center>{Localized.strings.ratings.exactCount(count)}</CountRatingsText>
            </HBox.Item>
          </HBox>
          <VSeparator height={gaps.grade} />
          {stars.map((row, place) => (
            <HBox
              key={row.count}
              vAlign="center"
              style={{ marginBottom: place < stars.length - 1 ? gaps.rows : 0 }}
            >
              <ProgressTitle style={{ width: 66 * fontScale }}>
                {getRatingsGrade(stars.length - 1 - place)}
              </ProgressTitle>
              <ProgressContainer>
                <Progress style={{ width: `${percentOf(row.value)}%` }} />
              </ProgressContainer>
              <ProgressTextContainer style={{ width: 49 * fontScale }}>
                <ProgressText>{`${percentOf(row.value)}%`}</ProgressText>
              </ProgressTextContainer>
            </HBox>
          ))}
        </>
      )}
      <VSeparator height={gaps.end} />
    </VBox>
  );
}
