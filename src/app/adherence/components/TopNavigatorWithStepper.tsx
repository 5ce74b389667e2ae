import { Icon } from '@zq-bc/design-system';
import { View } from 'react-native';
import { TouchableOpacityIcon } from '~/app/components/touchable';
import { Localized } from '~/app/core/texts';
import { Container, PageTitle, ProgressBar, Side, StepsText } from './TopNavigator';

interface TopNavigatorWithStepperProps {
  title: string;
  steps: readonly { id: number | string; title: string }[];
  /** Its place in the list, "0" or "1" */
  currentStep: string;
  onPressClose: () => void;
}

const widths: Record<string, number> = { 0: 50, 1: 100 };

/** The top bar of a flow in steps. */
export function TopNavigatorWithStepper(props: TopNavigatorWithStepperProps) {
  const { title, steps, currentStep, onPressClose } = props;
  const { headerTopNavigator } = Localized.strings.adherence.homeAdherence;
  const stepText = headerTopNavigator(steps[Number(currentStep)]?.id ?? '1', steps.length);
  return (
    <View style={{ zIndex: 1 }}>
      <Container>
        <Side />
        <View style={{ flex: 1, paddingBottom: 8 }}>
          {/* It takes the screen reader's focus as it appears, so each step begins with it. */}
          <PageTitle
            key={currentStep}
            accessibilityLabel={`${title}, ${stepText}`}
            style={{ flex: 0, paddingBottom: 0 }}
          >
            {title}
          </PageTitle>
          <StepsText aria-hidden>{stepText}</StepsText>
        </View>
        <Side>
          <TouchableOpacityIcon accessibilityLabel={Localized.strings.general.close} onPress={onPressClose}>
            <Icon symbol="zqicon-dismiss" size="medium" colorName="colorContent500" />
          </TouchableOpacityIcon>
        </Side>
      </Container>
      <ProgressBar width={widths[currentStep]} />
    </View>
  );
}
