import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { startPackages } from '@zq-bc/ports/testing';
import business from '@zq-bc-account/business-impl';
import screens from '..';

const paulista = {
  ...{ zipCode: '01310-100', street: 'Avenida Paulista', district: 'Bela Vista' },
  ...{ city: 'São Paulo', state: 'SP', uf: 'SP' },
};
const centre = {
  ...{ zipCode: '20040-002', street: 'Rua da Assembleia', district: 'Centro' },
  ...{ city: 'Rio de Janeiro', state: 'RJ' },
};

beforeEach(() => jest.spyOn(console, 'log').mockImplementation());

const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);

it.each([
  ['a new address with the street that its', 'creation', centre, [expect.objectContaining(centre)]],
  ['no address as long as nobody knows the street that its', 'edition', {}, []],
])('saves %s postal code stands for', async (_, step, addressByZipCode, saved) => {
  const { container, open, ask } = startPackages('Calmitov', business, screens);
  const get = async () => [{ ...paulista, id: '1' }] as never;
  container.single('CacheStore', () => ({ get, set: async () => {} }) as never);
  await open(`account/address/address-${step}-screen`, { ...paulista, addressId: '1' });
  await type('Número', '7');
  await type('Nome do endereço', 'Casa');
  await type('Telefone para contato', '(11) 98765-4321');

  let answer = (_found: unknown) => {};
  ask.mockImplementationOnce(() => new Promise(resolve => (answer = resolve)));
  await type('CEP', centre.zipCode);
  await fireEvent.press(screen.getByLabelText('Salvar'));
  expect(ask).toHaveBeenCalledTimes(1);

  ask.mockResolvedValue({ createAddress: { id: 1 } });
  await act(async () => answer({ addressByZipCode }));
  await waitFor(() => expect(screen.getByLabelText('Salvar')).toBeEnabled());
  if (saved.length === 0) await fireEvent.press(screen.getByLabelText('Salvar'));
  await waitFor(() => expect(screen.getByLabelText('Salvar')).toBeEnabled());
  const changes = ask.mock.calls.flatMap(
    ([, variables]) => (variables as { address?: object }).address ?? [],
  );
  expect(changes).toEqual(saved);
});

it.each(['creation', 'edition'])(
  'says nothing of a postal code that was corrected meanwhile (%s)',
  async step => {
    const { container, open, ask } = startPackages('Calmitov', business, screens);
    const get = async () => [{ ...paulista, id: '1' }] as never;
    container.single('CacheStore', () => ({ get, set: async () => {} }) as never);
    await open(`account/address/address-${step}-screen`, { ...paulista, addressId: '1' });

    let fail = (_error: Error) => {};
    ask.mockImplementationOnce(() => new Promise((_, reject) => (fail = reject)));
    await type('CEP', '00999-999');
    ask.mockResolvedValue({ addressByZipCode: centre });
    await type('CEP', centre.zipCode);
    expect(await screen.findByDisplayValue(centre.city)).toBeOnTheScreen();
    await act(async () => fail(new Error('Unknown')));
    expect(screen.queryByText('Erro ao pesquisar o endereço pelo CEP')).toBeNull();
  },
);

it('saves nothing behind the question whether to leave', async () => {
  const { container, open, ask } = startPackages('Calmitov', business, screens);
  const get = async () =>
    [{ ...paulista, id: '1', number: '7', name: 'Casa', phone: '11987654321' }] as never;
  container.single('CacheStore', () => ({ get, set: async () => {} }) as never);
  const useLeaveQuestion = jest.fn();
  const hooks = container.inject('ScreenNavHook');
  container.single('ScreenNavHook', () => ({ ...hooks, useLeaveQuestion }));
  await open('account/address/address-edition-screen', { addressId: '1' });
  let answer = (_found: unknown) => {};
  ask.mockImplementationOnce(() => new Promise(resolve => (answer = resolve)));
  await type('CEP', centre.zipCode);
  await fireEvent.press(screen.getByLabelText('Salvar'));
  await act(async () => useLeaveQuestion.mock.lastCall?.[1](() => {}));
  await act(async () => answer({ addressByZipCode: centre }));
  expect(await screen.findByLabelText('Sair sem salvar')).toBeOnTheScreen();
  expect(ask).toHaveBeenCalledTimes(1);
});
