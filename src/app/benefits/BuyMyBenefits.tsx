import { CardHome } from '~/app/components/card-home';
import { AnalyticsService, PriorityLevelEvent } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { toBenefits } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';

function openBenefits(): void {
  const event = { eventCategory: 'home', eventAction: 'clicou', eventLabel: 'ver_beneficios_benvira' };
  Container.get(AnalyticsService).sendEvent('home_benvira', event, PriorityLevelEvent.LEVEL_5);
  toBenefits()?.();
}

/** The home page's way to the customer's benefit cards. */
export function BuyMyBenefits() {
  const { title, description, button } = Localized.strings.components.cardMyBenefits;
  return (
    <CardHome
      variant="cardMyBenefits"
      image="image.myBenefits.myBenefitsHome"
      title={title}
      subTitle={description}
      label={button.label}
      onTap={openBenefits}
    />
  );
}
