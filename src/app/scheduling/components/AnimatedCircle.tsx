import { BRAND_TOKENS, StepRing } from '@zq-bc/design-system';
import { memo } from 'react';
import { useWindowDimensions } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { styledText } from '~/app/components/typography';
import { useTheme } from '~/app/core/theme';

export interface AnimatedCircleProps {
  numberOfSteps: number;
  stepNumber: number;
  hasFinished?: boolean;
  /** Stands in place of the step's number. */
  icon?: string;
}

const GREEN = BRAND_TOKENS.colorFeedbackPositivePure;

/** A ring that is filled as far as the booking has come. */
export const AnimatedCircle = memo(function AnimatedCircle(props: AnimatedCircleProps) {
  const { numberOfSteps, stepNumber, hasFinished, icon } = props;
  const { color } = useTheme();
  const { height } = useWindowDimensions();
  const size = Math.round(height * 0.074);
  return (
    <StepRing
      size={size}
      step={stepNumber}
      steps={numberOfSteps}
      isDone={hasFinished}
      color={hasFinished ? GREEN : color.brand.pure}
      ground={color.global.neutral.lightest}
    >
      {icon ? (
        <AssetImage value={icon} style={{ width: size * 0.45, tintColor: GREEN }} />
      ) : (
        <AnimatedCircleText1 maxFontSizeMultiplier={1.2}>
          {stepNumber}
          <AnimatedCircleText2>{`/${numberOfSteps}`}</AnimatedCircleText2>
        </AnimatedCircleText1>
      )}
    </StepRing>
  );
});

const AnimatedCircleText1 = styledText('xMedium', 'bold');

const AnimatedCircleText2 = styledText('xSmall', 'regular', ({ color }) => ({ color: color.gray }));
