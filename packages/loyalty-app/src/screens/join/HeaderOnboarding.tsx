import { goBack } from '../../core/navigation';
import { isStandAlone } from '../../core/settings';
import { Avatar } from '../../kit/Avatar';
import { Header } from '../../kit/Header';
import { KitIcon } from '../../kit/KitIcon';
import { useAuth } from '../../providers/AuthProvider';
import { HeaderDynamic } from '../home/HeaderDynamic';

/** The bar over all steps of a registration */
export function HeaderOnboarding({ onBack = goBack }: { onBack?: () => void }) {
  const { isLogged } = useAuth();
  if (!isStandAlone()) return <HeaderDynamic onPress={onBack} />;
  // A visitor has no account to show, and needs the way back.
  const left = isLogged
    ? { ComponentLeft: Avatar }
    : ({ iconLeft: { iconSource: 'chevron-left', onPress: onBack } } as const);
  return <Header {...left} componentRight={() => <KitIcon source="bell" size={24} />} />;
}
