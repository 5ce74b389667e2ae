/*
 * Runs the two delivery sheets on the real business package, with the network, the cache and the
 * neighbouring packages replaced. Each test starts a fresh app, opens a route and acts as a
 * customer would, by label and text. What the screens did is read from the mocks for the chosen
 * place, the closed route and the questions asked.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { NoConnectionError } from '@zq-bc/ports';
import { startPackages } from '@zq-bc/ports/testing';
import business from '@zq-bc-delivery/business-impl';
import { View } from 'react-native';
import screens from '.';

/**
 * Street and number are what the option shows, as "Rua das Flores, 10".
 */
const home = { id: '7', street: 'Rua das Flores', number: '10', city: 'Campinas', zipCode: '13010-000' };
/**
 * Has a state but no uf, so a test can see that the search fills uf in. Without a number, the
 * option's heading is the street alone.
 */
const found = { street: 'Avenida Paulista', district: 'Bela Vista', city: 'São Paulo', state: 'SP' };
/**
 * Answers by operation key. With an empty list of ranges the search goes on to look the address
 * up. The second shipping option has both a price of 0 and the reason for being too heavy, which
 * brings out the weight message.
 */
const answers: Record<string, unknown> = {
  'ZipCodeAllowedRepository.hasZipcodeRanges': { getZipCodeRangesGlobalAddress: [] },
  'RetrieveAddressRepository.getAddressByZipCode': { addressByZipCode: found },
  'DeliveryMethodsRepository.getMethods': {
    listShipping: [
      { id: '1', title: 'Normal', deadlineText: '2 dias', price: { value: 9.9, label: 'R$ 9,90' } },
      {
        id: '2',
        title: 'Entrega rápida',
        price: { value: 0 },
        quoteType: 'GEOLOCATION',
        fastDeliveryDisabled: { reason: 'EXCEEDED_MAXIMUM_WEIGHT' },
      },
    ],
  },
};

beforeEach(() => jest.spyOn(console, 'log').mockImplementation());

function start() {
  const app = startPackages('Calmitov', business, screens);
  const choose = jest.fn();
  const removeFromStack = jest.fn();
  // An operation that is missing from the table resolves to undefined; a test that needs another
  // answer replaces this.
  app.ask.mockImplementation(async key => answers[key ?? '']);
  // Turns each flag on, which the weight check needs.
  app.getFlag.mockReturnValue({ asBoolean: true, asNumber: 0, asString: '' });
  app.container
    .single('BottomSheet', () => ({ children }) => <View>{children}</View>)
    .single('Navigator', () => ({ removeFromStack }) as never)
    .single('CacheStore', () => ({ get: async () => undefined }) as never)
    .single('DeliveryPlace', () => ({ choose }))
    .single('LocationPermission', () => ({ isEnabled: async () => false, enableLocation() {} }))
    .single('UserRepository', () => ({ isUserLoggedIn: async () => true }) as never)
    .single('AddressRepository', () => ({ getAddresses: async () => [home] }) as never)
    .single('CarrinhoRepository', () => ({ getToken: () => ({ token: 'cart' }) }) as never)
    .single('CartController', () => ({ getCart: async () => ({ products: [{ sku: 1, qty: 2 }] }) }) as never);
  return { ...app, choose, removeFromStack };
}

/**
 * Waits for the field, since the sheet may still be loading, then types and presses the button
 * with the given label.
 */
async function search(zipCode: string, action: string) {
  await fireEvent.changeText(await screen.findByLabelText('CEP'), zipCode);
  await fireEvent.press(screen.getByLabelText(action));
}

it('takes an address of the address book, or that of a postal code', async () => {
  const { open, choose, removeFromStack, ask } = start();
  await open('delivery/global-address-bottom-sheet');
  await fireEvent.press(await screen.findByText('Rua das Flores, 10'));
  expect(choose).toHaveBeenLastCalledWith(home, 'addressBook');
  expect(removeFromStack).toHaveBeenCalledWith(['delivery/global-address-bottom-sheet']);

  // Only the next question fails, which is the first of the search. The second press is then
  // answered as usual and shows that a failed search can be repeated without typing again.
  ask.mockRejectedValueOnce(new Error('lost'));
  await search('01310100', 'Buscar');
  await screen.findByText(/Não conseguimos consultar este CEP/);
  await fireEvent.press(screen.getByLabelText('Buscar'));
  await fireEvent.press(await screen.findByText('Avenida Paulista'));
  // The code was typed without a hyphen and is chosen with one, and uf comes from the state of the
  // answer.
  expect(choose).toHaveBeenLastCalledWith(
    expect.objectContaining({ zipCode: '01310-100', uf: 'SP' }),
    'zipCode',
  );
});

it('tells a postal code that stands for no place from one that could not be asked for', async () => {
  const { open, ask } = start();
  await open('delivery/global-address-bottom-sheet');
  // The record exists but its fields are blank, which has to count as a place that is not known.
  const unknown = {
    addressByZipCode: { street: '', district: '', city: '', state: '', zipCode: '00999999' },
  };
  // Replaces the address lookup alone; the other operations keep their answers from the table.
  ask.mockImplementation(async key => (key?.endsWith('ByZipCode') ? unknown : answers[key ?? '']));
  await search('00999999', 'Buscar');
  expect(await screen.findByText(/Não encontramos este CEP/)).toBeOnTheScreen();
  // From here on each question fails for lack of a connection, and the message has to change with
  // it.
  ask.mockRejectedValue(new NoConnectionError());
  await fireEvent.press(screen.getByLabelText('Buscar'));
  expect(await screen.findByText('Sem conexão com a internet')).toBeOnTheScreen();
});

it('forgets the position that arrives when the sheet has gone', async () => {
  const { open, choose, container } = start();
  // The executor of the promise below runs at once and puts the real resolve here; the empty
  // function only gives the variable a value until then.
  let arrive = (_: object) => {};
  const address = new Promise<object>(resolve => {
    arrive = resolve;
  });
  const addresses = { getUserAddresses: async () => [], getAddressByLocation: () => address };
  // Has to come before the sheet opens, so that the sheet gets this controller with its pending
  // position.
  container.single('RetrieveAddressController', () => addresses as never);
  await open('delivery/global-address-bottom-sheet');
  await fireEvent.press(await screen.findByLabelText('Usar minha localização'));
  await screen.unmount();
  // Resolves the position after the sheet was unmounted; act lets the waiting code run to its end
  // before the check, which would otherwise pass too early.
  await act(async () => arrive({ zipCode: '01310-100' }));
  expect(choose).not.toHaveBeenCalled();
});

// Follows one search through to the prices: the normal option shows its label and the fast one its
// weight message.
it('tells what delivery to a postal code costs, and what is too heavy for its courier', async () => {
  const { open, ask } = start();
  await open('delivery/select-zipcode-bottom-sheet');
  await search('01310100', 'Consultar frete');
  expect(await screen.findByText('R$ 9,90')).toBeOnTheScreen();
  expect(screen.getByText(/passou do peso máximo/)).toBeOnTheScreen();
  // The shipping question is the last one asked, because it needs the place first. It carries the
  // code without its hyphen, the cart's token and the weight check.
  expect(ask).toHaveBeenLastCalledWith(
    'DeliveryMethodsRepository.getMethods',
    expect.objectContaining({ zipCode: '01310100', cartToken: 'cart', validateWeight: true }),
  );
});
