import { CardHome } from '~/app/components/card-home';
import { AnalyticsService, PriorityLevelEvent } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { prefer, toPackage, toPage } from '~/app/core/navigation';
import { isOn } from '~/app/core/remote-config';
import { Localized } from '~/app/core/texts';

function openBenefits(): void {
  const event = { eventCategory: 'home', eventAction: 'clicou', eventLabel: 'ver_beneficios_benvira' };
  Container.get(AnalyticsService).sendEvent('home_benvira', event, PriorityLevelEvent.LEVEL_5);
  prefer(
    isOn('enable_micro_benefit'),
    toPackage('benefit/home', 'BenefitNavigation', benefits => benefits.goToBenefitHome()),
    toPage('BenviraCardListPage'),
  )?.();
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
