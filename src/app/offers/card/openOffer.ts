import { Container } from '~/app/core/container';
import { ZivoType } from '~/app/core/enums';
import { query } from '~/app/core/graphql';
import { captureException } from '~/app/core/logging';
import { Navigation } from '~/app/core/navigation';
import { AuthProvider, openLogin, UserProvider } from '~/app/core/session';
import { pathOf } from '../offerEvents';
import type { Zivo } from '../state/offerSections';
import { ZivoUseCase } from '../state/ZivoUseCase';
import { offerProductsParams } from './offerProductsParams';

/** Has the customer log in, and then activates the offer. */
export function logInFor(code: string): void {
  if (!Container.get(UserProvider).enableAccountMicro4x()) {
    Container.get(AuthProvider).navigateToLogin({ props: { zivo: { code } } });
    return;
  }
  openLogin(() => {
    Navigation.navigate('offer');
    Container.get(ZivoUseCase).activate(code).catch(captureException);
  });
}

export const hasOneProduct = ({ qtyProducts, type }: Zivo) =>
  qtyProducts === 1 || type === ZivoType.ITEM_PORCENTAGEM;

/** Opens the product of an offer that has only one, if the customer still waits for it when it is found. */
export async function openProduct(zivo: Zivo, isAwaited: () => boolean): Promise<void> {
  const { code: zivoCode } = zivo;
  const answer = await query('search', { searchInput: { zivoCode } }, { fetchPolicy: 'network-only' });
  // The customer has been told, and can tap again.
  if (answer.error || !isAwaited()) return;
  const sku = answer.data.search?.products[0]?.sku;
  if (sku) Navigation.showModal('ProductDetailPage', { sku, zivoCode });
  // The list says that there are none.
  else openProducts(zivo);
}

export function openProducts(zivo: Zivo): void {
  const { code, sectionId, productName, categoryName, brands } = zivo;
  const offer = {
    zivoCode: code,
    zivoSectionId: sectionId,
    sectionName: pathOf(zivo),
    zivoTitle: productName || `${categoryName ?? ''} ${brands?.[0] ?? ''}`,
  };
  Navigation.push('SearchResultsPage', offerProductsParams(offer));
}

/** All that a group's offer covers, to look at. */
export function openGroup(zivoCode: string): void {
  Navigation.push('SearchResultsPage', {
    zivoCode,
    hasSimpleHeader: true,
    hidePrice: true,
    disableProductTap: true,
    hideSearchBar: true,
  });
}
