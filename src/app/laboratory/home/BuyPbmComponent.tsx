import { CardHome } from '~/app/components/card-home';
import { Navigation } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';
import { laboratoryEvents } from '../laboratoryEvents';

function openProgrammes(): void {
  laboratoryEvents.programmesOpened();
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
