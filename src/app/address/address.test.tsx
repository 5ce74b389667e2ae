import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { GlobalAddressProvider } from '~/app/core/address';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { mutate } from '~/app/core/graphql';
import { FlashMessageService, FlashMessageType } from '~/app/core/messages';
import { Navigation } from '~/app/core/navigation';
import { UserProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { SubscriptionCartProvider } from '~/app/subscriptions';
import { backend, renderApp } from '~/testing';
// Loaded here, so that no test waits for the pages' code.
import './form/AddressCreatePage';
import './form/AddressUpdatePage';
import './form/AddressZipCodePage';
import './form/DuplicateAddressInfoPage';
import './list/AddressMenuBottomSheet';
import './list/DeleteAddressBottomSheet';
import './list/NewAddressListPage';

const customer = { username: 'marina@exemplo.com', password: 'marina123' };
const press = async (name: string | RegExp) =>
  fireEvent.press((await screen.findAllByRole('button', { name })).at(-1) as never);
const type = async (label: string, text: string) =>
  fireEvent.changeText((await screen.findAllByLabelText(label)).at(-1) as never, text);
const sent = (name: string) => backend.operations.findLast(operation => operation.name === name)?.variables;

async function enterPostalCode(code: string) {
  await renderApp({ customer, page: 'NewAddressListPage' });
  await screen.findByRole('button', { name: /^Casa/ });
  await press('Adicionar endereço');
  await type('CEP', code);
  await press('Continuar');
}

test('a new address begins with its postal code and then stands in the book', async () => {
  await enterPostalCode('20040-002');
  await press('Salvar endereço');
  expect(await screen.findByText('Digite o número')).toBeOnTheScreen();
  expect(sent('CreateAddress')).toBeUndefined();

  await type('Nome do endereço', 'Praia');
  await type('Número', '12');
  await type('Telefone para contato', '(21) 98765-4321');
  await press('Salvar endereço');
  expect(await screen.findByRole('button', { name: /^Praia/ })).toBeOnTheScreen();
  expect(sent('CreateAddress')?.address).toMatchObject({ zipCode: '20040-002', state: 'RJ', number: '12' });
});

test('a postal code that the customer has already offers that address', async () => {
  await enterPostalCode('01310-100');
  expect(await screen.findByText('Você já tem um endereço com este CEP')).toBeOnTheScreen();
});

test('a book that could not be loaded says why, and comes at a tap', async () => {
  const show = jest.spyOn(FlashMessageService, 'show');
  await renderApp({ customer });
  backend.misbehave({ operation: 'address', kind: 'error' });
  await act(async () => Navigation.push('NewAddressListPage'));
  expect(await screen.findByText(Localized.strings.addressList.error.message)).toBeOnTheScreen();
  const error = { type: FlashMessageType.Error, message: expect.stringMatching(/./) };
  expect(show).toHaveBeenCalledWith(expect.objectContaining(error));
  await press('Tentar novamente');
  expect(await screen.findByRole('button', { name: /^Casa/ })).toBeOnTheScreen();
});

test('the next address takes the place of a removed one', async () => {
  await renderApp({ customer, page: 'NewAddressListPage' });
  await screen.findByRole('button', { name: /^Casa/ });
  const subscribed = Container.get(SubscriptionCartProvider);
  subscribed.setAddress(Container.get(UserProvider).state.defaultAddress);
  await fireEvent.press(await screen.findByLabelText('Editar endereço Casa'));
  await press('Excluir endereço');
  await press('Excluir');
  await waitFor(() => expect(screen.queryByRole('button', { name: /^Casa/ })).toBeNull());
  expect(Container.get(UserProvider).state.defaultAddress?.name).toBe('Trabalho');
  await waitFor(() =>
    expect(Container.get(GlobalAddressProvider).getSelectedAddress()?.name).toBe('Trabalho'),
  );
  expect(subscribed.getAddress()).toBeUndefined();
});

const homeOnRecord = () =>
  backend.state.customers.flatMap(({ addresses }) => addresses).find(({ name }) => name === 'Casa');

test('what was typed stays when no answer came, and can be taken back', async () => {
  await renderApp({ customer, page: 'NewAddressListPage' });
  await fireEvent.press(await screen.findByLabelText('Editar endereço Casa'));
  await press('Editar endereço');
  const before = homeOnRecord()?.number ?? '';
  await type('Número', '77');
  backend.misbehave({ operation: 'UpdateAddress', kind: 'cut', times: 2 });
  await press('Salvar endereço');
  await waitFor(() => expect(sent('UpdateAddress')).toBeDefined());
  await screen.findByText('Não foi possível salvar o endereço. Tente novamente.');
  expect(screen.getByLabelText('Número').props.value).toBe('77');
  expect(homeOnRecord()?.number).toBe('77');
  await type('Número', before);
  await type('Complemento', 'Fundos');
  await press('Salvar endereço');
  await waitFor(() => expect(screen.queryByLabelText('Número')).toBeNull());
  expect(homeOnRecord()).toMatchObject({ number: before, complement: 'Fundos' });
});

test('only what was changed here goes over an address that another phone has corrected meanwhile', async () => {
  await renderApp({ customer, page: 'NewAddressListPage' });
  await fireEvent.press(await screen.findByLabelText('Editar endereço Casa'));
  await press('Editar endereço');
  await type('Complemento', 'Fundos');
  const home = homeOnRecord();
  if (home) home.number = '2000';
  await press('Salvar endereço');
  await waitFor(() =>
    expect(sent('UpdateAddress')?.address).toMatchObject({ number: '2000', complement: 'Fundos' }),
  );
});

test('an address that another phone has deleted is said to be gone', async () => {
  await renderApp({ customer, page: 'NewAddressListPage' });
  await fireEvent.press(await screen.findByLabelText('Editar endereço Trabalho'));
  await press('Editar endereço');
  await type('Número', '77');
  for (const { addresses } of backend.state.customers) {
    const position = addresses.findIndex(({ name }) => name === 'Trabalho');
    if (position >= 0) addresses.splice(position, 1);
  }
  await press('Salvar endereço');
  expect(await screen.findByText('Este endereço já foi excluído.')).toBeOnTheScreen();
  await waitFor(() => expect(screen.queryByRole('button', { name: /^Trabalho/ })).toBeNull());
});

test('an address takes street and town from the postal code typed last, and nothing while it is unknown', async () => {
  await renderApp({ customer, page: 'NewAddressListPage' });
  await fireEvent.press(await screen.findByLabelText('Editar endereço Casa'));
  await press('Editar endereço');
  await press('Editar');
  await type('CEP', '00000-000');
  await press('Salvar endereço');
  expect(await screen.findByText('Digite a rua')).toBeOnTheScreen();
  expect(sent('UpdateAddress')).toBeUndefined();

  await type('CEP', '20040-002');
  await waitFor(() => expect(screen.queryByText('Digite a rua')).toBeNull());
  await press('Salvar endereço');
  await waitFor(() =>
    expect(sent('UpdateAddress')?.address).toMatchObject({ city: 'Rio de Janeiro', state: 'RJ', uf: 'RJ' }),
  );
});

test('an address that is saved while its postal code is looked up goes out once its place is known', async () => {
  await renderApp({ customer, page: 'NewAddressListPage' });
  await fireEvent.press(await screen.findByLabelText('Editar endereço Casa'));
  await press('Editar endereço');
  await press('Editar');
  backend.misbehave({ operation: 'address-by-zipcode', kind: 'late', delay: 300 });
  await type('CEP', '20040-002');
  await press('Salvar endereço');
  await waitFor(() => expect(sent('UpdateAddress')?.address).toMatchObject({ city: 'Rio de Janeiro' }));
});

test('an address that waits for its postal code is not saved behind the question whether to leave', async () => {
  await renderApp({ customer, page: 'NewAddressListPage' });
  await fireEvent.press(await screen.findByLabelText('Editar endereço Casa'));
  await press('Editar endereço');
  await press('Editar');
  backend.misbehave({ operation: 'address-by-zipcode', kind: 'late', delay: 300 });
  await type('CEP', '20040-002');
  await press('Salvar endereço');
  await act(async () => Navigation.showOverlay('AddressFormBottomSheet'));
  await act(() => new Promise(resolve => setTimeout(resolve, 500)));
  await press('Sair sem salvar');
  await waitFor(() => expect(Navigation.isOnTop('NewAddressListPage')).toBe(true));
  expect(sent('UpdateAddress')).toBeUndefined();
});

test('an address can be removed while it is corrected, where the checkout leaves that to the book', async () => {
  backend.setRemoteConfig({ enable_checkout_address_edit: false });
  backend.state.subscriptions = [];
  await renderApp({ customer, page: 'NewAddressListPage' });
  await fireEvent.press(await screen.findByLabelText('Editar endereço Trabalho'));
  await press('Editar endereço');
  await press('Excluir endereço');
  await press('Remover');
  expect(await screen.findByText('Endereço excluído')).toBeOnTheScreen();
  await waitFor(() => expect(screen.queryByRole('button', { name: /^Trabalho/ })).toBeNull());
});

test('an address that lacks something is completed before it can be chosen', async () => {
  await renderApp({ customer });
  const addresses = backend.state.customers.flatMap(each => each.addresses);
  const work = addresses.find(({ name }) => name === 'Trabalho');
  if (work) work.phone = '';
  const onAddressTap = jest.fn();
  await act(async () => Navigation.push('NewAddressListPage', { from: 'checkout', onAddressTap }));
  await fireEvent.press(await screen.findByRole('radio', { name: /^Trabalho/ }));
  await type('Telefone para contato', '(11) 98765-4321');
  expect(onAddressTap).not.toHaveBeenCalled();
});

test('an address stands in the book that was saved after the customer had gone back', async () => {
  await enterPostalCode('20040-002');
  await type('Nome do endereço', 'Praia');
  await type('Número', '12');
  await type('Telefone para contato', '(21) 98765-4321');
  backend.misbehave({ operation: 'create-address', kind: 'late', delay: 300 });
  await press('Salvar endereço');
  await act(async () => Navigation.pop(2));
  expect(await screen.findByRole('button', { name: /^Praia/ })).toBeOnTheScreen();
});

test('a new address stands in the book though the session ended on its form', async () => {
  await enterPostalCode('20040-002');
  await type('Nome do endereço', 'Praia');
  await type('Número', '12');
  await type('Telefone para contato', '(21) 98765-4321');
  const session = Container.get(UserProvider);
  await act(() => session.expire());
  await waitFor(() => expect(Navigation.isOnTop('LoginPage')).toBe(true));
  await act(async () => {
    const answer = await mutate('login', { ...customer, rcToken: '' });
    if (answer) await session.login(answer.login.user, answer.login, () => true);
  });
  await act(async () => Navigation.pop());
  await press('Salvar endereço');
  expect(await screen.findByRole('button', { name: /^Praia/ })).toBeOnTheScreen();
});

test('the book keeps what it shows when it can’t be loaded anew', async () => {
  await renderApp({ customer, page: 'NewAddressListPage' });
  await fireEvent.press(await screen.findByLabelText('Editar endereço Casa'));
  backend.misbehave({ operation: 'address', kind: 'error' });
  const asked = backend.operations.length;
  await act(async () => Navigation.pop());
  await waitFor(() => expect(backend.operations.length).toBeGreaterThan(asked));
  expect(await screen.findByText(/^Algo deu errado/)).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: /^Casa/ })).toBeOnTheScreen();
});

test('who has said no place yet adds an address without being asked to confirm one', async () => {
  await renderApp({ customer: { username: 'lia@exemplo.com', password: 'lia12345' } });
  const cart = Container.get(CartProvider);
  await act(() => cart.addItems([{ sku: 106000, skuString: '106000', qty: 1 }]));
  await act(async () => Navigation.push('CheckoutPage'));
  await press('Cadastrar endereço');
  backend.misbehave({ operation: 'address-by-zipcode', kind: 'error' });
  await type('CEP', '20040-002');
  expect(await screen.findByText(Localized.strings.form.address.zipCode.error.failed)).toBeOnTheScreen();
  await press('Tentar novamente');
  await waitFor(() => expect(screen.getByRole('button', { name: 'Continuar' })).toBeEnabled());
});
