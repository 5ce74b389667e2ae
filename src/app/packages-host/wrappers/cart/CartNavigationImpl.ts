import type { CartNavigation } from '@zq-bc/ports';
import { Navigation } from '~/app/core/navigation';

export class CartNavigationImpl implements CartNavigation {
  navigate(): void {
    Navigation.navigate('CartPage');
  }
}
