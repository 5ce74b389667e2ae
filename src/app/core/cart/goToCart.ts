import { Container } from '../container';
import { LogService } from '../logging';
import { Navigation } from '../navigation';

/** For the link of a message about products that have come into the cart. */
export function goToCart(): void {
  Container.get(LogService).eventCustom({ action: 'abrir-cesta' });
  Navigation.showModal('CartPage');
}
