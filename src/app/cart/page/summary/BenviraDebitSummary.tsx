import { memo } from 'react';
import { View } from 'react-native';
import { DividerGray } from '~/app/components/layout';
import { Body, BodyBold } from '~/app/components/typography';
import { formatMoney } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';

export const PaymentInformationType = {
  billet: 'billet',
  creditCard: 'creditCard',
  freight: 'freight',
  surplus: 'surplus',
} as const;
export type PaymentInformationType = keyof typeof PaymentInformationType;

interface BenviraDebitSummaryProps {
  payrollDebitValue: number;
  /** What the payroll doesn't pay, and what pays that. */
  paymentInformation?: { type: PaymentInformationType; value: number };
}

const Half = ({ label, value }: { label: string; value: number }) => (
  <Column>
    <Body>{label}</Body>
    <BodyBold>{formatMoney(value)}</BodyBold>
  </Column>
);

/** How a purchase is split that the customer's employer takes off the payroll. */
export const BenviraDebitSummary = memo(function BenviraDebitSummary({
  payrollDebitValue,
  paymentInformation,
}: BenviraDebitSummaryProps) {
  const labels = Localized.strings.components.summary.benviraDebitPayment;
  return (
    <View>
      <DividerGray />
      <Halves>
        <Half label={labels.payrollDebit} value={payrollDebitValue} />
        {paymentInformation && (
          <Half label={labels[paymentInformation.type]} value={paymentInformation.value} />
        )}
      </Halves>
      <DividerGray />
    </View>
  );
});

const Halves = styled(View)(({ spacing }) => ({
  flexDirection: 'row',
  justifyContent: 'space-between',
  columnGap: spacing.medium,
  paddingVertical: spacing.small,
}));
const Column = styled(View)({ flexShrink: 1 });
