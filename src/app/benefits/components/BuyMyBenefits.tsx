import { CardHome } from '~/app/components/card-home';
import { toBenefits } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';
import { benefitEvents } from '../benefitEvents';

function openBenefits(): void {
  benefitEvents.openedFromHome();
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
