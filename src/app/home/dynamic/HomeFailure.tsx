import type { ReactNode } from 'react';
import { CategoriesProvider, ProductsProvider } from '~/app/catalogue/shared';
import { Placeholder } from '~/app/components/placeholder';
import { Container } from '~/app/core/container';
import { captureException } from '~/app/core/logging';
import { useRetryOnReturn } from '~/app/core/query';
import { PriceProvider } from '~/app/core/region';
import { useContainer } from '~/app/core/StateContainer';
import { UserProvider } from '~/app/core/session';
import { OrderProvider } from '~/app/orders';

/** The sections come back with the products, and each asks again for what it lacks. */
function askAgain(): void {
  Container.get(PriceProvider).findAgain();
  void Container.get(ProductsProvider).refresh();
  void Container.get(UserProvider).askForPlace();
  // The page begins anew, and waits for what may stand at its top.
  const orders = Container.get(OrderProvider);
  orders.setState({ orderAskedFor: undefined });
  orders.hasOrderPending().catch(captureException);
}

/** One section that could not be had goes quietly; when the page would be empty, the customer can ask again. */
export function HomeFailure({ children }: { children: ReactNode }) {
  const hasNoCategories = useContainer(
    CategoriesProvider,
    ({ error, listCategories }) => error && listCategories.length === 0,
  );
  const hasNoShowcases = useContainer(
    ProductsProvider,
    ({ hasFailed, showcases }) => hasFailed && showcases.length === 0,
  );
  const isEmpty = hasNoCategories && hasNoShowcases;
  useRetryOnReturn(isEmpty && askAgain);
  return isEmpty ? <Placeholder type={Placeholder.Type.Generic} onTap={askAgain} /> : children;
}
