import type { MoreMenuNavigation } from '@zq-bc/ports';
import { Navigation, TAB_BAR } from '~/app/core/navigation';

export class MoreMenuNavigationImpl implements MoreMenuNavigation {
  navigate(): void {
    Navigation.navigate(TAB_BAR, { screen: 'MoreMenuPage' });
  }
}
