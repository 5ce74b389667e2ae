import { useSubmission } from '@zq-bc/ports';
import { LoadingState } from '~/app/components/loading-state';
import { Placeholder } from '~/app/components/placeholder';
import { Shimmer } from '~/app/components/shimmer';
import { Container } from '~/app/core/container';
import { RequestFailure } from '~/app/core/graphql';
import { FlashMessageService, FlashMessageType } from '~/app/core/messages';
import { useRetryOnReturn } from '~/app/core/query';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { hasEnded, ZivoProvider, ZivoUseCase } from '~/app/offers';
import { zivoCardFactory } from '~/app/offers/shared';
import { productEvents } from '../productEvents';

interface ProductZivoProps {
  zivoCode: string;
  /** Shows the offer's products. */
  onGRMTap: (zivoCode: string) => void;
  /** The product has another price now. */
  onActivated: () => void;
}

/** The personalised offer that the product belongs to. */
export function ProductZivo({ zivoCode, onGRMTap, onActivated }: ProductZivoProps) {
  const fetch = useContainer(ZivoProvider, state => state.fetch);
  const offers = Container.get(ZivoProvider);
  const zivo = useContainer(offers, () => offers.getByCode(zivoCode));
  useRetryOnReturn(Boolean(fetch.error) && offers.fetch);
  const [loading, submit] = useSubmission({ mayLeave: true });

  const activate = async () => {
    const { success, error, toast } = Localized.strings.zivo;
    const show = (type: FlashMessageType, message: string) => FlashMessageService.show({ type, message });
    if (hasEnded(zivo)) {
      show(FlashMessageType.Error, toast.subtitle);
      return;
    }
    productEvents.offerActivated();
    try {
      const isActivated = await Container.get(ZivoUseCase).activate(zivoCode);
      if (isActivated) {
        show(FlashMessageType.Success, success);
        onActivated();
      } else show(FlashMessageType.Error, error);
    } catch (failure) {
      if (failure instanceof RequestFailure && failure.isForNobody) return;
      show(FlashMessageType.Error, (failure as Error).message);
    }
  };
  const showProducts = () => {
    productEvents.offerProductsOpened();
    onGRMTap(zivoCode);
  };

  return (
    <LoadingState loading={fetch.loading} error={fetch.error} data={Boolean(zivo)}>
      <LoadingState.Shimmer>
        <Shimmer.Text />
      </LoadingState.Shimmer>
      <LoadingState.ErrorPlaceholder>
        <Placeholder type={Placeholder.Type.Generic} onTap={() => void offers.fetch()} />
      </LoadingState.ErrorPlaceholder>
      <LoadingState.EmptyState>
        <Placeholder type={Placeholder.Type.Generic} />
      </LoadingState.EmptyState>
      {zivo &&
        zivoCardFactory({ zivo, loading, onTap: () => void submit(activate), onGRMTap: showProducts }, 'pdp')}
    </LoadingState>
  );
}
