import { Button, ListItem } from '@zq-bc/design-system';
import { Frame, Rows, useForm, useRefInject } from '@zq-bc/ports';
import { useState } from 'react';
import { findProblems, nobody, PersonFields } from './PersonFields';
import type { TypedPerson } from './TypedPerson';

interface PersonOfHourProps {
  hour: string;
  mainHour: string;
  person?: TypedPerson;
  onSave: (person: TypedPerson) => void;
  onBack: () => void;
}

/** Asks who comes at an hour, in place of the list of hours, where the way back leads. */
export function PersonOfHour({ hour, mainHour, person, onSave, onBack }: PersonOfHourProps) {
  const controller = useRefInject('NewAppointmentPersonalDataController');
  const form = useForm(person ?? nobody, findProblems);
  const [responsible, setResponsible] = useState(person?.responsible ?? false);
  useRefInject('ScreenNavHook').useLeaveQuestion(true, onBack);
  const save = () => {
    if (form.check()) onSave({ ...form.values, responsible, hour, mainHour });
  };
  const toggle = () => setResponsible(!responsible);
  return (
    <Frame form={form} onSubmit={save} footer={<Button fullWidth label="Salvar" onPress={save} />}>
      <PersonFields title={`Quem vai às ${hour}?`} form={form} getUser={() => controller.getUser()} />
      <Rows>
        <ListItem
          label="É a pessoa responsável pelo agendamento"
          checkboxProps={{ checked: responsible, onChange: toggle }}
          onPress={toggle}
        />
      </Rows>
    </Frame>
  );
}
