import { Button } from '@zq-bc/design-system';
import { BrandText, type ScreenProps, useRefInject } from '@zq-bc/ports';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { FullScreen } from './components/FullScreen';
import { StepperHeader } from './components/StepperHeader';
import { useVisit } from './components/useBenefits';

interface Step {
  heading?: string;
  symbol: string;
  sign?: string;
  title?: string;
  text?: ReactNode;
}

const strong = (text: string) => <BrandText isStrong>{text}</BrandText>;

const steps: readonly Step[] = [
  {
    symbol: 'zqicon-tag-percentage',
    sign: 'zqicon-heart-outline',
    title: 'Conheça sua área de benefícios',
    text: 'Entenda como ativar e usar seus benefícios em compras no aplicativo, no site e na farmácia.',
  },
  {
    heading: 'O que é?',
    symbol: 'zqicon-health-plan',
    sign: 'zqicon-checkmark-circle',
    title: 'Tenha benefícios exclusivos para você de nossas parcerias',
    text: (
      <>
        Você tem os melhores descontos através de nossos convênios com {strong('planos de saúde, empresas')} e
        outros parceiros.
      </>
    ),
  },
  {
    heading: 'Como funciona:',
    symbol: 'zqicon-bag',
    sign: 'zqicon-store-checkmark',
    text: (
      <>
        {strong('No app ou site')}
        {'\nEscolha e ative o seu benefício para comprar com desconto.\n\n'}
        {strong('Nas farmácias')}
        {'\nInforme seu CPF no balcão para ativar o seu desconto na compra.'}
      </>
    ),
  },
  {
    heading: 'Conheça as vantagens:',
    symbol: 'zqicon-ticket-discount',
    sign: 'zqicon-info-circle',
    text: (
      <>
        Selecione o {strong('nome do benefício')}, conheça suas porcentagens de desconto e outras vantagens.
      </>
    ),
  },
  {
    heading: 'Como ativar:',
    symbol: 'zqicon-credit-card-checkmark',
    text: <>Escolha o benefício e clique em {strong('ativar')}. Você só pode ativar um benefício por vez.</>,
  },
  {
    symbol: 'zqicon-fitness',
    sign: 'zqicon-tag-percentage',
    title: 'Vamos ativar seu benefício e explorar suas vantagens?',
  },
];

/** One of the six steps that explain the benefit area. */
export function BenefitOnboardingScreen({ route }: ScreenProps<{ step?: number }>) {
  useVisit();
  const navigator = useRefInject('Navigator');
  const onboarding = useRefInject('BenefitOnboardingController');
  const navigation = useRefInject('BenefitNavigation');
  const analytics = useRefInject('AnalyticsBenefitController');
  const number = route.params?.step ?? 1;
  const step = steps[number - 1];
  if (!step) return null;
  const { heading, text, ...picture } = step;

  const tell = (label: string) => analytics.tellClick('benefit/onboarding', `onboarding_${label}`);
  const goBack = () => {
    tell(`voltar_passo${number}`);
    navigator.goBack();
  };
  const goOn = () => {
    tell(`continuar_passo${number}`);
    navigation.navigateToBenefitOnboarding(number + 1);
  };
  const skip = () => {
    tell(`pular_passo${number}`);
    navigation.goToBenefitHome();
  };
  const finish = async () => {
    await onboarding.setOnboardingCompleted();
    tell('concluir');
    navigation.goToBenefitHome();
  };
  const buttons =
    number === steps.length ? (
      <Button fullWidth label="Concluir" testID="btn_ConcluirOnboarding" onPress={() => void finish()} />
    ) : (
      <>
        <Button fullWidth label="Continuar" testID="btn_Continuar" onPress={goOn} />
        <Button fullWidth styleType="ghost" label="Pular" testID="btn_Pular" onPress={skip} />
      </>
    );
  const header = (
    <>
      <StepperHeader
        title="Conheça seus benefícios"
        currentStep={number}
        steps={steps.length}
        onBackPress={goBack}
        onClosePress={skip}
      />
      {heading && <BrandText style={styles.heading}>{heading}</BrandText>}
    </>
  );
  return (
    <FullScreen {...picture} header={header} footer={buttons}>
      {text && <BrandText style={styles.centred}>{text}</BrandText>}
    </FullScreen>
  );
}

const styles = StyleSheet.create({
  heading: { padding: 16, paddingBottom: 0 },
  centred: { textAlign: 'center' },
});
