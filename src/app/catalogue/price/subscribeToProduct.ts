import { Container } from '~/app/core/container';
import { EnvironmentService } from '~/app/core/environment';
import { mutate, type RequestFailure } from '~/app/core/graphql';
import { FlashMessageService, FlashMessageType, showError } from '~/app/core/messages';
import { type User, UserProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import type { Product } from '../Product';

const stores: Record<string, number> = { CALMITOV: 1, CALMIQUOR: 2 };

/** The brand's store id at the back end. */
export function getWesiteID(): number {
  return stores[Container.get(EnvironmentService).getString('APP_NAME')] ?? Number.NaN;
}

/** Asks the back end to tell the customer when the product is back, and says how that went. True when it will. */
export async function subscribeToProduct(
  { sku, skuString }: Pick<Product, 'sku' | 'skuString'>,
  { id }: User,
): Promise<boolean> {
  const fail = (message?: string | null) => {
    showError(message ?? undefined);
    return false;
  };

  const userToken = Container.get(UserProvider).getToken();
  const answer = await mutate(
    'subscribe-product',
    { userToken, idLoja: getWesiteID(), userId: Number(id), sku, skuString },
    { onError: (error: RequestFailure) => fail(error.message), whenLost: 'repeat' },
  );
  if (!answer) return false;
  if (!answer.subscribeProduct.result) return fail(answer.subscribeProduct.message);
  FlashMessageService.show({
    type: FlashMessageType.Success,
    message: Localized.strings.productDetail.notifyMeSuccess,
    icon: 'icon.atomic.check',
    offsetHeight: 1,
  });
  return true;
}
