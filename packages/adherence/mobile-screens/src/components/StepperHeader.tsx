import { useAnnouncement } from '@zq-bc/design-system';
import { BrandText, useRefInject } from '@zq-bc/ports';
import { StyleSheet, View } from 'react-native';
import { Header, type HeaderProps } from './Header';

interface StepperHeaderProps extends Omit<HeaderProps, 'children'> {
  /** From 1 on */
  currentStep: number;
  steps: number;
  /** The title's label names the step, too. */
  isStepInTitle?: boolean;
  accessibilityLabelStep?: string;
  testIDStep?: string;
}

/** The bar of a flow in steps, with how far the customer has come. */
export function StepperHeader(props: StepperHeaderProps) {
  const { currentStep, steps, isStepInTitle, accessibilityLabelStep, testIDStep, ...header } = props;
  const step = `Passo ${currentStep} de ${steps}`;
  const announced = useAnnouncement(isStepInTitle ? undefined : step);
  const backgroundColor = useRefInject('Theme').get('colors.globalBrand500');
  return (
    <View style={styles.top}>
      <Header {...header}>
        <BrandText
          {...announced}
          aria-hidden={isStepInTitle}
          isQuiet
          size={12}
          style={styles.step}
          accessibilityLabel={accessibilityLabelStep}
          testID={testIDStep}
        >
          {step}
        </BrandText>
      </Header>
      <View style={[styles.progress, { backgroundColor, width: `${(currentStep / steps) * 100}%` }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  top: { zIndex: 1 },
  step: { textAlign: 'center' },
  progress: { position: 'absolute', bottom: 0, height: 2, zIndex: 1 },
});
