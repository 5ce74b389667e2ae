import { BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import { joined, zipCodeInText } from '@zq-bc/ports';
import { View } from 'react-native';
import { Navigation } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';
import { Label } from '../components/Label';
import { RecurrenceCard } from '../components/RecurrenceCard';
import type { SubscriptionRecord } from '../data/SubscriptionRecord';
import { CardDetails } from '../payment-card/CardDetails';
import { PAGES_CONSTANTS } from '../texts/pagesConstants';
import type { SessionEntry } from './BaseSession';

const texts = PAGES_CONSTANTS.SUBSCRIPTION_DETAILS;
const from = texts.PAGE_FROM;

function Address({ address }: Pick<SubscriptionRecord, 'address'>) {
  if (!address) return <Label fontColor={tokens.colorContent700}>{texts.DELIVERY_ADDRESS_WARNING}</Label>;
  const { name, street, number, complement, district, zipCode, city, state, uf } = address;
  return (
    <View>
      <Label fontSize={tokens.fontSizeTiny} fontWeight={tokens.fontWeightBold}>
        {name || texts.NICKNAME_PLACEHOLDER}
      </Label>
      {[
        joined(', ', street, number, complement),
        joined(', ', district, zipCodeInText(zipCode)),
        joined(' - ', city, uf || state),
      ].map(line => (
        <Label key={line} fontColor={tokens.colorContent700}>
          {line}
        </Label>
      ))}
    </View>
  );
}

/** What else there is of a subscription, each with the page that changes it. */
export function SESSIONS(
  { subscriptionId, tracking, deliveryFrequency, address, creditCard }: SubscriptionRecord,
  { testID, canEditFrequency }: { testID: string; canEditFrequency: boolean },
): SessionEntry[] {
  return [
    {
      title: texts.DELIVERY_FREQUENCY,
      testID: `${testID}-delivery-frequency`,
      displayArrow: canEditFrequency,
      onPress: () =>
        Navigation.push('DeliveryFrequencyPage', { tracking, deliveryFrequency, subscriptionId }),
      children: <RecurrenceCard {...deliveryFrequency} />,
    },
    {
      title: texts.DELIVERY_ADDRESS,
      testID: `${testID}-delivery-address`,
      onPress: () =>
        Navigation.push('NewAddressListPage', { from, subscriptionId, subscriptionAddress: address }),
      children: <Address address={address} />,
    },
    {
      title: texts.PAYMENT_METHODS,
      testID: `${testID}-payment-methods`,
      onPress: () => Navigation.push('CreditCardListPage', { from, subscriptionId }),
      children: creditCard ? (
        <CardDetails {...creditCard} testID={`${testID}-card-details`} />
      ) : (
        <Label fontColor={tokens.colorContent700}>{texts.PAYMENT_METHODS_WARNING}</Label>
      ),
    },
    {
      title: texts.NEED_HELP,
      testID: `${testID}-need-help`,
      onPress: () => Navigation.push('NeedHelpPage', { subscriptionId }),
      children: (
        <Label fontColor={tokens.colorContent700}>{Localized.strings.subscriptions.cancellation.link}</Label>
      ),
    },
  ];
}
