import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { InputLabelOverField } from '~/app/components/field-label';
import { type FieldStore, Form, KeptFields, Validators } from '~/app/components/form';
import { LinkButton } from '~/app/components/link-button';
import { PickerField } from '~/app/components/picker-field';
import { RadioItem } from '~/app/components/radio-item';
import { Shimmer } from '~/app/components/shimmer';
import { Body, H1 } from '~/app/components/typography';
import { CartProvider } from '~/app/core/cart';
import { addTestId } from '~/app/core/format';
import { isOn } from '~/app/core/remote-config';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { SubscriptionCartProvider } from '~/app/subscriptions';
import { BenviraDebitSelectionComponent } from '../debit/BenviraDebitSelectionComponent';
import { useExceedingPayment, usePayrollLimit } from '../debit/payrollDebit';
import { canPayByCard } from '../getPaymentInput';
import { PaymentOptionsId } from '../PaymentOptionsId';
import { AlertBox } from './AlertBox';
import { type CardRefusal, CreditCardSelection } from './CreditCardSelection';
import type { OnPaymentField } from './OnPaymentField';
import { PixInfo } from './PixInfo';
import { SubscriptionCardNote, SubscriptionNote, useSubscriptionRefusal } from './SubscriptionNote';
import { SubscriptionPaymentDisclaimersCard } from './SubscriptionPaymentDisclaimersCard';
import { type KeptCard, useCardChoice } from './useCardChoice';
import { usePaymentChoice } from './usePaymentChoice';
import { type PaymentOption, type PaymentQuestion, usePaymentOptions } from './usePaymentOptions';
import { WarningBox } from './WarningBox';

interface PaymentSectionProps
  extends Omit<PaymentQuestion, 'benviraDebitEnabled' | 'secondFormPaymentEnabled'>,
    KeptCard {
  /** It pays what payroll debit leaves. */
  isSecondaryPayment?: boolean;
  cardRefusal?: CardRefusal;
  onRevalidationCardTap?: () => void;
  onValidateBenviraDebit?: () => void;
  /** Hears what the customer changes. */
  onFormField?: OnPaymentField;
}

interface InstallmentsFieldProps {
  installments: PaymentOption['installments'];
  onInstallmentsChange?: (id?: string) => void;
}

export function CreditCardInstallmentsField(props: InstallmentsFieldProps) {
  const { installments, onInstallmentsChange } = props;
  const { label, required } = Localized.strings.form.creditCard.installments;
  const { selectInstallments } = Localized.strings.automationTestId.creditCard.creditCardForm;
  const field = useRef<FieldStore>(null);
  const wanted = useRef<string>(undefined);
  // A list of another length empties the picker; what is still offered needn't be chosen again.
  useEffect(() => {
    const isEmptied = wanted.current && !field.current?.state.value;
    const isOffered = installments.some(({ id }) => id === wanted.current);
    if (isEmptied && isOffered) field.current?.setValue(wanted.current);
  }, [installments]);
  return (
    <Form.Field
      name="installments"
      fieldRef={field}
      onValueChange={(id?: string) => {
        if (id) wanted.current = id;
        onInstallmentsChange?.(id);
      }}
      editable={installments.length > 0}
      validators={[Validators.Required(required)]}
    >
      <InputLabelOverField label={label}>
        <PickerField
          placeholder=" "
          items={installments.map(({ id, label: text }) => ({
            value: id,
            label: Localized.strings.form.creditCard.installments.interestFree(text),
          }))}
          {...addTestId(selectInstallments)}
        />
      </InputLabelOverField>
    </Form.Field>
  );
}

/** Asks how the customer pays. What is typed stands in the form around it, and nowhere else. */
export function PaymentSection(props: PaymentSectionProps) {
  const { isSecondaryPayment = false, cardRefusal, onRevalidationCardTap, ...rest } = props;
  const { creditCard, onCreditCardTap, onValidateBenviraDebit, onFormField, ...asked } = rest;
  const limit = usePayrollLimit();
  const { data, loading, retry, isOutdated } = usePaymentOptions({
    ...asked,
    benviraDebitEnabled: limit > 0 && !isSecondaryPayment,
    secondFormPaymentEnabled: isSecondaryPayment,
  });
  const card = useCardChoice({ creditCard, onCreditCardTap });
  const { field, chosen, handleChangePaymentOption } = usePaymentChoice({
    isSecondary: isSecondaryPayment,
    hasDebit: limit > 0,
    onChoice: id => {
      void card.lookUp();
      onFormField?.({ 'PaymentSection.selectedPaymentOptionId': id });
    },
  });
  const exceeding = useExceedingPayment(
    isSecondaryPayment || chosen === PaymentOptionsId.QuorCalmitovBenvira,
  );
  const { payment } = Localized.strings.checkout;
  const ids = Localized.strings.automationTestId.checkoutPage.payments;
  const { tryAgain } = Localized.strings.components.delivery.freight;
  const restTitle = exceeding?.isExceeding ? payment.surplusTitle : payment.shippingTitle;
  // What doesn't suit the cart is listed, too, so an empty list is none.
  const options = data?.listPaymentV3?.length ? data.listPaymentV3 : undefined;
  const isCardTaken = useContainer(CartProvider, () => canPayByCard());
  const hasSubscription = useContainer(SubscriptionCartProvider, ({ items }) => items.length > 0);
  const isRefused = useSubscriptionRefusal();
  // Such as a payroll debit without a limit, or a bank slip where the courier comes today.
  const isOffered = options?.some(({ type, disable }) => type === chosen && !disable && !isRefused(type));
  const isGone = Boolean(chosen && options && !isOffered);
  useEffect(() => {
    if (isGone) field.current?.setValue(undefined);
  }, [isGone, field]);

  function renderDetails(type: string, installments: PaymentOption['installments']) {
    const isChosen = type === chosen;
    if (type === PaymentOptionsId.CreditCard) {
      return (
        <>
          {isChosen && !isCardTaken && <WarningBox message={payment.cardNotForBoth} />}
          {isChosen && isCardTaken && card.loading && <Shimmer.Text width="60%" />}
          <KeptFields isShown={isChosen && isCardTaken && !card.loading}>
            <View style={{ paddingLeft: 16, paddingTop: 8 }}>
              <SubscriptionCardNote />
              <CreditCardSelection
                choice={card}
                refusal={cardRefusal}
                onRevalidationCardTap={onRevalidationCardTap}
                onFormField={onFormField}
              >
                <CreditCardInstallmentsField
                  installments={installments}
                  onInstallmentsChange={id =>
                    onFormField?.({ 'CreditCardSelection.selectedInstallmentId': id })
                  }
                />
              </CreditCardSelection>
            </View>
          </KeptFields>
        </>
      );
    }
    if (!isChosen) return null;
    switch (type) {
      case PaymentOptionsId.Pix:
        return <PixInfo />;
      case PaymentOptionsId.QuorCalmitovBenvira:
        return (
          <BenviraDebitSelectionComponent
            benviraDebitCreditLimit={limit}
            exceeding={exceeding}
            onValidateBenviraDebit={onValidateBenviraDebit}
          />
        );
      default:
        return null;
    }
  }
  return (
    <Ground>
      <H1>{isSecondaryPayment ? restTitle : payment.title}</H1>
      {!options && loading && <Shimmer.Text width="60%" />}
      {/* The ways that stand there already stay in their place. */}
      {options && isOutdated && loading && (
        <Shimmer.Text height={4} style={{ marginBottom: -4, zIndex: 1 }} />
      )}
      {(!options || isOutdated) && !loading && (
        <>
          <Body>{payment.failed}</Body>
          <LinkButton text={tryAgain} onTap={() => void retry()} />
        </>
      )}
      {options && (
        <Form.Field
          name={isSecondaryPayment ? payment.secondaryFormFieldName : payment.defaultFormFieldName}
          fieldRef={field}
          validators={[Validators.Required(payment.required)]}
          // The new delivery may rule out what is chosen: no order goes out before that is known.
          externalErrors={isOutdated ? [{ name: 'outdated', message: '' }] : []}
          onValueChange={handleChangePaymentOption}
        >
          {options.map(({ type, title, tag, disable, message, installments }) => (
            <RadioItem
              key={type}
              noGutter
              id={type}
              label={title}
              disabled={disable || isRefused(type)}
              value={tag}
              useFlag={type !== PaymentOptionsId.Pix || isOn('enabled_new_tag_pix')}
              prioritizePix={props.prioritizePix}
              {...addTestId(ids.buttonSelectPaymentString)}
            >
              {message && (
                <AlertBox
                  message={message}
                  benviraDebitSelected={chosen === PaymentOptionsId.QuorCalmitovBenvira}
                  {...addTestId(ids.alertBox)}
                />
              )}
              {isRefused(type) && <SubscriptionNote type={type} />}
              {renderDetails(type, installments)}
            </RadioItem>
          ))}
        </Form.Field>
      )}
      {hasSubscription && !isSecondaryPayment && <SubscriptionPaymentDisclaimersCard />}
    </Ground>
  );
}

const Ground = styled(View)(({ color, spacing }) => ({
  marginTop: spacing.small,
  padding: spacing.gutter,
  backgroundColor: color.white,
}));
