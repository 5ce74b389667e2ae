import { openAddress, toPhoneTime } from '@zq-bc/ports';
import dayjs from 'dayjs';
import { memo } from 'react';
import { Button } from '~/app/components/button';
import { VSeparator } from '~/app/components/layout';
import { Bold, H2 } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';
import type { Order } from '../state/Order';
import { Code, CodeBox, InfoBox, InfoText, PaymentBox, Step } from './paymentStyles';

interface PaymentLinkProps {
  paymentLinkOrder: NonNullable<Order['payment']['paymentLink']>;
  order?: Pick<Order, 'total'>;
  /** On an order's own page, which has a heading already. */
  myOrders?: boolean;
  isActivePaymentLink?: boolean;
}

/** The page where the order is to be paid, step by step. */
export const PaymentLink = memo(function PaymentLink({
  paymentLinkOrder,
  order,
  ...props
}: PaymentLinkProps) {
  const { myOrders = false, isActivePaymentLink = false } = props;
  const texts = Localized.strings.components.paymentLink;
  const { url, expirationDate } = paymentLinkOrder;
  const expires = dayjs(toPhoneTime(expirationDate));
  return (
    <PaymentBox hasGround={!myOrders}>
      {!myOrders && (
        <>
          <H2>{texts.title}</H2>
          <H2>{order?.total.label}</H2>
          <VSeparator height={24} />
        </>
      )}
      {isActivePaymentLink && (
        <>
          <Step>
            <Bold>{texts.orderNumber[0]}</Bold> {texts.copyCode}
          </Step>
          <CodeBox>
            <Code isLink>{url}</Code>
          </CodeBox>
          <Button.Primary expanded text={texts.openLink} onTap={() => openAddress(url)} />
          <VSeparator height={24} />
          <Step>
            <Bold>{texts.orderNumber[1]}</Bold> {texts.openAppBank}
          </Step>
          <VSeparator height={24} />
          <Step>
            <Bold>
              {texts.orderNumber[2]} {texts.endPayment} {expires.format('HH:mm')}{' '}
              {texts.textExtendedExpirationDate} {expires.format('DD/MM')}
            </Bold>
          </Step>
          <VSeparator height={24} />
          <InfoBox>
            <InfoText>{texts.nextMessage}</InfoText>
          </InfoBox>
        </>
      )}
      <VSeparator height={24} />
    </PaymentBox>
  );
});
