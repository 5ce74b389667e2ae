import { Window } from '@zq-bc/design-system';
import { View } from 'react-native';
import { Placeholder } from '~/app/components/placeholder';
import { addTestId } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { benefitEvents } from '../benefitEvents';

/** The customer activates a card on a product's page. */
export const AnalyticsSendAtivarBeneficioOnPDP = benefitEvents.activatedOnProduct;

/** The customer leaves the notice of a failure. */
export const AnalyticsSendModalErrorAtivarBeneficioOnPDP = benefitEvents.failureReadOnProduct;

interface ProductDetailBenviraErrorProps {
  open?: boolean;
  onClickPrimary: () => void;
}

/** Tells over the whole screen that a card could not be activated. */
export const ProductDetailBenviraError = ({
  open = false,
  onClickPrimary,
}: ProductDetailBenviraErrorProps) => (
  <Window
    aria-label={Localized.strings.general.notice}
    visible={open}
    onRequestClose={onClickPrimary}
    {...addTestId('modal-benvira-error')}
  >
    <Container>
      <Placeholder
        type={Placeholder.Type.ErrorService}
        title={Localized.strings.benvira.productError.title}
        buttonText={Localized.strings.benvira.productError.button}
        onTap={onClickPrimary}
        {...addTestId('placeholder-button')}
      />
    </Container>
  </Window>
);

const Container = styled(View)(({ color }) => ({ flex: 1, backgroundColor: color.white }));
