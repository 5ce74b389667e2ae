import { useState } from 'react';
import { Root } from '~/app/components/layout';
import { mutate } from '~/app/core/graphql';
import { Navigation } from '~/app/core/navigation';
import { AppPageComponent, type PageProps } from '~/app/core/page';
import type { Address } from '~/app/core/session';
import type { AddressInput } from '~/app/data/graphql/operations.generated';
import { showAddressSuccess } from './AddressCreatePage';
import { AddressForm } from './AddressForm';

export interface AddressUpdateParams {
  address: Address;
  /** The flow that changes the address, and the subscription that it is for. */
  from?: string;
  subscriptionId?: number;
  subscriptionAddress?: Address | null;
  handleUpdateSuccess?: (address: Address) => void;
}

function KnownAddress({ params, routeKey }: { params: AddressUpdateParams; routeKey: string }) {
  const [loading, setLoading] = useState(false);
  const { address, handleUpdateSuccess } = params;

  async function save(changed: AddressInput) {
    if (loading) return;
    setLoading(true);
    const variables = { addressId: null, addressIdString: String(address.id), address: changed };
    const answer = await mutate('update-address', variables);
    setLoading(false);
    if (!answer || !Navigation.close(routeKey)) return;
    showAddressSuccess('Endereço atualizado');
    handleUpdateSuccess?.(answer.updateAddress);
  }
  return (
    <AddressForm
      data={address}
      submitButtonLabel="Salvar endereço"
      loading={loading}
      onSubmit={changed => void save(changed)}
    />
  );
}

export class AddressUpdatePage extends AppPageComponent<PageProps<AddressUpdateParams>> {
  override render() {
    const { params, key } = this.props.route;
    return <Root>{params && <KnownAddress params={params} routeKey={key} />}</Root>;
  }
}
