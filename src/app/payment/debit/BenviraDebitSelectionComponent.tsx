import { Button, Icon } from '@zq-bc/design-system';
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { BenviraProvider, type ExceedingPaymentInfo } from '~/app/benefits';
import { Body, BodySecondary, Bold } from '~/app/components/typography';
import { CartProvider } from '~/app/core/cart';
import { formatMoney, getCartTotalPrice } from '~/app/core/format';
import { Navigation } from '~/app/core/navigation';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { hues, styled } from '~/app/core/theme';
import { debitEvents } from './debitEvents';
import { hasRest } from './payrollDebit';

/** How much of the limit the purchase takes. */
export function BenviraProgressBar({ subTotal, totalBalance }: { subTotal: number; totalBalance: number }) {
  const { progressBarValue, progressBarAvailable } = Localized.strings.benvira.payrollDebit;
  const share = subTotal > totalBalance ? 100 : Math.round((subTotal * 100) / totalBalance) || 0;
  return (
    <View style={{ gap: 8 }}>
      <Track>
        <Fill testID="benvira-debit:progress-bar" style={{ width: `${share}%` }} />
      </Track>
      <Columns>
        <View>
          <BodySecondary>{progressBarValue}</BodySecondary>
          <Body>
            <Bold>{formatMoney(Math.min(subTotal, totalBalance))}</Bold>
          </Body>
        </View>
        <View style={{ alignItems: 'flex-end' }}>
          <BodySecondary>{progressBarAvailable}</BodySecondary>
          <Body>{formatMoney(totalBalance)}</Body>
        </View>
      </Columns>
    </View>
  );
}

/** Says what payroll debit doesn't pay. */
export function BenviraDebitAlert({ info, isSilent }: { info: ExceedingPaymentInfo; isSilent: boolean }) {
  const texts = Localized.strings.benvira.payrollDebit;
  const { isExceeding, valueExceeding } = info;
  const { title, description } = isExceeding
    ? texts.alertMessageExceedingValue
    : texts.alertMessageShippingValue;
  const report = useEffectEvent(() => {
    if (!isSilent) debitEvents.restShown(info);
  });
  useEffect(() => report(), []);
  return (
    <Alert>
      <Badge>
        <Icon symbol="zqicon-warning" size="medium" color={hues.payrollDebit} />
      </Badge>
      <View style={{ flex: 1 }}>
        <Body>
          <Bold>{title(formatMoney(valueExceeding))}</Bold>
        </Body>
        <Body>{description}</Body>
      </View>
    </Alert>
  );
}

interface BenviraDebitSelectionProps {
  benviraDebitCreditLimit: number;
  exceeding?: ExceedingPaymentInfo;
  onValidateBenviraDebit?: () => void;
}

/** What the customer's payroll pays of the purchase, and the way to confirm it. */
export function BenviraDebitSelectionComponent({
  benviraDebitCreditLimit,
  exceeding,
  onValidateBenviraDebit,
}: BenviraDebitSelectionProps) {
  const subTotal = useContainer(
    CartProvider,
    ({ benviraDebit, cart }) => benviraDebit?.debit.subtotalValue || getCartTotalPrice(cart).value,
  );
  const isValidated = useContainer(BenviraProvider, state => state.benviraDebitValidated);
  const { textValidationPayment, buttonValidationPaymentTestId } =
    Localized.strings.benvira.payrollDebit.button;
  function validate() {
    debitEvents.validationAsked();
    Navigation.push('BenviraValidationPage', { onValidateBenviraDebit });
  }
  return (
    <View style={{ gap: 16, paddingVertical: 8 }}>
      <BenviraProgressBar subTotal={subTotal} totalBalance={benviraDebitCreditLimit} />
      {exceeding && hasRest(exceeding) && (
        <BenviraDebitAlert key={String(exceeding.isExceeding)} info={exceeding} isSilent={isValidated} />
      )}
      <Button
        fullWidth
        styleType="secondary"
        label={textValidationPayment}
        disabled={isValidated}
        testID={buttonValidationPaymentTestId}
        onPress={validate}
      />
    </View>
  );
}

const Track = styled(View)(({ color }) => ({
  height: 8,
  borderRadius: 4,
  overflow: 'hidden',
  backgroundColor: color.grayXLight,
}));
const Fill = styled(View)(({ redesignTheme }) => ({
  height: 8,
  backgroundColor: redesignTheme.color.brand.brand500,
}));
const Columns = styled(View)({
  flexDirection: 'row',
  flexWrap: 'wrap',
  justifyContent: 'space-between',
  columnGap: 16,
});
const Alert = styled(View)(({ border, redesignTheme, spacing }) => ({
  flexDirection: 'row',
  columnGap: spacing.medium,
  padding: spacing.medium,
  borderRadius: border.radiusMedium,
  backgroundColor: redesignTheme.color.feedback.negative.light,
}));
const Badge = styled(View)(({ color }) => ({
  width: 40,
  height: 40,
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: 20,
  backgroundColor: color.white,
}));
