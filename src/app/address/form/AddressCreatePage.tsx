import { useState } from 'react';
import { Root } from '~/app/components/layout';
import { AnalyticsService } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import type { AddressFields } from '~/app/core/format';
import { mutate } from '~/app/core/graphql';
import { FlashMessageLayoutType, FlashMessageService, FlashMessageType } from '~/app/core/messages';
import { Navigation } from '~/app/core/navigation';
import { AppPageComponent, type PageProps } from '~/app/core/page';
import type { Address } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import type { AddressInput } from '~/app/data/graphql/operations.generated';
import { AddressForm } from './AddressForm';

export interface AddressCreateParams {
  addressPreLoaded?: AddressFields & { isDefault?: boolean };
  /** The flow that needs the address. */
  from?: string;
  handleSuccess?: (address: Address) => void;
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

export const showAddressSuccess = (message: string): void =>
  FlashMessageService.show({
    type: FlashMessageType.Success,
    message,
    icon: 'icon.custom.storeDetail.checked',
    typeOfLayout: FlashMessageLayoutType.MODERN,
  });

function NewAddress({ params, routeKey }: { params: AddressCreateParams; routeKey: string }) {
  const [loading, setLoading] = useState(false);
  const { create, success } = Localized.strings.addressCreate;

  async function save(address: AddressInput) {
    if (loading) return;
    setLoading(true);
    const answer = await mutate('create-address', { address });
    setLoading(false);
    if (!answer) return;
    report(params.from);
    const isOpen = Navigation.close(routeKey);
    if (params.previous) Navigation.close(params.previous);
    showAddressSuccess(success);
    if (isOpen) params.handleSuccess?.(answer.createAddress);
  }
  return (
    <AddressForm
      data={params.addressPreLoaded}
      submitButtonLabel={create}
      loading={loading}
      onSubmit={address => void save(address)}
    />
  );
}

export class AddressCreatePage extends AppPageComponent<PageProps<AddressCreateParams>> {
  override render() {
    const { params = {}, key } = this.props.route;
    return (
      <Root>
        <NewAddress params={params} routeKey={key} />
      </Root>
    );
  }
}
