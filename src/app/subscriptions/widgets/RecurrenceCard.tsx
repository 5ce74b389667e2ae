/*
 * Builds one sentence around two bold values: frequency 30 and period 2 end it with "30 dias na 2ª
 * semana do mês." The joining spaces sit inside the strings because JSX drops line breaks between
 * elements.
 */
import { BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import { Localized } from '~/app/core/texts';
import type { SubscriptionDeliveryFrequency } from '../data/SubscriptionRecord';
import { Label } from './Label';

const bold = { fontWeight: tokens.fontWeightBold, fontColor: tokens.colorContent700 };

/** Says when the products come. */
export const RecurrenceCard = ({
  frequency,
  period,
  testID,
}: SubscriptionDeliveryFrequency & { testID?: string }) => (
  <Label fontColor={tokens.colorContent700} testID={testID && `${testID}-label`}>
    {Localized.strings.subscriptions.recurrence}
    <Label {...bold}>{` ${frequency} dias`}</Label>
    {' na'}
    <Label {...bold}>{` ${period}ª semana do mês.`}</Label>
  </Label>
);
