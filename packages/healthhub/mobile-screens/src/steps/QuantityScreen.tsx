import { Loaded, ScreenTitle, useRefInject } from '@zq-bc/ports';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Choice } from '../components/Choice';
import { Step } from '../components/Step';
import { StepHeader } from '../components/StepHeader';

const upTo = (most: number) => Array.from({ length: most }, (_, index) => index + 1);

/** Step two: for how many people. */
export function QuantityScreen() {
  const controller = useRefInject('NewAppointmentQuantityController');
  const [chosen, choose] = useState(controller.getSavedAppointment().get('appointmentQuantity'));
  const goOn = () => {
    controller.analyticsLogEventContinue();
    controller.continue();
  };
  return (
    <Step controller={controller} next={{ disabled: !chosen, onPress: goOn }}>
      <StepHeader step={2} title="Quantidade de pessoas" />
      <ScreenTitle size={18}>Para quantas pessoas é o agendamento?</ScreenTitle>
      <Loaded load={() => controller.getMaxSlotsPerUser()}>
        {most => (
          <View role="radiogroup" style={styles.row}>
            {upTo(most).map(number => (
              <Choice
                key={number}
                label={String(number)}
                isChosen={number === chosen}
                style={styles.number}
                onPress={() => {
                  controller.analyticsLogEventSelect(number);
                  controller.setAppointmentQuantitySelection(number);
                  choose(number);
                }}
              />
            ))}
          </View>
        )}
      </Loaded>
    </Step>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  number: { minWidth: 64, minHeight: 64 },
});
