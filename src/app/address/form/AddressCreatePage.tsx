import { holds, useSubmission } from '@zq-bc/ports';
import { Root } from '~/app/components/layout';
import { OverlayLoading } from '~/app/components/loading';
import { ANALYTICS_STRINGS, AnalyticsService, PriorityLevelEvent } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import type { AddressFields } from '~/app/core/format';
import { mutate } from '~/app/core/graphql';
import { captureException } from '~/app/core/logging';
import { FlashMessageLayoutType, FlashMessageService, FlashMessageType } from '~/app/core/messages';
import { Navigation } from '~/app/core/navigation';
import { AppPageComponent, type PageProps } from '~/app/core/page';
import { type Address, UserProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { AddressForm, type AddressSubmit } from './AddressForm';

export interface AddressCreateParams {
  addressPreLoaded?: AddressFields & { isDefault?: boolean };
  /** The flow that needs the address. */
  from?: string;
  subscriptionId?: number;
  /** Takes the new address, while the customer is still here. */
  handleSuccess?: (address: Address) => void;
  /** Shows the address book anew, wherever the customer is by then. */
  reloadBook?: () => void;
  /** Key of the step before, which goes together with this page. */
  previous?: string;
}

function report(from?: string): void {
  Container.get(AnalyticsService).sendEvent('adicionar_endereco', {
    screenName: from ? '/checkout/novo_endereco' : '/perfil_configuracoes/novo_endereco',
    eventCategory: 'dado_usuario',
    eventAction: 'clicou',
    eventLabel: 'adicionar',
  });
}

/** By what an address is known that has no id yet. */
const written = ['name', 'zipCode', 'street', 'number', 'complement'] as const;

export const showAddressSuccess = (message: string): void =>
  FlashMessageService.show({
    type: FlashMessageType.Success,
    message,
    icon: 'icon.custom.storeDetail.checked',
    typeOfLayout: FlashMessageLayoutType.MODERN,
  });

function NewAddress({ params, routeKey }: { params: AddressCreateParams; routeKey: string }) {
  const [loading, run] = useSubmission();
  const { create, success } = Localized.strings.addressCreate;

  const save: AddressSubmit = async (address, subscriptionId) => {
    const variables = { address, subscriptionId };
    const answer = await mutate('create-address', variables, {
      async whenLost(ask) {
        const { addresses } = await ask('address');
        const createAddress = addresses.find(other => holds(other, address, written));
        return createAddress && { createAddress };
      },
    });
    if (!answer) return;
    report(params.from);
    const isOpen = Navigation.close(routeKey);
    const isStepOpen = Boolean(params.previous && Navigation.close(params.previous));
    showAddressSuccess(success);
    // The first one is the default address from now on.
    Container.get(UserProvider).getUserAddress().catch(captureException);
    params.reloadBook?.();
    if (isOpen || isStepOpen) params.handleSuccess?.(answer.createAddress);
  };
  return (
    <>
      <AddressForm
        data={params.addressPreLoaded}
        subscriptionId={params.subscriptionId}
        submitButtonLabel={create}
        loading={loading}
        onSubmit={(...address) => run(() => save(...address))}
      />
      {loading && <OverlayLoading hasSpinner={false} />}
    </>
  );
}

export class AddressCreatePage extends AppPageComponent<PageProps<AddressCreateParams>> {
  override componentDidMount(): void {
    Navigation.events().bindComponent(this);
  }

  override componentDidAppear(): void {
    const analytics = Container.get(AnalyticsService);
    analytics.sendEvent(ANALYTICS_STRINGS.MORE.ADDRESSES.DETAIL.OPEN_SCREEN);
    const screenName = '/perfil_configuracoes/novo_endereco';
    analytics.sendEvent('screenView', { screenName }, PriorityLevelEvent.LEVEL_6);
  }

  override render() {
    const { params = {}, key } = this.props.route;
    return (
      <Root>
        <NewAddress params={params} routeKey={key} />
      </Root>
    );
  }
}
