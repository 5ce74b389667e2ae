import { ListItem } from '@zq-bc/design-system';
import { BrandText, formatCpf, Rows, useRefInject } from '@zq-bc/ports';
import {
  placePeople,
  type ScheduledPerson,
  type TimeSchedule,
} from '@zq-bc-healthhub/business-impl/contracts';
import { useState } from 'react';
import { Step } from '../widgets/Step';
import { StepHeader } from '../widgets/StepHeader';
import { PersonOfHour } from './PersonOfHour';

/** Step five: who comes at which hour. */
export function PersonalDataScreen() {
  const controller = useRefInject('NewAppointmentPersonalDataController');
  const { hours = [], schedules = [] } = controller.getSavedAppointment();
  const [people, setPeople] = useState(() => placePeople(schedules, hours));
  const [edited, edit] = useState<TimeSchedule>();
  const personAt = (hour: string) => people.find(person => person.hour === hour);

  if (edited) {
    const save = (saved: ScheduledPerson) => {
      const others = people.filter(({ hour }) => hour !== saved.hour);
      // Also for whoever goes back to choose other hours.
      controller.setSchedules([...others, saved]);
      setPeople([...others, saved]);
      edit(undefined);
    };
    return (
      <PersonOfHour {...edited} person={personAt(edited.hour)} onSave={save} onBack={() => edit(undefined)} />
    );
  }
  const goOn = () => {
    controller.setSchedules(people);
    controller.continue();
  };
  return (
    <Step controller={controller} next={{ disabled: people.length !== hours.length, onPress: goOn }}>
      <StepHeader step={5} title="Dados das pessoas" subtitle="Preencha os dados de quem será atendido." />
      <BrandText isHeading size={18}>
        Quem vai em cada horário?
      </BrandText>
      <Rows>
        {hours.map((slot, index) => {
          const person = personAt(slot.hour);
          const label = `Pessoa ${index + 1} • ${slot.hour}`;
          const description = person ? `${person.name}, CPF ${formatCpf(person.cpf)}` : 'Preencher os dados';
          return (
            <ListItem
              key={slot.hour}
              withActionIcon
              iconName={person ? 'zqicon-checkmark-circle-filled' : 'zqicon-person'}
              label={label}
              description={description}
              accessibilityLabel={`${label}, ${description}`}
              onPress={() => edit(slot)}
            />
          );
        })}
      </Rows>
    </Step>
  );
}
