import { Bold } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';
import { InformativeContainer, InformativeItem } from '~/app/subscriptions/shared';

/** How what comes again and again is paid. */
export function SubscriptionPaymentDisclaimersCard() {
  const texts = Localized.strings.subscriptions.checkout.payment.disclaimerSection;
  return (
    <InformativeContainer>
      <InformativeItem iconName="zqicon-info-circle">
        {texts.infoMessage}
        <Bold>{texts.infoMessageSufix}</Bold>
      </InformativeItem>
      <InformativeItem iconName="zqicon-truck-delivery-fast">{texts.infoDeliverMessage}</InformativeItem>
    </InformativeContainer>
  );
}
