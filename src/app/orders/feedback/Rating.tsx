import { useState } from 'react';
import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Touchable } from '~/app/components/touchable';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';

const levels = [1, 2, 3, 4, 5];

/** Five faces, from unhappy to happy. */
export function Rating({ onTap }: { onTap: (rating: number) => void }) {
  const [chosen, setChosen] = useState<number>();
  const { rating: nameOf } = Localized.strings.feedback.accessibility;
  function choose(rating: number) {
    setChosen(rating);
    onTap(rating);
  }
  return (
    <Row>
      {levels.map(level => (
        <RatingItem
          key={level}
          rating={level}
          disabled={chosen !== undefined && chosen !== level}
          accessibilityLabel={nameOf(level, chosen === level)}
          onTap={choose}
        />
      ))}
    </Row>
  );
}

interface RatingItemProps {
  rating: number;
  /** Another level has been chosen. */
  disabled: boolean;
  accessibilityLabel: string;
  onTap: (rating: number) => void;
}

const RatingItem = ({ rating, disabled, accessibilityLabel, onTap }: RatingItemProps) => (
  <Level accessibilityRole="button" accessibilityLabel={accessibilityLabel} onPress={() => onTap(rating)}>
    <AssetImage value={`icon.custom.rating${rating}${disabled ? 'Disabled' : ''}`} height={44} />
  </Level>
);

const Row = styled(View)({ flexDirection: 'row', justifyContent: 'space-between' });
const Level = styled(Touchable)({
  width: 54,
  height: 54,
  alignItems: 'center',
  justifyContent: 'center',
});
