import { clock, Loaded, ScreenTitle, useLoaded, useNow, useRefInject } from '@zq-bc/ports';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Choice } from '../components/Choice';
import { Step } from '../components/Step';
import { StepHeader } from '../components/StepHeader';

/** Step three: on which day. */
export function DateScreen() {
  const controller = useRefInject('NewAppointmentDateController');
  const normalizer = useRefInject('Normalizer');
  const [chosen, choose] = useState(controller.getSavedAppointment().get('scheduleDate')?.date);
  const { data, ...load } = useLoaded(() => controller.getScheduleDate(), [useNow(clock.today)]);
  const days = data?.daysToSchedule;
  // Each service has days of its own.
  const isOffered = days?.some(({ date }) => date === chosen);
  const goOn = () => {
    controller.analyticsLogEventContinue();
    controller.continue();
  };
  return (
    <Step controller={controller} next={{ disabled: !isOffered, onPress: goOn }}>
      <StepHeader step={3} title="Data" />
      <ScreenTitle size={18}>Escolha o dia</ScreenTitle>
      <Loaded load={{ ...load, data: days }} empty="Não há dias disponíveis para este serviço.">
        {offered =>
          offered.map(day => {
            // "04/01/2027 (segunda-feira)"
            const [date = '', weekday] = day.dateFormat.split(' ');
            return (
              <Choice
                key={day.date}
                testID={normalizer.testID(day.dateFormat)}
                label={date}
                detail={weekday}
                isChosen={day.date === chosen}
                style={styles.day}
                onPress={() => {
                  controller.analyticsLogEventSelect(day);
                  controller.setAppointmentDateSelection(day);
                  choose(day.date);
                }}
              />
            );
          })
        }
      </Loaded>
    </Step>
  );
}

const styles = StyleSheet.create({ day: { justifyContent: 'flex-start' } });
