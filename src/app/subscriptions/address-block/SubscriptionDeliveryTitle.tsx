import { Icon, BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import { View } from 'react-native';
import { styled } from '~/app/core/theme';
import { Label } from '../components/Label';

interface SubscriptionDeliveryTitleProps {
  symbol?: string;
  title: string;
  accessibilityLabel: string;
  testID: string;
}

/** Heads a section of a new subscription. */
export const SubscriptionDeliveryTitle = ({
  symbol,
  title,
  accessibilityLabel,
  testID,
}: SubscriptionDeliveryTitleProps) => (
  <Row testID={testID}>
    {symbol && (
      <Holder>
        <Icon symbol={symbol} size="medium" color={tokens.colorSubscription500} />
      </Holder>
    )}
    <Label
      role="heading"
      accessibilityLabel={accessibilityLabel}
      testID={`${testID}-title`}
      fontWeight={tokens.fontWeightBold}
      fontSize={tokens.fontSizeSmall}
      fontColor={tokens.colorBackgroundBlack}
    >
      {title}
    </Label>
  </Row>
);

const Row = styled(View)({ flexDirection: 'row', alignItems: 'center', columnGap: 10 });
const Holder = styled(View)({
  width: 40,
  height: 40,
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: 20,
  backgroundColor: tokens.colorSubscription100,
});
