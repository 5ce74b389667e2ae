import type { ReactNode } from 'react';
import { CategoriesProvider, ProductsProvider, TradeProvider } from '~/app/catalogue/shared';
import { Placeholder } from '~/app/components/placeholder';
import { Container } from '~/app/core/container';
import { PriceProvider } from '~/app/core/region';
import { useContainer } from '~/app/core/StateContainer';

function askAgain(): void {
  const { branchIdBranchStockIdWhenUserOpenApp } = Container.get(PriceProvider).state;
  void Container.get(CategoriesProvider).getCategories();
  void Container.get(ProductsProvider).fetchShowCaseProducts(branchIdBranchStockIdWhenUserOpenApp);
  void Container.get(TradeProvider).loadHomeSlots();
}

/** One section that could not be had goes quietly; when the page would be empty, the customer can ask again. */
export function HomeFailure({ children }: { children: ReactNode }) {
  const hasNoCategories = useContainer(
    CategoriesProvider,
    ({ error, listCategories }) => error && listCategories.length === 0,
  );
  const hasNoShowcases = useContainer(ProductsProvider, ({ showcases }) => showcases.length === 0);
  if (!hasNoCategories || !hasNoShowcases) return children;
  return <Placeholder type={Placeholder.Type.Generic} onTap={askAgain} />;
}
