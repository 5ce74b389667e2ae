import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { InputLabelOverField } from '~/app/components/field-label';
import { Form, Validators } from '~/app/components/form';
import { LinkButton } from '~/app/components/link-button';
import { PickerField } from '~/app/components/picker-field';
import { RadioItem } from '~/app/components/radio-item';
import { Shimmer } from '~/app/components/shimmer';
import { Body, H1 } from '~/app/components/typography';
import { sellerIsZQ } from '~/app/core/address';
import { AnalyticsService, PriorityLevelEvent } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import type { QueryData } from '~/app/core/graphql';
import { useQuestion } from '~/app/core/question';
import { RemoteConfigService } from '~/app/core/remote-config';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import type { PaymentShippingInput } from '~/app/data/graphql/operations.generated';
import { PaymentOptionsId } from '../PaymentOptionsId';
import { CreditCardSelection } from './CreditCardSelection';
import { PixInfo } from './PixInfo';

type PaymentOption = QueryData<'list-payment-v3'>['listPaymentV3'][number];

interface PaymentSectionProps {
  /** How each product reaches the customer: not every way of payment suits every delivery. */
  shippings: PaymentShippingInput[];
  /** What is to be paid; instalments depend on it. */
  price?: number;
  removeCoupon: boolean;
  /** Instant payment comes first, with this word beside it. */
  prioritizePix: boolean;
  infoMessage: string;
}

function usePaymentOptions({ price, ...asked }: PaymentSectionProps) {
  const isPixFor3p = Container.get(RemoteConfigService).getBoolean('enabled_payment_pix_3p');
  const question = {
    ...asked,
    pixEnabled: isPixFor3p || asked.shippings.every(({ sellerId }) => sellerIsZQ(sellerId)),
    isBlackFriday: false,
    benviraDebitEnabled: false,
    secondFormPaymentEnabled: false,
  };
  const answer = useQuestion('list-payment-v3', question, { fetchPolicy: 'no-cache', keepsLast: true });
  const [asksFor, setAsksFor] = useState(price);
  useEffect(() => {
    if (price === asksFor) return;
    setAsksFor(price);
    void answer.retry();
  }, [price, asksFor, answer.retry]);
  return answer;
}

function Installments({ options }: { options: PaymentOption['installments'] }) {
  const { label, required } = Localized.strings.form.creditCard.installments;
  return (
    <Form.Field name="installments" validators={[Validators.Required(required)]}>
      <InputLabelOverField label={label}>
        <PickerField
          placeholder=" "
          items={options.map(({ id, label: text }) => ({ value: id, label: `${text} sem juros` }))}
        />
      </InputLabelOverField>
    </Form.Field>
  );
}

function report(eventLabel: string): void {
  const event = {
    screenName: '/funil_compra/pagamento',
    eventCategory: 'pagamento',
    eventAction: 'selecionou',
  };
  const analytics = Container.get(AnalyticsService);
  analytics.sendEvent(
    'funil_compra_selecionar_pagamento',
    { ...event, eventLabel },
    PriorityLevelEvent.LEVEL_2,
  );
}

/** Asks how the customer pays. What is chosen and typed stands in the form around it, and nowhere else. */
export function PaymentSection(props: PaymentSectionProps) {
  const { data, loading, retry } = usePaymentOptions(props);
  const [chosen, setChosen] = useState<string>();
  const { payment } = Localized.strings.checkout;
  const { failed, tryAgain } = Localized.strings.components.delivery.freight;
  const options = data?.listPaymentV3;
  return (
    <Ground>
      <H1>{payment.title}</H1>
      {!options && loading && <Shimmer.Text width="60%" />}
      {!options && !loading && (
        <>
          <Body>{failed}</Body>
          <LinkButton text={tryAgain} onTap={() => void retry()} />
        </>
      )}
      {options && (
        <Form.Field
          name="payment"
          validators={[Validators.Required(payment.required)]}
          onValueChange={(id: string) => {
            setChosen(id);
            report(id);
          }}
        >
          {options.map(({ type, title, tag, disable, message, installments }) => (
            <RadioItem
              key={type}
              noGutter
              id={type}
              label={title}
              description={disable ? message : undefined}
              disabled={disable}
              value={tag}
              useFlag
              prioritizePix={props.prioritizePix}
            >
              {type === chosen && type === PaymentOptionsId.Pix && <PixInfo />}
              {type === chosen && type === PaymentOptionsId.CreditCard && (
                <View style={{ paddingLeft: 16, paddingTop: 8 }}>
                  <CreditCardSelection />
                  <Installments options={installments} />
                </View>
              )}
            </RadioItem>
          ))}
        </Form.Field>
      )}
    </Ground>
  );
}

const Ground = styled(View)(({ color, spacing }) => ({
  marginTop: spacing.small,
  padding: spacing.gutter,
  backgroundColor: color.white,
}));
