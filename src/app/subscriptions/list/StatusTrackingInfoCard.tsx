import { BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import { InformativeMessage } from '../components/InformativeMessage';
import { Label } from '../components/Label';
import { RecurrenceCard } from '../components/RecurrenceCard';
import type { SubscriptionEntry } from '../data/SubscriptionRecord';
import { COMPONENTS_CONSTANTS } from '../texts/componentsConstants';

const { PROGRESS } = COMPONENTS_CONSTANTS.COMPONENTS.STATUS_TRACKING;

const icons: Record<number, string> = {
  [PROGRESS.InPreparation]: 'zqicon-trolley-cart',
  [PROGRESS.ReceiptCreated]: 'zqicon-receipt-checkmark',
  [PROGRESS.InTransport]: 'zqicon-truck-delivery-fast',
  [PROGRESS.Delivered]: 'zqicon-box-checkmark',
  [PROGRESS.Failure]: 'zqicon-box-warning',
  [PROGRESS.NextDelivery]: 'zqicon-calendar-month-filled',
};

type StatusTrackingInfoCardProps = Pick<SubscriptionEntry, 'tracking' | 'frequency' | 'period'> & {
  testID: string;
};

/** What happens next with a subscription, in a line or two. */
export function StatusTrackingInfoCard({ testID, tracking, ...rhythm }: StatusTrackingInfoCardProps) {
  if (!tracking) return null;
  const { scenary, progress, description, append } = tracking;
  return (
    <InformativeMessage
      centralized
      icon={icons[scenary]}
      iconColor={tokens.colorSubscription500}
      backgroundColor={tokens.colorSubscription100}
      testID={testID}
    >
      {scenary === PROGRESS.NextDelivery && (
        <RecurrenceCard {...rhythm} testID={`${testID}-recurrence-card`} />
      )}
      {progress !== 0 && (
        <Label fontColor={tokens.colorContent700} testID={`${testID}-label`}>
          {description}
          <Label fontWeight={tokens.fontWeightBold} fontColor={tokens.colorContent700}>
            {` ${append ?? ''}`}
          </Label>
        </Label>
      )}
    </InformativeMessage>
  );
}
