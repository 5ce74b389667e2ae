import { View } from 'react-native';
import { catalogueParts } from '~/app/catalogue';
import { headerParts } from '~/app/components/header';
import { later } from '~/app/components/later';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { captureException } from '~/app/core/logging';

const AddCartComplete = later(
  () => import('./add-to-cart').then(module => module.AddCartComplete),
  // As high as the button that comes.
  <View style={{ height: 48 }} />,
);

/** It lends itself as soon as it knows whether regional products are switched on. */
const loadAvailability = () => {
  import('./region').then(module => Container.get(module.AccessAvailabilityProvider)).catch(captureException);
};

const getCart = () => Container.get(CartProvider);

/** The header shows how much the cart holds, and product cards put their products into it. */
export function lendCart(): void {
  headerParts.setState({
    cart: {
      get state() {
        return getCart().state;
      },
      subscribe: listener => getCart().subscribe(listener),
      loadLocalSimpleProductList: () => getCart().loadLocalSimpleProductList(),
    },
  });
  catalogueParts.setState({ AddCartComplete, loadAvailability });
}
