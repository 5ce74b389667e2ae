import { lazy, Suspense } from 'react';
import { View } from 'react-native';
import { type AddToCartProps, catalogueParts } from '~/app/catalogue';
import { headerParts } from '~/app/components/header';
import { Container } from '~/app/core/container';
import { CartProvider } from './state';

const RETRY_AFTER = 3000;

/** Goes on trying: without the control nothing can be bought. */
async function loadControl(): Promise<typeof import('./add-to-cart')> {
  try {
    return await import('./add-to-cart');
  } catch {
    await new Promise(resolve => setTimeout(resolve, RETRY_AFTER));
    return loadControl();
  }
}

const LoadedControl = lazy(() => loadControl().then(module => ({ default: module.AddCartComplete })));

/** As high as the button that comes. */
const AddCartComplete = (props: AddToCartProps) => (
  <Suspense fallback={<View style={{ height: 48 }} />}>
    <LoadedControl {...props} />
  </Suspense>
);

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
  catalogueParts.setState({ AddCartComplete });
}
