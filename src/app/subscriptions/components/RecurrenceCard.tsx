import { BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import { Localized } from '~/app/core/texts';
import type { SubscriptionDeliveryFrequency } from '../data/SubscriptionRecord';
import { Label } from './Label';

const bold = { fontWeight: tokens.fontWeightBold, fontColor: tokens.colorContent700 };

/** Says when the products come. */
export function RecurrenceCard({
  frequency,
  period,
  testID,
}: SubscriptionDeliveryFrequency & { testID?: string }) {
  const { every, days, inThe, week } = Localized.strings.subscriptions.recurrence;
  return (
    <Label fontColor={tokens.colorContent700} testID={testID && `${testID}-label`}>
      {every}
      <Label {...bold}>{days(frequency)}</Label>
      {inThe}
      <Label {...bold}>{week(period)}</Label>
    </Label>
  );
}
