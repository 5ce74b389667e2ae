import { goBack } from '../../core/navigation';
import { isStandAlone } from '../../core/settings';
import { Avatar } from '../../kit/Avatar';
import { Header } from '../../kit/Header';
import { KitIcon } from '../../kit/KitIcon';
import { HeaderDynamic } from '../home/HeaderDynamic';

/** The bar over all steps of a registration */
export const HeaderOnboarding = () =>
  isStandAlone() ? (
    <Header ComponentLeft={Avatar} componentRight={() => <KitIcon source="bell" size={24} />} />
  ) : (
    <HeaderDynamic onPress={goBack} />
  );
