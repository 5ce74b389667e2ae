import { BrandText, Loaded, useRefInject } from '@zq-bc/ports';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Choice } from '../widgets/Choice';
import { Step } from '../widgets/Step';
import { StepHeader } from '../widgets/StepHeader';

/** Step three: on which day. */
export function DateScreen() {
  const controller = useRefInject('NewAppointmentDateController');
  const [chosen, choose] = useState(controller.getSavedAppointment().scheduleDate?.date);
  return (
    <Step controller={controller} next={{ disabled: !chosen, onPress: () => controller.continue() }}>
      <StepHeader step={3} title="Data" />
      <BrandText isHeading size={18}>
        Escolha o dia
      </BrandText>
      <Loaded load={() => controller.getScheduleDate()} empty="Não há dias disponíveis para este serviço.">
        {days =>
          days.map(day => {
            // "04/01/2027 (segunda-feira)"
            const [date = '', weekday] = day.dateFormat.split(' ');
            return (
              <Choice
                key={day.date}
                label={date}
                detail={weekday}
                isChosen={day.date === chosen}
                style={styles.day}
                onPress={() => {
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
