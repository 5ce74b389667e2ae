import { Bold } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';
import { InformativeContainer, InformativeItem } from '~/app/subscriptions/shared';

/** How what comes again and again is delivered. */
export function SubscriptionDeliveryDisclaimersCard({
  enableBuyAndPickUp,
}: {
  enableBuyAndPickUp?: boolean;
}) {
  const texts = Localized.strings.subscriptions.checkout.delivery.disclaimerSection;
  return (
    <InformativeContainer horizontalMargin={16}>
      <InformativeItem iconName="zqicon-info-circle">
        {enableBuyAndPickUp ? (
          <>
            {texts.infoMessagePrefix}
            <Bold>{texts.infoMessage}</Bold>
            {texts.infoMessageSufix}
          </>
        ) : (
          texts.infoUnavailableBuyAndPickUp
        )}
      </InformativeItem>
      <InformativeItem iconName="zqicon-truck-delivery-fast">
        {texts.infoDeliverMessage}
        <Bold>{texts.infoDeliverSufix}</Bold>
      </InformativeItem>
      <InformativeItem iconName="zqicon-calendar-month">
        {texts.infoCalendarMessagePrefix}
        <Bold>{texts.infoCalendarMessage}</Bold>
        {texts.infoCalendarMessageSufix}
      </InformativeItem>
    </InformativeContainer>
  );
}
