import { BRAND_TOKENS } from '@zq-bc/design-system';
import { useMessageFloor } from '@zq-bc/ports';
import { memo, type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { Button } from '~/app/components/button';
import { DefinitionList } from '~/app/components/definition-list';
import { DividerGray } from '~/app/components/layout';
import { Shimmer } from '~/app/components/shimmer';
import { Toast } from '~/app/components/toast';
import { Body, Price } from '~/app/components/typography';
import { CartProvider, type ShippingOption } from '~/app/core/cart';
import { addTestId, getCartTotalPrice, getShippingTotalValue } from '~/app/core/format';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import type { CartFragment } from '~/app/data/graphql/operations.generated';
import { BenviraDebitSummary, type PaymentInformationType } from './BenviraDebitSummary';
import { getSummaryRows } from './getSummaryRows';

/** A double tap must not open two pages. */
const DOUBLE_TAP = 1000;

interface TotalWithSummaryFooterProps {
  cart?: CartFragment;
  /** The delivery that was chosen for each seller. */
  shippings?: ShippingOption[];
  isBuyAndPickUp?: boolean;
  /** The page itself says what the total is made of. */
  hidesSummary?: boolean;
  /** What the customer's payroll can pay. */
  benviraDebitPayrollValue?: number;
  /** What pays the rest, and how much that is. */
  benviraDebitPaymentTypeExceeding?: PaymentInformationType;
  benviraDebitPaymentExceedingValue?: number;
  total?: string;
  isLoadTotal?: boolean;
  loading?: boolean;
  buttonText: string;
  onTap: () => void;
  disabled?: boolean;
  /** A touch on the disabled button still counts, so that its action can say what is missing. */
  enableSubmitWhenDisable?: boolean;
  /** What the customer has to know before they go on; no short message covers it. */
  notice?: ReactNode;
  showToast?: boolean;
  onCloseToast?: () => void;
}

/** Tells that the cart now suits the store that was chosen. */
function StoreToast({ onClose }: { onClose?: () => void }) {
  const isChoosePharmacy = useContainer(CartProvider, state => state.isChoosePharmacy);
  const { choosePharmacy, updateCart } = Localized.strings.buyAndPickUp;
  return (
    <Toast
      isVisible
      color={BRAND_TOKENS.colorFeedbackPositivePure}
      icon="icon.custom.checkSuccessOutlined"
      title={isChoosePharmacy ? choosePharmacy : updateCart}
      onClose={() => onClose?.()}
    />
  );
}

/** The part of the purchase that the payroll pays, where it pays one. */
function PayrollDebit({ cart, ...props }: TotalWithSummaryFooterProps) {
  const { benviraDebitPaymentTypeExceeding: type, benviraDebitPaymentExceedingValue: value } = props;
  const base = cart?.benviraDebit?.debit.subtotalValue || getCartTotalPrice(cart).value;
  const payrollDebit = Math.min(props.benviraDebitPayrollValue ?? base, base);
  if (payrollDebit <= 0 || !type || value === undefined) return null;
  return <BenviraDebitSummary payrollDebitValue={payrollDebit} paymentInformation={{ type, value }} />;
}

/** Closes a page of the purchase: what it costs, and the button that goes on. */
export const TotalWithSummaryFooter = memo(function TotalWithSummaryFooter(
  props: TotalWithSummaryFooterProps,
) {
  const { cart, shippings, isBuyAndPickUp, loading, disabled, buttonText, onTap } = props;
  const { total, withFreight } = Localized.strings.components.summary;
  const { buttonCallToAction, checkoutPage } = Localized.strings.automationTestId;
  const hasFreight = (getShippingTotalValue(shippings) ?? 0) > 0;
  const onTouchStart = props.enableSubmitWhenDisable && disabled ? onTap : undefined;
  const [height, setHeight] = useState(0);
  useMessageFloor(height);
  return (
    <View onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
      {props.notice}
      {props.showToast && <StoreToast onClose={props.onCloseToast} />}
      <DividerGray />
      <Ground>
        {!props.hidesSummary && (
          <DefinitionList isLoading={loading} items={getSummaryRows(cart, shippings, isBuyAndPickUp)} />
        )}
        <PayrollDebit {...props} />
        <TotalRow>
          <Total>
            <Body>
              {total} {hasFreight && withFreight}
            </Body>
            <View>
              <Price
                largerFont
                // It keeps its place while another sum is worked out, and the button its width.
                style={{ opacity: props.isLoadTotal ? 0 : 1 }}
                {...addTestId(checkoutPage.productDetails.totalPrice)}
              >
                {props.total}
              </Price>
              {props.isLoadTotal && (
                <Cover>
                  <Shimmer.Text height={19} minWidth={50} maxWidth={60} />
                </Cover>
              )}
            </View>
          </Total>
          <ButtonPlace onTouchStart={onTouchStart}>
            <Button.CallToAction
              expanded
              text={buttonText}
              loading={loading}
              disabled={disabled}
              debounce={DOUBLE_TAP}
              onTap={onTap}
              {...addTestId(buttonCallToAction(buttonText))}
            />
          </ButtonPlace>
        </TotalRow>
      </Ground>
    </View>
  );
});

const Ground = styled(View)(({ color, spacing }) => ({
  paddingHorizontal: spacing.gutter,
  paddingVertical: spacing.regular,
  backgroundColor: color.white,
}));

const TotalRow = styled(View)({
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'center',
  columnGap: 16,
  rowGap: 8,
});
/** Never narrower than the sum. */
const Total = styled(View)({ flexGrow: 1 });
const Cover = styled(View)({ position: 'absolute', inset: 0, justifyContent: 'center' });
const ButtonPlace = styled(View)({ flexGrow: 2, flexShrink: 1, flexBasis: '50%' });
