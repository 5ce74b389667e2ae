import { packageService } from '@zq-bc/ports';
import { CardHome } from '~/app/components/card-home';
import { AnalyticsService, PriorityLevelEvent } from '~/app/core/analytics';
import { BoilerplateFlagProvider } from '~/app/core/BoilerplateFlagProvider';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { RemoteConfigService } from '~/app/core/remote-config';
import { Localized } from '~/app/core/texts';

function openBenefits(): void {
  const event = { eventCategory: 'home', eventAction: 'clicou', eventLabel: 'ver_beneficios_benvira' };
  Container.get(AnalyticsService).sendEvent('home_benvira', event, PriorityLevelEvent.LEVEL_5);
  const isPackageOn =
    Container.get(RemoteConfigService).getBoolean('enable_micro_benefit') &&
    Container.get(BoilerplateFlagProvider).isEnabled;
  const benefits = isPackageOn ? packageService('BenefitNavigation') : undefined;
  if (benefits) benefits.goToBenefitHome();
  else Navigation.push('BenviraCardListPage');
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
