import { CardHome } from '~/app/components/card-home';
import { AnalyticsService, PriorityLevelEvent } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';

function openProgrammes(): void {
  const event = { eventCategory: 'home', eventAction: 'clicou', eventLabel: 'programa_pbm' };
  Container.get(AnalyticsService).sendEvent('home_pbm', event, PriorityLevelEvent.LEVEL_5);
  Navigation.push('PbmDetailPage');
}

/** The home page's way to the laboratories' programmes. */
export function BuyPbmComponent() {
  const { title, description, button } = Localized.strings.components.cardPbmInfo;
  return (
    <CardHome
      variant="cardPbm"
      image="image.pbm.pbmHome"
      title={title}
      subTitle={description}
      label={button.label}
      onTap={openProgrammes}
    />
  );
}
