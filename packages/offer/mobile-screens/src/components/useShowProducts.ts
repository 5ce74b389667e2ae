import { captureException, useInFront, useRefInject } from '@zq-bc/ports';
import type { Offer } from '@zq-bc-offer/business-impl/contracts';
import { useHomeOffer } from '../home/HomeOfferProvider';

/** Opens an offer's products, and gives whether it could. Where they can't be found, the screen says so. */
export function useShowProducts() {
  const detail = useRefInject('ActivatedOffersController');
  const { notify } = useHomeOffer();
  const isInFront = useInFront();
  return async (offer: Offer): Promise<boolean> => {
    try {
      await detail.onShowOfferDetail(offer, isInFront);
      return true;
    } catch (error) {
      captureException(error);
      notify('Não conseguimos abrir os produtos. Tente novamente.');
      return false;
    }
  };
}
