import { partnerInitials } from '../../core/settings';
import { Header } from '../../kit/Header';
import { PartnerImages } from '../../kit/PartnerImages';
import { ValuePx } from '../../kit/theme';
import { useParams } from '../../providers/ParamsProvider';

const { ULTRI, CALMIQUOR, CALMITOV, POMAR_DOCE } = partnerInitials;

const logos: Partial<Record<string, keyof typeof PartnerImages>> = {
  [ULTRI]: 'Ultri',
  [CALMIQUOR]: 'CalmiQuor',
  [CALMITOV]: 'Calmitov',
  [POMAR_DOCE]: 'PomarDoce',
};

const LOGO_WIDTH = 56;

/** The programme's bar inside a partner's app: whose programme it is, and who shows it */
export function HeaderDynamic({ onPress }: { onPress: () => void }) {
  const logo = logos[useParams().partner];
  const Logo = logo && PartnerImages[logo];
  return (
    <Header
      iconLeft={{ iconSource: 'chevron-left', onPress }}
      secondComponentLeft={() => <PartnerImages.ZoltLogo width={ValuePx(58)} height={ValuePx(32)} />}
      componentRight={Logo && (() => <Logo width={ValuePx(LOGO_WIDTH)} />)}
    />
  );
}
