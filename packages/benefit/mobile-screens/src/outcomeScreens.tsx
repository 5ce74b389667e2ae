import { Button } from '@zq-bc/design-system';
import { type ScreenProps, useRefInject } from '@zq-bc/ports';
import { Description, FullScreen } from './components/FullScreen';
import { HeaderClose } from './components/HeaderClose';
import { useVisit } from './components/useBenefits';
import { useViewEvent } from './components/useViewEvent';

/** What came of switching a card on. */
export function BenefitActivateScreen({ route }: ScreenProps<'benefit/activate'>) {
  useVisit();
  const { benefit, hasError } = route.params;
  return useRefInject('BenefitActivateContentFactory').create(benefit, hasError);
}

/** Asks before a card is switched off, and then says what came of it. */
export function BenefitDisableScreen({ route }: ScreenProps<'benefit/disable'>) {
  useVisit();
  const { benefit, onConfirmation, hasError } = route.params;
  return useRefInject('BenefitDisableContentFactory').create(benefit, onConfirmation, hasError);
}

/** An error in the words of whoever opened it. */
export function BenefitGenericErrorScreen({ route }: ScreenProps<'benefit/genericerror'>) {
  const navigator = useRefInject('Navigator');
  const analytics = useRefInject('AnalyticsBenefitController');
  const {
    title = 'Tivemos um problema ao ativar seu benefício',
    subtitle = 'Desculpe. Você pode tentar de novo mais tarde!',
    buttonText = 'Voltar para compras',
  } = route.params?.props ?? {};
  useViewEvent(() => analytics.eventBenefitGenericErrorScreenView(title));
  return (
    <FullScreen
      header={<HeaderClose />}
      picture="YogaWoman"
      title={title}
      titleTestID="title_ErroGenerico"
      footer={<Button fullWidth label={buttonText} testID="btn_Voltar" onPress={() => navigator.goBack()} />}
    >
      <Description testID="text_ErroGenerico">{subtitle}</Description>
    </FullScreen>
  );
}
