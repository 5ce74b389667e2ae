import { InputLabelOverField } from '~/app/components/field-label';
import { Form, Validators } from '~/app/components/form';
import { TextField } from '~/app/components/text-field';
import { Localized } from '~/app/core/texts';
import type { TypedPerson } from '../BookingDraft';

interface PersonFieldsProps {
  initial: Partial<TypedPerson>;
  /** Name and CPF are those of the account. */
  isOwn: boolean;
  /** Told the label of the field that is being filled. */
  onFocus: (label: string) => void;
}

/** Who comes to the store, and how to reach them. */
export function PersonFields({ initial, isOwn, onFocus }: PersonFieldsProps) {
  const { name, cpf, email, phoneMobile } = Localized.strings.form;
  const { Required, HasTwoWords, Name, Cpf, IsEmail, IsPhone } = Validators;
  const fields = [
    {
      name: 'name',
      texts: name,
      input: { type: TextField.Type.PersonName, autoCapitalize: 'words' },
      validators: [Required(name.required), HasTwoWords(name.pattern), Name(name.forbiddenCharacters)],
      isFixed: isOwn,
    },
    {
      name: 'cpf',
      texts: cpf,
      input: { type: TextField.Type.CPF },
      validators: [Required(cpf.required), Cpf(cpf.pattern)],
      isFixed: isOwn,
    },
    {
      name: 'email',
      texts: email,
      input: { type: TextField.Type.SchedulingEmail, autoCapitalize: 'none' },
      validators: [Required(email.required), IsEmail(email.pattern)],
    },
    {
      name: 'phone',
      texts: phoneMobile,
      input: { type: TextField.Type.CellPhone },
      validators: [Required(phoneMobile.required), IsPhone(phoneMobile.pattern)],
    },
  ] as const;
  return fields.map(field => {
    const { texts, input } = field;
    const isFixed = 'isFixed' in field && field.isFixed;
    return (
      <Form.Field
        key={field.name}
        name={field.name}
        initialValue={initial[field.name]}
        editable={!isFixed}
        validators={isFixed ? [] : field.validators}
        onFocus={() => onFocus(texts.label)}
      >
        <InputLabelOverField label={texts.label}>
          <TextField {...input} placeholder={texts.placeholder} />
        </InputLabelOverField>
      </Form.Field>
    );
  });
}
