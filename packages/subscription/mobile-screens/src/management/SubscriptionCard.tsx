import { Button, Icon } from '@zq-bc/design-system';
import { BrandText, useRefInject } from '@zq-bc/ports';
import {
  Helper,
  type ListSubscriptionEvent,
  type Subscription,
} from '@zq-bc-subscription/business-impl/contracts';
import { Pressable, StyleSheet, View } from 'react-native';
import { Box } from '../components/InformativeBox';
import { describeRhythm } from '../components/rhythm';
import { TrackingText } from './TrackingText';

interface Problem {
  message: string;
  action?: string;
  event?: ListSubscriptionEvent;
}

const unknownProblem: Problem = { message: 'Falha na assinatura.' };

/** What holds a subscription up. The back end may know other reasons, too. */
const problems: Record<string, Problem | undefined> = {
  PAYMENT_PROBLEM: {
    message: 'Revise a forma de pagamento da sua assinatura.',
    action: 'Revisar pagamento',
    event: 'suspensionPaymentProblem',
  },
  ADDRESS_PROBLEM: {
    message: 'Atualize o endereço de entrega da sua assinatura.',
    action: 'Atualizar endereço',
    event: 'suspensionAddressProblem',
  },
  ADDRESS_PAYMENT_PROBLEM: {
    message: 'Tivemos uma falha ao separar seu pedido.',
    action: 'Revisar assinatura',
    event: 'suspensionAddressPaymentProblem',
  },
};

/** One of the customer's subscriptions, and what happens next with it. */
export function SubscriptionCard({ subscription }: { subscription: Subscription }) {
  const borderColor = useRefInject('Theme').get('colors.globalBackground300');
  const navigation = useRefInject('ISubscriptionNavigationController');
  const analytics = useRefInject('ListSubscriptionAnalytics');
  const { id, name, quantity, error, tracking } = subscription;
  const problem = error ? (problems[error] ?? unknownProblem) : undefined;
  // Only its status names the card that was refused.
  const refusal = error === 'PAYMENT_PROBLEM' && tracking?.scenary === 5 && tracking.description;
  const open = (event: ListSubscriptionEvent) => () => {
    analytics.send(event);
    navigation.navigateToSubscriptionDetails(id);
  };
  const facts = [Helper.formatSingularPlural(quantity, 'produto'), describeRhythm(subscription)];
  return (
    <View style={[styles.card, { borderColor }]}>
      <Pressable
        role="button"
        accessibilityLabel={[`Ver a assinatura ${name}`, ...facts].join(', ')}
        style={styles.header}
        onPress={open('goToDetails')}
      >
        <View style={styles.texts}>
          <BrandText isStrong>{name}</BrandText>
          {facts.map(fact => (
            <BrandText key={fact} isQuiet size={14}>
              {fact}
            </BrandText>
          ))}
        </View>
        <Icon symbol="zqicon-chevron-right" size="medium" colorName="colorBrand500" />
      </Pressable>
      {problem ? (
        <Box symbol="zqicon-warning" isWarning>
          <BrandText>{[refusal, problem.message].filter(Boolean).join('. ')}</BrandText>
          {problem.event && (
            <Button size="small" styleType="ghost" label={problem.action} onPress={open(problem.event)} />
          )}
        </Box>
      ) : (
        tracking && <TrackingText tracking={tracking} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, padding: 16, borderWidth: 1, borderRadius: 8 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  texts: { flex: 1 },
});
