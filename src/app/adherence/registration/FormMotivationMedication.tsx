import { Button, Icon } from '@zq-bc/design-system';
import { useState } from 'react';
import { View } from 'react-native';
import { DividerGray } from '~/app/components/layout';
import { Touchable } from '~/app/components/touchable';
import { BodyBold } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { medicationEvents } from '../analytics';
import { AdherenceProvider } from '../state/AdherenceProvider';
import type { Care } from '../state/AdherenceState';
import { CareChoice } from './CareChoice';

interface FormMotivationMedicationProps {
  backStep: () => void;
  /** Gets nothing for a medicine without a motive. */
  addMedication: (care: Care['id'] | null) => void;
}

/** The second step of a new medicine: why it is taken. */
export function FormMotivationMedication({ backStep, addMedication }: FormMotivationMedicationProps) {
  const texts = Localized.strings.adherence.medicationRegistration.steps.step2;
  const loading = useContainer(AdherenceProvider, state => state.loadingRegisterMedication);
  const [care, setCare] = useState<Care | null>(null);

  const goOnWithout = () => {
    Container.get(AdherenceProvider).setState({ selectedCare: null });
    medicationEvents.addMedicationWithoutMotive();
    addMedication(null);
  };
  const add = () => {
    if (!care) return;
    medicationEvents.addMedicationWithMotive();
    addMedication(care.id);
  };
  const goBack = () => {
    medicationEvents.backStep();
    backStep();
  };
  return (
    <CareChoice selected={care} onSelect={setCare} onCancel={() => setCare(null)}>
      <Touchable
        disabled={loading}
        style={{ flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 }}
        onPress={goOnWithout}
      >
        <BodyBold style={{ flex: 1 }}>{texts.continueWithoutMotive}</BodyBold>
        <Icon symbol="zqicon-chevron-right" colorName="colorContent500" />
      </Touchable>
      <DividerGray />
      <View style={{ flexDirection: 'row', gap: 16 }}>
        <Button styleType="ghost" label={texts.buttons.goBack} onPress={goBack} />
        <View style={{ flex: 1 }}>
          <Button
            fullWidth
            styleType="conversion"
            label={texts.buttons.addMedication}
            disabled={!care}
            loading={loading}
            onPress={add}
          />
        </View>
      </View>
    </CareChoice>
  );
}
