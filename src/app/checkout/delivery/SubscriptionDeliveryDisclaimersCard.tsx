import { Icon, CALMI_QUOR_TOKENS as tokens } from '@zq-bc/design-system';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Body, Bold } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';

/** Notes about subscriptions, in their colours. */
export const InformativeContainer = styled(View)({
  margin: 16,
  padding: 12,
  borderRadius: 8,
  backgroundColor: tokens.colorSubscription100,
});

export const InformativeItem = ({ iconName, children }: { iconName: string; children: ReactNode }) => (
  <View style={{ flexDirection: 'row', alignItems: 'center', columnGap: 12, paddingVertical: 8 }}>
    <Icon symbol={iconName} size="medium" color={tokens.colorSubscription500} />
    <Body style={{ flex: 1 }}>{children}</Body>
  </View>
);

/** How what comes again and again is delivered. */
export function SubscriptionDeliveryDisclaimersCard({
  enableBuyAndPickUp,
}: {
  enableBuyAndPickUp?: boolean;
}) {
  const texts = Localized.strings.subscriptions.checkout.delivery.disclaimerSection;
  return (
    <InformativeContainer>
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
