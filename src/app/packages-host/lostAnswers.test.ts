import { DIContainerImpl, type Registrations } from '@zq-bc/ports';
import { Container } from '~/app/core/container';
import { dataOf, mutate, query } from '~/app/core/graphql';
import { FlashMessageService, FlashMessageType } from '~/app/core/messages';
import { ZivoUseCase } from '~/app/offers';
import { OrderProvider } from '~/app/orders';
import { backend, startApp } from '~/testing';
import { AppProvider } from './AppProvider';

const marina = { username: 'marina@exemplo.com', password: 'marina123' };
const packages = new DIContainerImpl();
const service = <Name extends keyof Registrations>(name: Name) => packages.inject(name);
const addresses = async () => dataOf(await query('address', {}, { fetchPolicy: 'no-cache' })).addresses ?? [];

beforeAll(() => {
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(console, 'warn').mockImplementation();
});

beforeEach(async () => {
  await startApp({ customer: marina });
  jest.spyOn(DIContainerImpl, 'getDefault').mockReturnValue(packages);
  await AppProvider.execute(packages);
});

const work = {
  ...{
    name: 'Trabalho',
    zipCode: '01310-100',
    street: 'Avenida Paulista',
    number: '900',
    district: 'Bela Vista',
  },
  ...{ city: 'São Paulo', state: 'SP', complement: '', phone: '11987654321', isDefault: false },
};

/** Each does its change and gives what must be true then. */
const changes: Record<string, () => Promise<unknown>> = {
  async CreateAddress() {
    const { id } = await service('AddressRepository').createAddress(work);
    return (await addresses()).filter(({ number }) => number === '900').map(other => other.id === id);
  },
  async RemoveAddress() {
    const { id = '' } = (await addresses()).find(other => !other.isInActiveSubscription) ?? {};
    await service('AddressRepository').deleteAddress(id);
    return [(await addresses()).every(other => other.id !== id)];
  },
  async ChangePassword() {
    const change = { oldPassword: 'marina123', newPassword: 'marina456' };
    return [await service('ChangePasswordRepository').updatePassword(change)];
  },
  async CancelOrder() {
    const cancelOrder = { numberOrder: '90001', reasonCancelId: 31, operatorId: 991, description: '' };
    await Container.get(OrderProvider).cancelOrder(cancelOrder);
    return [true];
  },
  async ActivateZivo() {
    return [(await new ZivoUseCase().activate('27_1101'))?.activateZivo.code === '27_1101'];
  },
};

test.each(Object.entries(changes))(
  '%s is done once, and told as done, though its answer got lost',
  async (operation, change) => {
    const show = jest.spyOn(FlashMessageService, 'show');
    backend.misbehave({ operation, kind: 'cut' });
    expect(await change()).toEqual([true]);
    expect(
      backend.operations.filter(({ name }) => name.toLowerCase() === operation.toLowerCase()),
    ).toHaveLength(1);
    expect(show).not.toHaveBeenCalledWith(expect.objectContaining({ type: FlashMessageType.Error }));
  },
);

test('an address is gone also when the phone has sent its removal twice', async () => {
  backend.misbehave({ operation: 'RemoveAddress', kind: 'twice' });
  expect(await changes.RemoveAddress?.()).toEqual([true]);
});

test('what nobody can be asked about is told as such, once', async () => {
  const show = jest.spyOn(FlashMessageService, 'show');
  backend.misbehave({ operation: 'ActivateZivo', kind: 'cut' });
  backend.misbehave({ operation: 'ListZivo', kind: 'lost', times: 9 });
  await mutate(
    'activate-zivo',
    { zivoCode: '27_1101' },
    { whenLost: async ask => (await ask('list-zivo')) && undefined },
  );
  const messages = show.mock.calls.map(([{ message }]) => message);
  expect(messages.filter(message => message?.includes('Confira se deu certo'))).toHaveLength(1);
});
