import { Icon, ThemeLayer, BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import { View } from 'react-native';
import { Button } from '~/app/components/button';
import { Touchable } from '~/app/components/touchable';
import { calmiquorTheme, styled } from '~/app/core/theme';
import { Label } from '../components/Label';
import { ProductQuantity } from '../components/ProductQuantity';
import type { SubscriptionEntry } from '../data/SubscriptionRecord';
import { subscriptionEvents } from '../subscriptionEvents';
import { COMPONENTS_CONSTANTS, type SuspensionError } from '../texts/componentsConstants';
import { FailureCard } from './FailureCard';
import { StatusTrackingInfoCard } from './StatusTrackingInfoCard';

const { SUSPENSION_ERRORS } = COMPONENTS_CONSTANTS.COMPONENTS;

interface SubscriptionCardProps {
  subscription: SubscriptionEntry;
  testID: string;
  onPress: () => void;
}

/** One subscription of the list: how it stands, or what holds it up. */
export function SubscriptionCard({ subscription, testID, onPress }: SubscriptionCardProps) {
  const { subscriptionName, quantityProducts, error, ...status } = subscription;
  // The back end may have a reason that this version of the app doesn't know.
  const failure = error && (SUSPENSION_ERRORS[error as SuspensionError] ?? SUSPENSION_ERRORS.GENERIC_ERROR);

  // Only its status names the card that was refused.
  const refusal =
    error === 'PAYMENT_PROBLEM' && status.tracking?.scenary === 5 && status.tracking.description;

  function review() {
    subscriptionEvents.failureReviewed(error ?? undefined);
    onPress();
  }
  return (
    <Frame>
      <Area onPress={onPress} testID={`${testID}-container`}>
        <TitleRow>
          <View style={{ flex: 1, rowGap: 4 }}>
            <Title numberOfLines={2} testID={`${testID}-title`}>
              {subscriptionName}
            </Title>
            <ProductQuantity quantityProducts={quantityProducts ?? 0} testID={`${testID}-product-quantity`} />
          </View>
          <Icon symbol="zqicon-chevron-right" size="medium" color={tokens.colorContent500} />
        </TitleRow>
        {failure ? (
          <FailureCard
            testID={`${testID}-failure-card`}
            errorMessage={[refusal, failure.MESSAGE].filter(Boolean).join('. ')}
          />
        ) : (
          <StatusTrackingInfoCard testID={`${testID}-status-tracking-info-card`} {...status} />
        )}
      </Area>
      {failure && failure.BUTTON_LABEL !== '' && (
        <ThemeLayer theme={calmiquorTheme}>
          <Button.Subscription
            expanded
            text={failure.BUTTON_LABEL}
            onTap={review}
            testID={`${testID}-button-subscription`}
          />
        </ThemeLayer>
      )}
    </Frame>
  );
}

const Frame = styled(View)({ rowGap: 16, paddingVertical: 24 });
const Area = styled(Touchable)({ rowGap: 16 });
const TitleRow = styled(View)({ flexDirection: 'row', alignItems: 'center', columnGap: 8 });
const Title = styled(Label)({ fontSize: tokens.fontSizeTiny, fontWeight: tokens.fontWeightBold });
