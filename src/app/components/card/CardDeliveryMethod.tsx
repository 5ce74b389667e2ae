import { View } from 'react-native';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { VBox, VSeparator } from '../layout';
import { H4 } from '../typography';

interface CardDeliveryMethodProps {
  /** Grey in place of white. */
  bgColor?: boolean;
  noGutter?: boolean;
}

/** Heads the ways in which a purchase can reach the customer. */
export const CardDeliveryMethod = ({ bgColor, noGutter }: CardDeliveryMethodProps) => (
  <Ground bgColor={bgColor}>
    <VBox noGutter={noGutter}>
      <VSeparator />
      <H4>{Localized.strings.components.howToReceive}</H4>
      <VSeparator />
    </VBox>
  </Ground>
);

const Ground = styled(View)<{ bgColor?: boolean }>(({ border, color }, { bgColor }) => ({
  borderRadius: border.radiusLarge,
  backgroundColor: bgColor ? color.grayXLight : color.white,
}));
