import { CALMITOV_TOKENS, Icon, BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import { View } from 'react-native';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { SubscriptionDeliveryTitle } from '../address-block/SubscriptionDeliveryTitle';
import { Label } from '../components/Label';

interface SubscriptionBenefitBenviraProps {
  benefitName: string;
  testID?: string;
}

/** Names the benefit that lowers the subscription's price, and what keeps it so. */
export function SubscriptionBenefitBenvira(props: SubscriptionBenefitBenviraProps) {
  const { benefitName, testID = 'subscription-benefit-benvira' } = props;
  const texts = Localized.strings.subscriptions.customizeSubscription.benefitBenvira;
  const { accessibility, benefitDescription } = texts;
  return (
    <Box testID={`${testID}-container`}>
      <SubscriptionDeliveryTitle
        testID={`${testID}-title`}
        symbol="zqicon-health-plan"
        title={texts.title}
        accessibilityLabel={accessibility.title}
      />
      <Label testID={`${testID}-subtitle`} accessibilityLabel={accessibility.subTitle}>
        {texts.subTitle}
      </Label>
      <Benefit testID={`${testID}-name-container`}>
        <Icon symbol="zqicon-checkmark-circle" size="large" color={CALMITOV_TOKENS.colorPositivePure} />
        <Label
          testID={`${testID}-name`}
          accessibilityLabel={accessibility.benefitName(benefitName)}
          fontWeight={tokens.fontWeightBold}
          style={{ flex: 1 }}
        >
          {benefitName}
        </Label>
        <Label testID={`${testID}-status`}>{texts.statusBenefit}</Label>
      </Benefit>
      <Label testID={`${testID}-description`} accessibilityLabel={accessibility.benefitDescription}>
        {benefitDescription[0]}
        <Label fontWeight={tokens.fontWeightBold}>{benefitDescription[1]}</Label>
        {benefitDescription[2]}
      </Label>
    </Box>
  );
}

const Box = styled(View)({ rowGap: 12, padding: 16, paddingBottom: 0 });
const Benefit = styled(View)({
  flexDirection: 'row',
  alignItems: 'center',
  columnGap: 12,
  padding: 16,
  borderRadius: tokens.borderRadiusRounded,
  backgroundColor: tokens.colorNeutralLightest,
});
