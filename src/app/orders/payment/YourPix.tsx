import { toPhoneTime } from '@zq-bc/ports';
import dayjs from 'dayjs';
import { memo } from 'react';
import { Button } from '~/app/components/button';
import { VSeparator } from '~/app/components/layout';
import { Bold, H2 } from '~/app/components/typography';
import { addTestId } from '~/app/core/format';
import { FlashMessageService, FlashMessageType } from '~/app/core/messages';
import { Navigation } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';
import type { Order } from '../state/Order';
import { copyText } from './copyText';
import { Code, CodeBox, InfoBox, InfoText, PaymentBox, Step } from './paymentStyles';

interface YourPixProps {
  pix: NonNullable<Order['payment']['pix']>;
  order?: Pick<Order, 'total'>;
  /** Called with the code when the customer copies it. */
  onDownloadTap?: (code: string) => void;
  /** On an order's own page, where the customer can ask whether the payment has arrived. */
  myOrders?: boolean;
  /** Loads the order anew. */
  refetch?: () => Promise<Order | undefined>;
  /** Called when the order turns out to be paid. */
  updateData?: () => void;
}

/** The instant payment that is to be made, step by step. */
export const YourPix = memo(function YourPix({ pix, order, onDownloadTap, ...props }: YourPixProps) {
  const { myOrders = false, refetch, updateData } = props;
  const { automationTestId, components } = Localized.strings;
  const texts = components.pix;

  function copy() {
    onDownloadTap?.(pix.qrCodeData);
    void copyText(pix.qrCodeData, texts.copySuccess, 1);
  }

  async function checkPayment() {
    const isOpen = Navigation.watchTop();
    const paid = await refetch?.();
    if (!paid || !isOpen()) return;
    if (!paid.currentStatus.isPaid) {
      Navigation.navigate('PixConfirmationAlert', { origin: 'OrderDetailPage', visible: true });
      return;
    }
    updateData?.();
    FlashMessageService.show({
      type: FlashMessageType.Success,
      message: texts.paymentConfirmed,
      offsetHeight: 1,
    });
  }

  return (
    <PaymentBox hasGround={!myOrders}>
      {!myOrders && (
        <>
          <H2>{texts.title}</H2>
          <H2>{order?.total.label}</H2>
          <VSeparator height={24} />
        </>
      )}
      <Step>
        <Bold>{texts.orderNumber[0]}</Bold> {texts.copyCode}
      </Step>
      <CodeBox>
        <Code numberOfLines={2} {...addTestId(automationTestId.pixComponent.pixNumber)}>
          {pix.qrCodeData}
        </Code>
      </CodeBox>
      <Button.CallToAction
        expanded
        text={texts.copyText}
        onTap={copy}
        {...addTestId(automationTestId.pixComponent.copyCode)}
      />
      <VSeparator height={24} />
      <Step>
        <Bold>{texts.orderNumber[1]}</Bold> {texts.openAppBank}
      </Step>
      <VSeparator height={24} />
      <Step>
        <Bold>{texts.orderNumber[2]}</Bold> {texts.endPayment}{' '}
        <Bold>{dayjs(toPhoneTime(pix.expirationDate)).format('HH[h]mm[.]')}</Bold>
      </Step>
      <VSeparator height={24} />
      <InfoBox>
        <InfoText>{texts.nextMessage}</InfoText>
      </InfoBox>
      {myOrders && (
        <>
          <VSeparator height={24} />
          <H2>{texts.alreadyPaidText}</H2>
          <VSeparator small />
          <Button.Secondary expanded text={texts.updateStatusButton} onTap={() => void checkPayment()} />
        </>
      )}
      <VSeparator height={24} />
    </PaymentBox>
  );
});
