import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Touchable } from '~/app/components/touchable';
import { BodySecondary } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';

const ratings = [1, 2, 3, 4, 5] as const;

interface FeedbackRatingProps {
  /** 0 as long as there is none. */
  selected: number;
  onRatingSelected: (rating: number) => void;
}

/** Five faces, from unhappy to happy. */
export function FeedbackRating({ selected, onRatingSelected }: FeedbackRatingProps) {
  const { avaliation } = Localized.strings.feedback;
  return (
    <Row role="radiogroup">
      {ratings.map(value => (
        <RatingItem
          key={value}
          value={value}
          image={`icon.custom.feedbackRating${value}`}
          label={avaliation[`rating${value}`]}
          isSelected={selected === value}
          isUnselected={!selected}
          onPress={onRatingSelected}
        />
      ))}
    </Row>
  );
}

interface RatingItemProps {
  value: number;
  image: string;
  label: string;
  isSelected: boolean;
  /** No face is chosen yet. */
  isUnselected: boolean;
  onPress: (value: number) => void;
}

function RatingItem({ value, image, label, isSelected, isUnselected, onPress }: RatingItemProps) {
  const isActive = isSelected || isUnselected;
  return (
    <Option
      accessibilityRole="radio"
      aria-checked={isSelected}
      accessibilityLabel={label}
      onPress={() => onPress(value)}
      testID={`rating-${value}`}
    >
      <AssetImage value={isActive ? image : `${image}NotSelected`} size="small" />
      <BodySecondary center type={isActive ? undefined : 'disabled'}>
        {label}
      </BodySecondary>
    </Option>
  );
}

const Row = styled(View)({ flexDirection: 'row', justifyContent: 'space-between' });
const Option = styled(Touchable)({ width: 60, minHeight: 44, alignItems: 'center', rowGap: 8 });
