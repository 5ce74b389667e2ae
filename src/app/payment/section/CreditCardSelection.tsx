import { useState } from 'react';
import { View } from 'react-native';
import { Form } from '~/app/components/form';
import { RadioItem } from '~/app/components/radio-item';
import { Shimmer } from '~/app/components/shimmer';
import { Container } from '~/app/core/container';
import { CreditCardFlag } from '~/app/core/format';
import { useQuestion } from '~/app/core/question';
import { RemoteConfigService } from '~/app/core/remote-config';
import { Localized } from '~/app/core/texts';
import { CardCodeField } from '../cards/CardCodeField';
import { CreditCardFields } from '../cards/CreditCardFields';
import { cardLabel } from '../cards/SavedCreditCard';
import { NEW_CARD } from '../getPaymentInput';

/** Asks which card pays: one of the saved ones with its security code, or another. */
export function CreditCardSelection() {
  const { data, loading } = useQuestion('list-credit-cards', undefined, { fetchPolicy: 'network-only' });
  const cards = data?.creditCards ?? [];
  const [choice, setChoice] = useState<string>();
  if (loading) return <Shimmer.Text width="60%" />;

  const byDefault = cards.find(({ isDefault }) => isDefault) ?? cards[0];
  const chosen = choice ?? byDefault?.idString ?? NEW_CARD;
  const saved = cards.find(({ idString }) => idString === chosen);
  const canSave = !Container.get(RemoteConfigService).getBoolean('hide_save_card_checkbox');
  return (
    <View style={{ paddingBottom: 16 }}>
      <Form.Field name="card.choice" initialValue={chosen} onValueChange={setChoice as never}>
        {cards.map(({ idString, ownerName, ...card }) => (
          <RadioItem noGutter key={idString} id={idString} label={cardLabel(card)} description={ownerName} />
        ))}
        {cards.length > 0 && (
          <RadioItem noGutter id={NEW_CARD} label={Localized.strings.checkout.payment.createCreditCard} />
        )}
      </Form.Field>
      {saved ? (
        <>
          <Form.Field key={saved.idString} name="card.gatewayId" initialValue={saved.gatewayId} />
          <CardCodeField
            key={`${saved.idString} code`}
            isInternational={saved.type === CreditCardFlag.Amex}
          />
        </>
      ) : (
        <CreditCardFields canSave={canSave} />
      )}
    </View>
  );
}
