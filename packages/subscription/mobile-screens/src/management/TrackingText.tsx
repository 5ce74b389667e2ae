import { BrandText } from '@zq-bc/ports';
import type { Subscription } from '@zq-bc-subscription/business-impl/contracts';
import { Box } from '../components/InformativeBox';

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
  // What went wrong and what to do are two sentences.
  const hasFailed = scenary === 5;
  return (
    <Box symbol={symbols[scenary] ?? symbols[0]} isWarning={hasFailed}>
      <BrandText>
        {description}
        {append && <BrandText isStrong>{`${hasFailed ? '\n' : ' '}${append}`}</BrandText>}
      </BrandText>
    </Box>
  );
}
