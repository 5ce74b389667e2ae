import { View } from 'react-native';
import { HBox, HSeparator } from '~/app/components/layout';
import { Body, styledText } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';

interface PbmDiscountPricePointsProps {
  showDiscountPrice: boolean;
  showPBMPoints: boolean;
  price?: string | null;
  points?: number | null;
}

/** A programme's price, the points that it gives, or how to learn of them; cells of the caller's row. */
export function PbmDiscountPricePoints(props: PbmDiscountPricePointsProps) {
  const { showDiscountPrice, showPBMPoints, price, points } = props;
  const { payLabel, accumulateLabel, pointsLabel, howToKnowDiscountValue } =
    Localized.strings.components.discountPricePointsPbm;
  return (
    <>
      <HBox.Item wrap vAlign="center">
        {showDiscountPrice && showPBMPoints && <Body>{payLabel}</Body>}
        {showDiscountPrice && <Value>{price}</Value>}
        {!showDiscountPrice && !showPBMPoints && <Body type="callToAction">{howToKnowDiscountValue}</Body>}
      </HBox.Item>
      {showDiscountPrice && showPBMPoints && <HSeparator />}
      {showPBMPoints && (
        <HBox.Item wrap vAlign="center">
          <Body>{accumulateLabel}</Body>
          <Wrapper>
            <Value>{points}</Value>
            <Label>{pointsLabel}</Label>
          </Wrapper>
        </HBox.Item>
      )}
    </>
  );
}

const Label = styledText('small', 'regular', ({ color }) => ({ color: color.callToAction }));
const Value = styledText('xLarge', 'medium', ({ color }) => ({ color: color.callToAction }));
const Wrapper = styled(View)({ flexDirection: 'row', alignItems: 'baseline', gap: 4 });
