import { ListItem } from '@zq-bc/design-system';
import { formatCpf, Rows, ScreenTitle, useRefInject } from '@zq-bc/ports';
import { placePeople, type TimeSchedule, toTypedPeople } from '@zq-bc-healthhub/business-impl/contracts';
import { useState } from 'react';
import { Step } from '../components/Step';
import { StepHeader } from '../components/StepHeader';
import { PersonOfHour } from './PersonOfHour';
import type { TypedPerson } from './TypedPerson';

/** Step five: who comes at which hour. */
export function PersonalDataScreen() {
  const controller = useRefInject('NewAppointmentPersonalDataController');
  const hours = controller.getHours();
  const [people, setPeople] = useState<readonly TypedPerson[]>(() => {
    const saved = controller.getSavedAppointment();
    const typed = toTypedPeople(saved.get('schedules') ?? [], saved.get('infoPersonResponsible'));
    return placePeople(typed, hours);
  });
  const [edited, edit] = useState<TimeSchedule>();
  const personAt = (hour: string) => people.find(person => person.hour === hour);

  /** Also for whoever goes back to choose other hours. Gives whether one of them stands for the booking. */
  const keep = (kept: readonly TypedPerson[]) => {
    const schedules = kept.map(({ responsible, hour, mainHour, ...person }) => ({
      ...person,
      hour: { hour, mainHour },
    }));
    controller.setSchedules(schedules);
    const found = kept.find(({ responsible }) => responsible);
    if (!found) return false;
    const { name, cpf, email, phone } = found;
    controller.setResponsible({ name, cpf, email, phone });
    return true;
  };

  if (edited) {
    const save = (saved: TypedPerson) => {
      const next = [...people.filter(({ hour }) => hour !== saved.hour), saved];
      keep(next);
      setPeople(next);
      edit(undefined);
    };
    return (
      <PersonOfHour {...edited} person={personAt(edited.hour)} onSave={save} onBack={() => edit(undefined)} />
    );
  }
  const goOn = () => {
    controller.analyticsLogEventContinue();
    controller.continue(keep(people));
  };
  return (
    <Step controller={controller} next={{ disabled: people.length !== hours.length, onPress: goOn }}>
      <StepHeader step={5} title="Dados das pessoas" subtitle="Preencha os dados de quem será atendido." />
      <ScreenTitle size={18}>Quem vai em cada horário?</ScreenTitle>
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
