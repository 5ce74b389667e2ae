import { BRAND_TOKENS, Icon } from '@zq-bc/design-system';
import { View } from 'react-native';
import { Body, Bold } from '~/app/components/typography';
import { styled } from '~/app/core/theme';

interface SubscriptionBenefitsItemProps {
  icon: string;
  /** Parts between `<b>` and `</b>` are bold. */
  description: string;
  accessibilityLabel: string;
  testID?: string;
}

/** One thing that speaks for a subscription. */
export const SubscriptionBenefitsItem = ({ icon, description, ...row }: SubscriptionBenefitsItemProps) => (
  <Row accessible {...row}>
    <Icon symbol={icon} size="small" color={BRAND_TOKENS.colorSubscriptionPure} />
    <Description>
      {description.split(/<\/?b>/).map((part, index) => (index % 2 ? <Bold key={part}>{part}</Bold> : part))}
    </Description>
  </Row>
);

const Row = styled(View)({ flexDirection: 'row', columnGap: 8, maxWidth: '90%', marginBottom: 8 });
const Description = styled(Body)(({ fontSize }) => ({ flex: 1, fontSize: fontSize.xSmall }));
