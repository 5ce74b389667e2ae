import { headerParts } from '~/app/components/header';
import { Container } from '~/app/core/container';
import { CartProvider } from './state';

export * from './region';
export * from './shipping';
export * from './state';

const getCart = () => Container.get(CartProvider);

headerParts.setState({
  cart: {
    get state() {
      return getCart().state;
    },
    subscribe: listener => getCart().subscribe(listener),
    loadLocalSimpleProductList: () => getCart().loadLocalSimpleProductList(),
  },
});
