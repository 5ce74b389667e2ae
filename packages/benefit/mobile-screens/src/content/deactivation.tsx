import { Button } from '@zq-bc/design-system';
import { BrandText, joined, useInFront, useRefInject, useSubmission } from '@zq-bc/ports';
import type { BenefitCard } from '@zq-bc-benefit/business-impl/contracts';
import { Description, FullScreen } from '../components/FullScreen';
import { HeaderClose } from '../components/HeaderClose';
import { useBenefits } from '../components/useBenefits';
import { useViewEvent } from '../components/useViewEvent';
import { BackToBenefits } from './BackToBenefits';

export function BenefitDisableConfirm({ benefit }: { benefit: BenefitCard }) {
  const controller = useRefInject('BenefitDetailController');
  const navigation = useRefInject('BenefitNavigation');
  const navigator = useRefInject('Navigator');
  const analytics = useRefInject('AnalyticsBenefitController');
  useViewEvent(analytics.eventDisableConfirmationScreenView);
  const isInFront = useInFront();
  const [, submit] = useSubmission();
  const isBusy = useBenefits().switching !== undefined;
  const keep = () => {
    void analytics.eventDisableNavigateToList();
    navigator.goBack();
  };
  const disable = async () => {
    void analytics.eventDisableButtonConfirm();
    const isDone = await controller.toggle(benefit.clientId, true);
    if (isDone !== undefined && isInFront()) navigation.navigateToBenefitDisableFeedback(benefit, !isDone);
  };
  return (
    <FullScreen
      header={<HeaderClose disabled={isBusy} />}
      picture="DisableWoman"
      title="Você tem certeza que quer desativar seu benefício?"
      titleTestID="title_DesativarBeneficio"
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
      <Description testID="text_DesativarBeneficio">
        Todos os descontos serão <BrandText isStrong>removidos</BrandText>.{'\n'}
        Você terá que reativar seu benefício para comprar com desconto.
      </Description>
    </FullScreen>
  );
}

export function BenefitDisableSuccess({ benefit }: { benefit: BenefitCard }) {
  const navigation = useRefInject('BenefitNavigation');
  useViewEvent(useRefInject('AnalyticsBenefitController').eventDisableSuccessScreenView);
  return (
    <FullScreen
      header={<HeaderClose navigateTo={() => navigation.goToBenefitHome()} />}
      picture="Trash"
      title="Você desativou seu benefício"
      titleTestID="title_DesativouBeneficio"
      footer={<BackToBenefits />}
    >
      <Description testID="text_DesativarBeneficio">
        {`${joined(' ', 'Removemos os descontos exclusivos', benefit.companyName && `de ${benefit.companyName}`)}. Você pode reativar seu benefício a qualquer momento.`}
      </Description>
    </FullScreen>
  );
}

export function BenefitDisableError() {
  const navigation = useRefInject('BenefitNavigation');
  useViewEvent(useRefInject('AnalyticsBenefitController').eventDisableErrorScreenView);
  return (
    <FullScreen
      header={<HeaderClose navigateTo={() => navigation.goToBenefitHome()} />}
      picture="YogaWoman"
      title="Tivemos um problema ao desativar seu benefício"
      titleTestID="title_ErroDesativação"
      titleLabel="Tivemos um problema ao desativar seu benefício."
      footer={<BackToBenefits />}
    >
      <Description testID="text_ErroDesativação">
        Desculpe, houve um erro no sistema e não conseguimos desativar seu benefício. Você pode tentar de novo
        mais tarde.
      </Description>
    </FullScreen>
  );
}
