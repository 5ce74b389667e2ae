import type { Subscription } from '@zq-bc-subscription/business-impl/contracts';
import { Box } from '../components/InformativeBox';
import { SubscriptionText } from '../components/SubscriptionText';

const symbols = [
  'zqicon-calendar-month',
  'zqicon-box',
  'zqicon-receipt-checkmark',
  'zqicon-truck-delivery-fast',
  'zqicon-box-checkmark',
  'zqicon-warning',
];

/** How far the order under way has got, or when the next one comes. */
export function TrackingText({ tracking }: { tracking: NonNullable<Subscription['tracking']> }) {
  const { scenary, description, append } = tracking;
  if (!description) return null;
  return (
    <Box symbol={symbols[scenary] ?? symbols[0]} isWarning={scenary === 5}>
      <SubscriptionText>
        {description}
        {append && <SubscriptionText look="strong">{` ${append}`}</SubscriptionText>}
      </SubscriptionText>
    </Box>
  );
}
