import { Container } from '~/app/core/container';
import { CustomerContainer } from '~/app/core/customerState';
import { query } from '~/app/core/graphql';
import { type Address, UserProvider } from '~/app/core/session';

/** The customer's default address, near which stores are looked for. */
export class AddressProvider extends CustomerContainer<{ addressDefault: Address | null }> {
  state: { addressDefault: Address | null } = { addressDefault: null };
  private readonly session = Container.get(UserProvider);

  async defaultAddressQuery(): Promise<void> {
    if (!this.session.isLogged()) return;
    const answer = await query('default-address', undefined, { fetchPolicy: 'network-only' });
    if (answer.error) {
      console.warn('ERROR REQUESTING DEFAULT ADDRESS');
      return;
    }
    const { defaultAddress } = answer.data;
    this.session.setDefaultAddress(defaultAddress);
    this.setState({ addressDefault: defaultAddress ?? null });
  }

  /** The one that was found last; with `force`, the one that the session holds now. */
  async getAddressDefault(force = false): Promise<Address | null> {
    const { addressDefault } = this.state;
    if (addressDefault && !force) return addressDefault;
    const { defaultAddress } = this.session.state;
    if (defaultAddress) this.setState({ addressDefault: defaultAddress });
    else await this.defaultAddressQuery();
    return this.state.addressDefault;
  }
}
