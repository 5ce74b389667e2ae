import { Button } from '@zq-bc/design-system';
import {
  BrandText,
  type Routes,
  type ScreenProps,
  useInFront,
  useRefInject,
  useSubmission,
} from '@zq-bc/ports';
import type { BenefitCard } from '@zq-bc-benefit/business-impl/contracts';
import { StyleSheet } from 'react-native';
import { FullScreen } from './components/FullScreen';
import { HeaderClose } from './components/HeaderClose';
import { useBenefits, useVisit } from './components/useBenefits';

/** Tells each time that a view comes into sight. */
function useViewEvent(screenName: string, eventAction: string, eventLabel?: string): void {
  const analytics = useRefInject('AnalyticsBenefitController');
  useRefInject('ScreenNavHook').useVisitEffect(
    () => analytics.tellView(screenName, eventAction, eventLabel),
    [screenName, eventAction, eventLabel],
  );
}

function BackToBenefits() {
  const navigation = useRefInject('BenefitNavigation');
  return (
    <Button
      fullWidth
      label="Voltar para meus benefícios"
      testID="btn_VoltarMeusBeneficios"
      onPress={() => navigation.goToBenefitHome()}
    />
  );
}

/** What came of switching a card on. */
export function BenefitActivateScreen({ route }: ScreenProps<Routes['benefit/activate']>) {
  const { benefit, hasError } = route.params;
  useVisit();
  return hasError ? <BenefitActivateError /> : <BenefitActiveSuccess benefit={benefit} />;
}

function BenefitActiveSuccess({ benefit }: { benefit: BenefitCard }) {
  const screenName = 'benefit/activate';
  useViewEvent(screenName, 'sucesso_ativou_beneficio');
  const navigation = useRefInject('BenefitNavigation');
  const analytics = useRefInject('AnalyticsBenefitController');
  const buy = () => {
    analytics.tellClick(screenName, 'comprar_com_beneficio');
    void navigation.goToHome();
  };
  const openDetail = () => {
    analytics.tellClick(screenName, 'conhecer_vantagens');
    navigation.navigateToBenefitDetail({ ...benefit, cardDefault: true });
  };
  return (
    <FullScreen
      header={<HeaderClose />}
      symbol="zqicon-tag-percentage"
      sign="zqicon-checkmark-circle"
      title="Seu benefício foi ativado!"
      footer={
        <>
          <Button fullWidth label="Comprar com benefício" testID="btn_comprar_com_benefício" onPress={buy} />
          <Button
            fullWidth
            styleType="secondary"
            label="Conhecer vantagens"
            testID="btn_conhecer_vantagen"
            onPress={openDetail}
          />
        </>
      }
    >
      <BrandText style={styles.centred} testID="text_BeneficioAtivado">
        {`Ativamos o benefício ${benefit.companyName}.\nAproveite os descontos exclusivos!`}
      </BrandText>
    </FullScreen>
  );
}

function BenefitActivateError() {
  useViewEvent('benefit/activate', 'erro_ativou_beneficio');
  return (
    <FullScreen
      header={<HeaderClose />}
      symbol="zqicon-tag-percentage"
      sign="zqicon-warning-circle"
      title="Tivemos um problema ao ativar seu benefício"
      footer={<BackToBenefits />}
    >
      <BrandText style={styles.centred}>
        Desculpe, houve um erro no sistema e não conseguimos ativar seu benefício. Você pode tentar de novo
        mais tarde.
      </BrandText>
    </FullScreen>
  );
}

/** Asks before a card is switched off, and then says what came of it. */
export function BenefitDisableScreen({ route }: ScreenProps<Routes['benefit/disable']>) {
  useVisit();
  const { benefit, hasError, onConfirmation } = route.params;
  if (hasError) return <BenefitDisableError />;
  return onConfirmation ? (
    <BenefitDisableConfirm benefit={benefit} />
  ) : (
    <BenefitDisableSuccess benefit={benefit} />
  );
}

function BenefitDisableConfirm({ benefit }: { benefit: BenefitCard }) {
  const screenName = 'benefit/disable';
  useViewEvent(screenName, 'intencao_desativar_beneficio');
  const controller = useRefInject('BenefitController');
  const navigation = useRefInject('BenefitNavigation');
  const navigator = useRefInject('Navigator');
  const analytics = useRefInject('AnalyticsBenefitController');
  const isInFront = useInFront();
  const [, submit] = useSubmission();
  const isBusy = useBenefits().switching !== undefined;
  const keep = () => {
    analytics.tellClick(screenName, 'manter_beneficio_ativo');
    navigator.goBack();
  };
  const disable = async () => {
    analytics.tellClick(screenName, 'desativar_beneficio');
    const isDone = await controller.toggle(benefit.clientId, true);
    if (isDone !== undefined && isInFront()) navigation.navigateToBenefitDisableFeedback(benefit, !isDone);
  };
  return (
    <FullScreen
      header={<HeaderClose disabled={isBusy} />}
      symbol="zqicon-tag-percentage"
      sign="zqicon-question-circle"
      title="Você tem certeza que quer desativar seu benefício?"
      footer={
        <>
          <Button
            fullWidth
            label="Manter benefício ativo"
            disabled={isBusy}
            testID="btn_ManterBeneficioAtivo"
            onPress={keep}
          />
          <Button
            fullWidth
            styleType="secondary"
            label="Desativar benefício"
            loading={isBusy}
            testID="btn_DesativarBeneficio"
            onPress={() => void submit(disable)}
          />
        </>
      }
    >
      <BrandText style={styles.centred} testID="text_DesativarBeneficio">
        Todos os descontos serão <BrandText isStrong>removidos</BrandText>.{'\n'}
        Você terá que reativar seu benefício para comprar com desconto.
      </BrandText>
    </FullScreen>
  );
}

function BenefitDisableSuccess({ benefit }: { benefit: BenefitCard }) {
  useViewEvent('benefit/disable', 'sucesso_desativar_beneficio');
  const navigation = useRefInject('BenefitNavigation');
  return (
    <FullScreen
      header={<HeaderClose navigateTo={() => navigation.goToBenefitHome()} />}
      symbol="zqicon-tag-percentage"
      sign="zqicon-dismiss-circle-outline"
      title="Você desativou seu benefício"
      footer={<BackToBenefits />}
    >
      <BrandText style={styles.centred}>
        {`Removemos os descontos exclusivos de ${benefit.companyName}. Você pode reativar seu benefício a qualquer momento.`}
      </BrandText>
    </FullScreen>
  );
}

function BenefitDisableError() {
  useViewEvent('benefit/disable', 'erro_desativar_beneficio');
  const navigation = useRefInject('BenefitNavigation');
  return (
    <FullScreen
      header={<HeaderClose navigateTo={() => navigation.goToBenefitHome()} />}
      symbol="zqicon-tag-percentage"
      sign="zqicon-warning-circle"
      title="Tivemos um problema ao desativar seu benefício"
      footer={<BackToBenefits />}
    >
      <BrandText style={styles.centred}>
        Desculpe, houve um erro no sistema e não conseguimos desativar seu benefício. Você pode tentar de novo
        mais tarde.
      </BrandText>
    </FullScreen>
  );
}

type GenericErrorParams = { props?: { title?: string; subtitle?: string; buttonText?: string } };

/** An error in the words of whoever opened it. */
export function BenefitGenericErrorScreen({ route }: ScreenProps<GenericErrorParams>) {
  const navigator = useRefInject('Navigator');
  const analytics = useRefInject('AnalyticsBenefitController');
  const {
    title = 'Tivemos um problema ao ativar seu benefício',
    subtitle = 'Desculpe. Você pode tentar de novo mais tarde!',
    buttonText = 'Voltar para compras',
  } = route.params?.props ?? {};
  useViewEvent('benefit/genericerror', 'erro_generico_beneficio', analytics.toLabel(title));
  return (
    <FullScreen
      header={<HeaderClose />}
      symbol="zqicon-tag-percentage"
      sign="zqicon-warning-circle"
      title={title}
      footer={<Button fullWidth label={buttonText} testID="btn_Voltar" onPress={() => navigator.goBack()} />}
    >
      <BrandText style={styles.centred}>{subtitle}</BrandText>
    </FullScreen>
  );
}

const styles = StyleSheet.create({ centred: { textAlign: 'center' } });
