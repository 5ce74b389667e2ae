import { clock } from '@zq-bc/ports';
import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '~/app/components/button';
import { DateTimePickerField } from '~/app/components/date-time-picker-field';
import { InputLabelOverField } from '~/app/components/field-label';
import { Form, type FormSubmitResult, Validators } from '~/app/components/form';
import { VSeparator } from '~/app/components/layout';
import { RadioField } from '~/app/components/radio-field';
import { TextField } from '~/app/components/text-field';
import { formatCpf, formatPhone } from '~/app/core/format';
import type { User } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { profileEvents } from './profileEvents';

export interface AccountData {
  name: string;
  email: string;
  cpf: string;
  phoneMobile: string;
  phoneResidential: string;
  birthdate: Date;
  gender?: number;
  subscriber: false;
}

interface AccountFormProps {
  initialUser: User;
  loading: boolean;
  onSubmit: (result: FormSubmitResult<AccountData>) => void;
}

const ADULT_AGE = 18;

function latestBirthdate(): Date {
  const today = clock.now();
  return new Date(today.getFullYear() - ADULT_AGE, today.getMonth(), today.getDate());
}

/** The day that a stored date names, whatever the time zone. */
function toDay(text?: string | null): Date | undefined {
  return text ? new Date(`${text.slice(0, 10)}T00:00`) : undefined;
}

/** Lets customers change their own data; the CPF stays. */
export function AccountForm({ initialUser, loading, onSubmit }: AccountFormProps) {
  const [initialBirthdate] = useState(() => toDay(initialUser.birthdate));
  const { form, general } = Localized.strings;
  const editable = !loading;

  const submit = (result: FormSubmitResult<AccountData>) => {
    profileEvents.submitted();
    if (Object.keys(result.error).length > 0) return;
    onSubmit({ ...result, data: { ...result.data, subscriber: false } });
  };
  return (
    <Form onSubmit={submit}>
      <Form.Scroll keyboardAware>
        <Content>
          <Form.Field
            name="name"
            initialValue={initialUser.name}
            editable={editable}
            validators={[
              Validators.Required(form.name.required),
              Validators.HasTwoWords(form.name.pattern),
              Validators.Name(form.name.forbiddenCharacters),
            ]}
          >
            <InputLabelOverField label={form.name.label}>
              <TextField autoComplete="name" placeholder={form.name.placeholder} />
            </InputLabelOverField>
          </Form.Field>
          <Form.Field
            name="email"
            initialValue={initialUser.email}
            editable={editable}
            validators={[Validators.IsEmail(form.email.pattern), Validators.Required(form.email.required)]}
          >
            <InputLabelOverField label={form.email.label}>
              <TextField
                type={TextField.Type.Email}
                autoCapitalize="none"
                placeholder={form.email.placeholder}
              />
            </InputLabelOverField>
          </Form.Field>
          <Form.Field
            name="cpf"
            initialValue={formatCpf(initialUser.cpf)}
            editable={false}
            validators={[Validators.Cpf(form.cpf.pattern), Validators.Required(form.cpf.required)]}
          >
            <InputLabelOverField label={form.cpf.label}>
              <TextField type={TextField.Type.CPF} placeholder={form.cpf.placeholder} />
            </InputLabelOverField>
          </Form.Field>
          <Form.Field
            name="phoneMobile"
            initialValue={formatPhone(initialUser.phoneMobile)}
            editable={editable}
            validators={[
              Validators.IsPhone(form.phoneMobile.pattern),
              Validators.Required(form.phoneMobile.required),
            ]}
          >
            <InputLabelOverField label={form.phoneMobile.label}>
              <TextField type={TextField.Type.CellPhone} placeholder={form.phoneMobile.placeholder} />
            </InputLabelOverField>
          </Form.Field>
          <Form.Field
            name="phoneResidential"
            initialValue={formatPhone(initialUser.phoneResidential)}
            editable={editable}
            validators={[Validators.IsPhone(form.phoneResidential.pattern)]}
          >
            <InputLabelOverField label={form.phoneResidential.label(true)}>
              <TextField type={TextField.Type.Telephone} placeholder={form.phoneResidential.placeholder} />
            </InputLabelOverField>
          </Form.Field>
          <Form.Field
            name="birthdate"
            initialValue={initialBirthdate}
            editable={editable}
            validators={[Validators.Birthdate(form.birthdate.pattern)]}
          >
            <InputLabelOverField label={form.birthdate.label()}>
              <DateTimePickerField
                mode="date"
                minDateTime={new Date(1900, 0, 1)}
                maxDateTime={latestBirthdate()}
              />
            </InputLabelOverField>
          </Form.Field>
          <Form.Field
            name="gender"
            label={form.gender.label(true)}
            initialValue={initialUser.gender}
            editable={editable}
          >
            <RadioField id={1}>{form.gender.female}</RadioField>
            <RadioField id={2}>{form.gender.male}</RadioField>
          </Form.Field>
          <VSeparator />
          <Form.Submit>
            <Button.Primary expanded text={general.save} loading={loading} />
          </Form.Submit>
        </Content>
      </Form.Scroll>
    </Form>
  );
}

const Content = styled(View)(({ spacing }) => ({ padding: spacing.gutter }));
