import { Button, CardInformative, TextField } from '@zq-bc/design-system';
import { useSubmission } from '@zq-bc/ports';
import { useState } from 'react';
import { Validators } from '~/app/components/form';
import { Root, Scroll } from '~/app/components/layout';
import { H2 } from '~/app/components/typography';
import type { PageProps } from '~/app/core/page';
import { Localized } from '~/app/core/texts';
import type { StoreConfirmation } from '../choice/confirmStore';

const CPF = '999.999.999-99';
const cpfMask = { mask: CPF };
/** Shorter names are still being typed. */
const SHORT_NAME = 3;

const validateName = (name: string) => Validators.HasTwoWords('').validationFn(name);
const validateCpf = (cpf: string) => Validators.Cpf('').validationFn(cpf);

function DataWhoPickUp({ confirmHandler, pageKey }: StoreConfirmation & { pageKey: string }) {
  const [name, setName] = useState('');
  const [cpf, setCpf] = useState('');
  const [wasNameLeft, setNameLeft] = useState(false);
  const hasNameValue = validateName(name);
  const hasCpfValue = validateCpf(cpf);
  const [isConfirming, submit] = useSubmission();
  const checkoutForm = { 'ThirdParty.name': name.trim(), 'ThirdParty.cpf': cpf };
  const confirm = () => confirmHandler({ pageKey, checkoutForm });
  const { titleDataWhoPickUp, form, cardInformative, labelButtonContinue } =
    Localized.strings.checkout.whoPickUp;
  return (
    <Root>
      <Scroll contentContainerStyle={{ padding: 16, gap: 16 }}>
        <H2>{titleDataWhoPickUp}</H2>
        <TextField
          fullWidth
          label={form.name.label}
          autoCapitalize="words"
          value={name}
          onChangeText={setName}
          onFocus={() => setNameLeft(false)}
          onBlur={() => setNameLeft(true)}
          error={wasNameLeft && !hasNameValue && name.length > SHORT_NAME}
          errorMessage={form.name.pattern}
        />
        <TextField
          fullWidth
          label={form.cpf.label}
          mask={cpfMask}
          keyboardType="numeric"
          value={cpf}
          onChangeText={setCpf}
          error={!hasCpfValue && cpf.length === CPF.length}
          errorMessage={form.cpf.pattern}
        />
        <CardInformative
          fullWidth
          color="informative"
          iconName="zqicon-info-circle"
          label={cardInformative.label}
          numberOfLabelLines={2}
        />
        <Button
          fullWidth
          label={labelButtonContinue}
          disabled={!hasNameValue || !hasCpfValue}
          loading={isConfirming}
          onPress={() => void submit(confirm)}
        />
      </Scroll>
    </Root>
  );
}

/** Asks who goes to the store in the customer's place. */
export function DataWhoPickUpPage({ route: { params, key } }: PageProps<'DataWhoPickUpPage'>) {
  return params ? <DataWhoPickUp {...params} pageKey={key} /> : null;
}
