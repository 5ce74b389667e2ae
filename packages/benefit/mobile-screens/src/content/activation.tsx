import { Button } from '@zq-bc/design-system';
import { BrandText, joined, useRefInject } from '@zq-bc/ports';
import type { BenefitCard } from '@zq-bc-benefit/business-impl/contracts';
import { Description, FullScreen } from '../components/FullScreen';
import { HeaderClose } from '../components/HeaderClose';
import { useViewEvent } from '../components/useViewEvent';
import { BackToBenefits } from './BackToBenefits';

export function BenefitActiveSuccess({ benefit }: { benefit: BenefitCard }) {
  const navigation = useRefInject('BenefitNavigation');
  const analytics = useRefInject('AnalyticsBenefitController');
  useViewEvent(analytics.eventActivateSuccessScreenView);
  const buy = () => {
    void analytics.eventActivateNavigateToHome();
    void navigation.goToHome();
  };
  const openDetail = () => {
    void analytics.eventActivateNavigateToDetail();
    navigation.navigateToBenefitDetail({ ...benefit, cardDefault: true });
  };
  return (
    <FullScreen
      header={<HeaderClose />}
      picture="SuccessWoman"
      title="Seu benefício foi ativado!"
      titleTestID="title_BeneficioAtivado"
      titleLabel="Seu benefício foi ativado."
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
      <Description testID="text_BeneficioAtivado">
        {`${joined(' ', 'Ativamos o benefício', benefit.companyName)}.\n`}
        {benefit.isBenviraCare ? (
          <>
            Este benefício é <BrandText isStrong>Benvira Care</BrandText> e garante vantagens exclusivas.
          </>
        ) : (
          'Aproveite os descontos exclusivos!'
        )}
      </Description>
    </FullScreen>
  );
}

export function BenefitActivateError() {
  useViewEvent(useRefInject('AnalyticsBenefitController').eventActivateErrorScreenView);
  return (
    <FullScreen
      header={<HeaderClose />}
      picture="YogaWoman"
      title="Tivemos um problema ao ativar seu benefício"
      titleTestID="title_ErroAtivação"
      titleLabel="Tivemos um problema ao ativar seu benefício."
      footer={<BackToBenefits />}
    >
      <Description testID="text_ErroAtivação">
        Desculpe, houve um erro no sistema e não conseguimos ativar seu benefício. Você pode tentar de novo
        mais tarde.
      </Description>
    </FullScreen>
  );
}
