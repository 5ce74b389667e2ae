import { useState } from 'react';
import { View } from 'react-native';
import { InputLabelOverField } from '~/app/components/field-label';
import { Form, Validators } from '~/app/components/form';
import { RadioItem } from '~/app/components/radio-item';
import { TextField } from '~/app/components/text-field';
import { H1 } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';

enum WithdrawOptionsId {
  FirstParty = 'FirstParty',
  ThirdParty = 'ThirdParty',
}

interface ThirdParty {
  name?: string;
  cpf?: string;
}

interface ThirdPartyFieldsProps {
  initialValue: ThirdParty;
  onNameValueChange: (name?: string) => void;
  onIdValueChange: (cpf?: string) => void;
}

/** Who goes to the store in the customer's place. */
function ThirdPartyFields(props: ThirdPartyFieldsProps) {
  const { initialValue, onNameValueChange, onIdValueChange } = props;
  const [first] = useState(initialValue);
  const { name, cpf } = Localized.strings.checkout.withdraw;
  return (
    <View style={{ gap: 12, paddingVertical: 12 }}>
      <Form.Field
        name="thirdParty.name"
        initialValue={first.name}
        validators={[Validators.Required(name.required), Validators.HasTwoWords(name.pattern)]}
        onValueChange={onNameValueChange}
      >
        <InputLabelOverField label={name.label}>
          <TextField type={TextField.Type.PersonName} placeholder=" " />
        </InputLabelOverField>
      </Form.Field>
      <Form.Field
        name="thirdParty.cpf"
        initialValue={first.cpf}
        validators={[Validators.Required(cpf.required), Validators.Cpf(cpf.pattern)]}
        onValueChange={onIdValueChange}
      >
        <InputLabelOverField label={cpf.label}>
          <TextField type={TextField.Type.CPF} placeholder=" " />
        </InputLabelOverField>
      </Form.Field>
    </View>
  );
}

interface WithdrawReports {
  withdraw: string;
  'ThirdParty.name': string;
  'ThirdParty.id': string;
}

interface WithdrawSectionProps {
  /** Hears what the customer changes, one thing at a time. */
  onFormField?: (change: Partial<WithdrawReports>) => void;
}

/** Asks who fetches the order, where that wasn't asked together with the store. */
export function WithdrawSection({ onFormField }: WithdrawSectionProps) {
  const [selectedParty, setSelectedParty] = useState<string>();
  /** Kept while the customer wants to fetch the order themselves after all: they may change their mind again. */
  const [thirdParty, setThirdParty] = useState<ThirdParty>({});
  const { title, required, firstPartyPickUp, thirdPartyPickUp } = Localized.strings.checkout.withdraw;
  return (
    <Ground>
      <Form.Field
        name="withdraw"
        validators={[Validators.Required(required)]}
        onValueChange={(id?: string) => {
          setSelectedParty(id);
          onFormField?.({ withdraw: id });
        }}
      >
        <H1>{title}</H1>
        <RadioItem noGutter divisor id={WithdrawOptionsId.FirstParty} label={firstPartyPickUp} />
        <RadioItem noGutter id={WithdrawOptionsId.ThirdParty} label={thirdPartyPickUp} />
      </Form.Field>
      {selectedParty === WithdrawOptionsId.ThirdParty && (
        <ThirdPartyFields
          initialValue={thirdParty}
          onNameValueChange={name => {
            setThirdParty(known => ({ ...known, name }));
            onFormField?.({ 'ThirdParty.name': name });
          }}
          onIdValueChange={cpf => {
            setThirdParty(known => ({ ...known, cpf }));
            onFormField?.({ 'ThirdParty.id': cpf });
          }}
        />
      )}
    </Ground>
  );
}

const Ground = styled(View)(({ color, spacing }) => ({
  marginTop: spacing.small,
  padding: spacing.gutter,
  backgroundColor: color.white,
}));
