import { BRAND_TOKENS, Icon } from '@zq-bc/design-system';
import { View } from 'react-native';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { BodySecondary, Subscription } from '../typography';

/** The sign of what comes again and again. */
export const SubscriptionBrand = ({ unitsPerDelivery }: { unitsPerDelivery?: number }) => (
  <Brand testID="subscription-brand-container">
    <Icon symbol="zqicon-calendar-box" size="medium" color={BRAND_TOKENS.colorSubscription500} />
    <Subscription testID="subscription-brand-title">
      {Localized.strings.subscriptions.brand.title}
    </Subscription>
    {unitsPerDelivery !== undefined && (
      <BodySecondary>
        {Localized.strings.subscriptions.customizeSubscription.units(unitsPerDelivery)}
      </BodySecondary>
    )}
  </Brand>
);

const Brand = styled(View)({
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'center',
  gap: 8,
  marginBottom: 8,
});
