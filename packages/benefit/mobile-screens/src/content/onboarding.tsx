import { Button } from '@zq-bc/design-system';
import { BrandText, Illustration, ScreenTitle, useRefInject } from '@zq-bc/ports';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Description, FullScreen } from '../components/FullScreen';
import { type Picture, pictures } from '../components/pictures';
import { StepperHeader } from '../components/StepperHeader';

interface Step {
  heading?: string;
  picture: Picture;
  title?: string;
  titleTestID?: string;
  content?: ReactNode;
}

const strong = (text: string) => <BrandText isStrong>{text}</BrandText>;

export const steps: readonly Step[] = [
  {
    picture: 'WomanUsingBenefit',
    title: 'Conheça sua área de benefícios',
    titleTestID: 'text_titulo_passo1',
    content: (
      <Description testID="text_subtitulo_passo1">
        Entenda como ativar e usar seus benefícios em compras no aplicativo, no site e na farmácia.
      </Description>
    ),
  },
  {
    heading: 'O que é?',
    picture: 'HandsAgreement',
    title: 'Tenha benefícios exclusivos para você de nossas parcerias',
    titleTestID: 'title_titulo_passo2',
    content: (
      <Description testID="text_subtitulo_passo2">
        Você tem os melhores descontos através de nossos convênios com {strong('planos de saúde, empresas')} e
        outros parceiros.
      </Description>
    ),
  },
  {
    heading: 'Como funciona:',
    picture: 'HoldingDevice',
    title: 'No app ou site',
    titleTestID: 'title_site_titulo_passo3',
    content: (
      <>
        <Description testID="text_site_subtitulo_passo3">
          Escolha e ative o seu benefício para comprar com desconto.
        </Description>
        <Illustration {...pictures.Pharmacy} />
        <BrandText isHeading size={20} testID="title_farmacia_titulo_passo3">
          Nas farmácias
        </BrandText>
        <Description testID="text_farmacia_subtitulo_passo3">
          Informe seu CPF no balcão para ativar o seu desconto na compra.
        </Description>
      </>
    ),
  },
  {
    heading: 'Conheça as vantagens:',
    picture: 'HandBenefitDiscount',
    content: (
      <Description testID="text_subtitulo_passo4">
        Selecione o {strong('nome do benefício')}, conheça suas porcentagens de desconto e outras vantagens.
      </Description>
    ),
  },
  {
    heading: 'Como ativar:',
    picture: 'HandBenefitActivate',
    content: (
      <Description testID="title_subtitulo_passo5">
        Escolha o benefício e clique em {strong('ativar')}. Você só pode ativar um benefício por vez.
      </Description>
    ),
  },
  {
    picture: 'PeopleSprinting',
    title: 'Vamos ativar seu benefício e explorar suas vantagens?',
    titleTestID: 'title_titulo_passo6',
  },
];

export function BenefitOnboardingStep({ number }: { number: number }) {
  const navigator = useRefInject('Navigator');
  const marks = useRefInject('BenefitCacheStoreController');
  const navigation = useRefInject('BenefitNavigation');
  const analytics = useRefInject('AnalyticsBenefitController');
  const step = steps[number - 1];
  if (!step) return null;
  const { heading, content, ...picture } = step;

  const goBack = () => {
    void analytics.eventOnboardingReturnScreenView(number);
    navigator.goBack();
  };
  const goOn = () => {
    void analytics.eventOnboardingNextStepScreenView(number);
    navigation.navigateToBenefitOnboarding(number + 1);
  };
  const skip = () => {
    void analytics.eventOnboardingSkipScreenView(number);
    navigation.goToBenefitHome();
  };
  const finish = async () => {
    await marks.setOnboardingCompleted();
    await analytics.eventOnboardingConcludedScreenView();
    navigation.goToBenefitHome();
  };
  const buttons =
    number === steps.length ? (
      <Button
        fullWidth
        label="Concluir"
        testID="btn_ConcluirOnboarding"
        accessibilityLabel="Clique para concluir a apresentação"
        onPress={() => void finish()}
      />
    ) : (
      <>
        <Button
          fullWidth
          label="Continuar"
          testID="btn_Continuar"
          accessibilityLabel="Clique para continuar a apresentação"
          onPress={goOn}
        />
        <Button
          fullWidth
          styleType="ghost"
          label="Pular"
          testID="btn_Pular"
          accessibilityLabel="Clique para pular a apresentação"
          onPress={skip}
        />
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
      {heading && (
        <ScreenTitle isStrong={false} style={styles.heading}>
          {heading}
        </ScreenTitle>
      )}
    </>
  );
  return (
    <FullScreen {...picture} header={header} footer={buttons}>
      {content}
    </FullScreen>
  );
}

const styles = StyleSheet.create({ heading: { padding: 16, paddingBottom: 0 } });
