import { Window } from '@zq-bc/design-system';
import { View } from 'react-native';
import { Placeholder } from '~/app/components/placeholder';
import { ANALYTICS_STRINGS, AnalyticsService } from '~/app/core/analytics';
import { Container as Services } from '~/app/core/container';
import { addTestId } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';

const { ATIVAR_BENEFICIO_PDP } = ANALYTICS_STRINGS;
const screenName = '/produto';

/** The customer activates a card on a product's page. */
export function AnalyticsSendAtivarBeneficioOnPDP(): void {
  const { EVENT, EVENT_CATEGORY, EVENT_ACTION, EVENT_LABEL } = ATIVAR_BENEFICIO_PDP;
  Services.get(AnalyticsService).sendEvent(EVENT, {
    screenName,
    eventCategory: EVENT_CATEGORY,
    eventAction: EVENT_ACTION,
    eventLabel: EVENT_LABEL,
  });
}

/** The customer leaves the notice of a failure. */
export function AnalyticsSendModalErrorAtivarBeneficioOnPDP(): void {
  const { EVENT, EVENT_CATEGORY, EVENT_ACTION, EVENT_LABEL } = ATIVAR_BENEFICIO_PDP.ERROR_MODAL;
  Services.get(AnalyticsService).sendEvent(EVENT, {
    screenName,
    eventCategory: EVENT_CATEGORY,
    eventAction: EVENT_ACTION,
    eventLabel: EVENT_LABEL.PRIMARY_BTN,
  });
}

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
