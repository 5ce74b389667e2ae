import { Button, Icon } from '@zq-bc/design-system';
import { BrandText, type ScreenProps, useRefInject } from '@zq-bc/ports';
import type {
  SubscriptionBenefit,
  SubscriptionOnboardingEvent,
} from '@zq-bc-subscription/business-impl/contracts';
import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { InformativeBox } from '../components/InformativeBox';
import { SubscriptionFrame } from '../components/SubscriptionFrame';

type FlowScreenProps = ScreenProps<'subscription/onboarding'>;

const choose: Step = [
  'zqicon-calendar-edit',
  'Escolha o período e a frequência de entrega para receber seus pedidos.',
];
const pay: Step = [
  'zqicon-credit-card',
  'Pague de forma automática no cartão de crédito antes de cada entrega, sem taxas e com cancelamento gratuito.',
];

type Step = [symbol: string, text: string];

interface OnboardingProps {
  subtitle: string;
  steps: Step[];
  benefit: SubscriptionBenefit;
  event: SubscriptionOnboardingEvent;
  children: ReactNode;
}

function Onboarding({ subtitle, steps, benefit, event, children }: OnboardingProps) {
  const informative = useRefInject('ISubscriptionInformativeStrategy');
  const analytics = useRefInject('SubscriptionOnboardingAnalytics');
  useEffect(() => analytics.send(event), [analytics, event]);
  return (
    <SubscriptionFrame title="Assine e receba sem se preocupar" footer={children}>
      <BrandText isStrong>{subtitle}</BrandText>
      {steps.map(([symbol, text]) => (
        <View key={symbol} style={styles.step}>
          <Icon symbol={symbol} size="large" colorName="colorBrand500" />
          <BrandText style={styles.text}>{text}</BrandText>
        </View>
      ))}
      <InformativeBox {...informative.getBenefitInfo(benefit)} />
    </SubscriptionFrame>
  );
}

/** What a subscription is, before the first one. */
export function OnboardingScreen({ route: { params } }: FlowScreenProps) {
  const navigation = useRefInject('ISubscriptionNavigationController');
  const { data, origin, callback } = params;
  return (
    <Onboarding
      subtitle="Seus produtos de sempre, na hora certa."
      steps={[choose, pay]}
      benefit="default"
      event="getOnboardingPage"
    >
      <Button
        fullWidth
        label="Escolher entrega"
        onPress={() => navigation.navigateToCustomizeSubscription(data, origin, callback)}
      />
    </Onboarding>
  );
}

/** For a product with a laboratory's discount, which can be left out. */
export function OnboardingPbmScreen({ route: { params } }: FlowScreenProps) {
  const navigation = useRefInject('ISubscriptionNavigationController');
  const analytics = useRefInject('SubscriptionOnboardingAnalytics');
  const { data, origin, callback } = params;
  const goOn = (isPbm: boolean) => () => {
    analytics.send(isPbm ? 'activePbmDiscount' : 'withoutPbmDiscount');
    navigation.navigateToCustomizeSubscription({ ...data, isPbm }, origin, callback);
  };
  return (
    <Onboarding
      subtitle="Com o Desconto do Laboratório, você paga menos em todos os pedidos da assinatura."
      steps={[['zqicon-health-plan', 'Informe o CPF cadastrado no programa do laboratório.'], choose, pay]}
      benefit="pbm"
      event="getOnboardingPbmPage"
    >
      <Button fullWidth label="Ativar desconto e assinar" onPress={goOn(true)} />
      <Button fullWidth styleType="secondary" label="Assinar sem desconto" onPress={goOn(false)} />
    </Onboarding>
  );
}

/** For a product whose price profits from the customer's benefit. */
export function OnboardingBenviraScreen({ route: { params } }: FlowScreenProps) {
  const navigation = useRefInject('ISubscriptionNavigationController');
  const analytics = useRefInject('SubscriptionOnboardingAnalytics');
  const { data, origin, callback } = params;
  const goOn = () => {
    analytics.send('activeBenviraBenefit');
    navigation.navigateToCustomizeSubscription(data, origin, callback);
  };
  return (
    <Onboarding
      subtitle="Com o seu benefício, você paga menos em todos os pedidos da assinatura."
      steps={[
        choose,
        [
          'zqicon-health-plan',
          'Mantenha sempre o benefício ativo para garantir o desconto em todos os pedidos da sua assinatura.',
        ],
        pay,
      ]}
      benefit="benvira"
      event="getOnboardingBenviraPage"
    >
      <Button fullWidth label="Escolher entrega" onPress={goOn} />
    </Onboarding>
  );
}

const styles = StyleSheet.create({
  step: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  text: { flex: 1 },
});
