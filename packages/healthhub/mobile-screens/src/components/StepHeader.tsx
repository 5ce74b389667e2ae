import { Icon, StepRing } from '@zq-bc/design-system';
import { BrandText, ScreenTitle, useRefInject } from '@zq-bc/ports';
import { StyleSheet, View } from 'react-native';

const STEPS = 5;

interface StepHeaderProps {
  /** Missing once the booking is made */
  step?: number;
  title: string;
  subtitle?: string;
}

/** Says how far the booking has come, above the step's own title, or that it is made. */
export function StepHeader({ step, title, subtitle }: StepHeaderProps) {
  const theme = useRefInject('Theme');
  const green = theme.get('colors.globalFeedbackPositive500');
  return (
    <View style={styles.row}>
      <StepRing
        size={56}
        step={step ?? STEPS}
        steps={STEPS}
        isDone={!step}
        color={step ? theme.get('colors.globalBrand500') : green}
        ground={theme.get('colors.globalBackground200')}
      >
        {step ? (
          <BrandText isStrong maxFontSizeMultiplier={1.2}>{`${step}/${STEPS}`}</BrandText>
        ) : (
          <Icon symbol="zqicon-checkmark" color={green} />
        )}
      </StepRing>
      <View style={styles.texts}>
        {step ? <BrandText isHeading>{title}</BrandText> : <ScreenTitle>{title}</ScreenTitle>}
        {subtitle && (
          <BrandText isQuiet size={14}>
            {subtitle}
          </BrandText>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  texts: { flex: 1 },
});
