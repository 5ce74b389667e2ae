import { Button, ListItem } from '@zq-bc/design-system';
import { Frame, Rows, useForm, useRefInject } from '@zq-bc/ports';
import type { ScheduledPerson } from '@zq-bc-healthhub/business-impl/contracts';
import { useState } from 'react';
import { findProblems, nobody, PersonFields } from './PersonFields';

interface PersonOfHourProps {
  hour: string;
  mainHour: string;
  person?: ScheduledPerson;
  onSave: (person: ScheduledPerson) => void;
  onBack: () => void;
}

/** Asks who comes at an hour, in place of the list of hours, where the way back leads. */
export function PersonOfHour({ hour, mainHour, person, onSave, onBack }: PersonOfHourProps) {
  const controller = useRefInject('NewAppointmentPersonalDataController');
  const form = useForm(person ?? nobody, findProblems);
  const [isResponsible, setResponsible] = useState(person?.isResponsible ?? false);
  useRefInject('ScreenNavHook').useLeaveQuestion(true, onBack);
  const save = () => {
    if (form.check()) onSave({ ...form.values, isResponsible, hour, mainHour });
  };
  const toggle = () => setResponsible(!isResponsible);
  return (
    <Frame form={form} onSubmit={save} footer={<Button fullWidth label="Salvar" onPress={save} />}>
      <PersonFields title={`Quem vai às ${hour}?`} form={form} getUser={() => controller.getUser()} />
      <Rows>
        <ListItem
          label="É a pessoa responsável pelo agendamento"
          checkboxProps={{ checked: isResponsible, onChange: toggle }}
          onPress={toggle}
        />
      </Rows>
    </Frame>
  );
}
