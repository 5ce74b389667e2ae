import { captureException, changeFailed, type Observer, Results } from '@zq-bc/ports';
import type { AddressesController, AddressRecord } from '../../contracts';
import { AddressListController } from './AddressListController';

export class AddressesControllerImpl extends AddressListController implements AddressesController {
  private readonly changes = new Results<string>();

  async getAddressById(id: string): Promise<AddressRecord | undefined> {
    const asker = this.changes.ask();
    try {
      return await this.addresses.getCachedAddressById(id);
    } catch (error) {
      captureException(error);
      asker.onError('Erro ao buscar endereço!');
      return undefined;
    }
  }

  deleteAddress(id: string): Promise<void> {
    const texts = { done: 'Endereço removido com sucesso!', failed: 'Erro ao excluir endereço!' };
    return this.change(() => this.addresses.deleteAddress(id), texts);
  }

  setAsDefault(id: string): Promise<void> {
    const texts = { done: '', failed: 'Erro ao definir endereço com principal!' };
    return this.change(() => this.addresses.setAsDefault(id), texts);
  }

  navigateToAddressEditScreen(addressId: string): void {
    this.navigator.navigate('account/address/address-edition-screen', { addressId });
  }

  subscribeOptions(reducer: Observer<string>): () => void {
    return this.changes.subscribe(reducer);
  }

  unsubscribeOptions(): void {
    this.changes.unsubscribe();
  }

  /** Changes one address and loads the list anew. */
  private async change(run: () => Promise<void>, texts: { done: string; failed: string }): Promise<void> {
    const asker = this.ask();
    const changer = this.changes.ask();
    asker.onLoading();
    try {
      await run();
      await this.getAddresses();
      changer.onSuccess(texts.done);
    } catch (error) {
      changer.onError(changeFailed(error, texts.failed));
    }
  }
}
