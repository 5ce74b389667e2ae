import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { accountOf } from '../../../../../backend/loyalty/accounts';
import { navigate, navigationRef } from '../../core/navigation';
import { addItemToCartFailure, loadItemsBag } from '../../store/bag';
import { dispatch } from '../../store/store';
import {
  backend,
  caetano,
  openProgramme,
  pressBack,
  renderInProgramme,
  requests,
} from '../../testing/programme';
import { isValidateDate } from './card/fields';
import { PaymentAddress } from './card/PaymentAddress';

const cinema = 'sku1011000';
const skippingRope = 'sku1123000';
const exchangePath = `member/${caetano}/orders`;
const exchanges = () => requests.filter(({ asked }) => asked === `POST ${exchangePath}`);
const openScreens = () => navigationRef.getRootState()?.routes.map(({ name }) => name);

function member() {
  const customer = backend.state.customers.find(({ user }) => user.cpf === caetano);
  if (!customer?.loyalty) throw new Error('Caetano is no member');
  return { loyalty: customer.loyalty, account: accountOf(backend.state, customer) };
}

const button = (name: string) => screen.getByRole('button', { name });
const press = async (name: string) => {
  await waitFor(() => expect(button(name)).toBeEnabled());
  await fireEvent.press(button(name));
};

/** Opens the bag with cinema tickets in it, 2.200 points each. */
async function openBag(quantity = 1) {
  member().account.bag = [{ id: 'ci1', sku: cinema, quantity }];
  await openProgramme(caetano, 'Bag');
  await screen.findByText('Ingresso de cinema Telanova');
}

test('two quick taps exchange once, and nothing leads back to the confirmation', async () => {
  await openBag();
  await press('Ir para confirmação');
  await waitFor(() => expect(button('Confirmar troca')).toBeEnabled());
  const confirm = button('Confirmar troca');
  await act(async () => {
    void fireEvent.press(confirm);
    void fireEvent.press(confirm);
  });
  expect(await screen.findByText('Troca realizada com sucesso!')).toBeOnTheScreen();
  expect([exchanges().length, member().loyalty.points]).toEqual([1, 12_480 - 2200]);
  expect(openScreens()).toEqual(['SuccessExchangeMultiItems']);
  await act(pressBack);
  expect(openScreens()).toEqual(['Home']);
});

test.each<[string, () => void, RegExp, string | undefined]>([
  [
    'a reward that is gone',
    () => backend.state.settings.goneRewards.push(cinema),
    /não está mais disponível/,
    'Indisponível',
  ],
  [
    'another price',
    () => Object.assign(backend.state.settings.newLoyaltyPrices, { [cinema]: 2500 }),
    /O preço mudou/,
    '2.500 zolt',
  ],
  [
    'points that were spent elsewhere',
    () => Object.assign(member().loyalty, { points: 100 }),
    /não tem pontos suficientes/,
    undefined,
  ],
  [
    'a refusal without a reason',
    () =>
      backend.misbehave({ operation: `/app/v3/zolt/${exchangePath}`, kind: 'http', status: 422, body: {} }),
    /Seus pontos continuam com você/,
    undefined,
  ],
])('%s is told, costs nothing, and leads back to the bag', async (_, change, message, shown) => {
  await openBag();
  await press('Ir para confirmação');
  await waitFor(() => expect(button('Confirmar troca')).toBeEnabled());
  change();
  const before = member().loyalty.points;
  await press('Confirmar troca');
  expect(await screen.findByText(message)).toBeOnTheScreen();
  expect([member().loyalty.points, member().account.bag.length]).toEqual([before, 1]);
  await press('Tentar novamente');
  expect(openScreens()).toEqual(['Bag']);
  if (shown) expect(await screen.findByText(shown)).toBeOnTheScreen();
});

test('after a lost answer the next try finds the exchange that was made', async () => {
  await openBag();
  await press('Ir para confirmação');
  backend.misbehave({ operation: `/app/v3/zolt/${exchangePath}`, kind: 'cut', times: 2 });
  await press('Confirmar troca');
  expect(await screen.findByText(/^Não recebemos a confirmação/)).toBeOnTheScreen();
  await press('Tentar novamente');
  expect(await screen.findByText('Troca realizada com sucesso!')).toBeOnTheScreen();
  expect(member().loyalty.points).toBe(12_480 - 2200);
});

test('an exchange counts although the programme only names its order', async () => {
  await openBag();
  await press('Ir para confirmação');
  const body = { OrderNumber: 'ZL1' };
  backend.misbehave({ operation: `/app/v3/zolt/${exchangePath}`, kind: 'http', status: 200, body });
  await press('Confirmar troca');
  expect(await screen.findByText('Troca realizada com sucesso!')).toBeOnTheScreen();
});

test('a bag that is filled anew after a lost answer is not the one that was exchanged', async () => {
  await openBag();
  member().account.bag.push({ id: 'ci2', sku: skippingRope, quantity: 1 });
  await act(async () => dispatch(loadItemsBag()));
  await press('Ir para confirmação');
  backend.misbehave({ operation: `/app/v3/zolt/${exchangePath}`, kind: 'cut', times: 2 });
  await press('Confirmar troca');
  await press('Voltar para o Início');
  member().account.bag = [
    { id: 'ci3', sku: skippingRope, quantity: 1 },
    { id: 'ci4', sku: cinema, quantity: 1 },
  ];
  await act(async () => navigate('Bag'));
  await press('Ir para confirmação');
  await press('Confirmar troca');
  expect(await screen.findByText('Esta troca já foi feita')).toBeOnTheScreen();
  expect(member().loyalty.points).toBe(12_480 - 4100);
  await press('Trocar mais uma vez');
  expect(await screen.findByText('Troca realizada com sucesso!')).toBeOnTheScreen();
  expect(member().loyalty.points).toBe(12_480 - 8200);
});

test('a reward that the bag did not take in is told, also when the bag opens after the refusal', async () => {
  await openProgramme(caetano, 'ProductDetail', { id: 'zlt1011' });
  await screen.findByText('Trocar agora');
  dispatch(addItemToCartFailure());
  await act(async () => navigate('Bag', { sku: {} }));
  expect(await screen.findByText('Não foi possível atualizar sua sacola')).toBeOnTheScreen();
  await press('Carregar novamente');
  expect(await screen.findByText('Sua sacola está vazia')).toBeOnTheScreen();
});

describe('a reward that is exchanged by itself', () => {
  const openConfirmation = async () => {
    backend.state.settings.loyaltyFeatures = { multItens: false };
    await openProgramme(caetano, 'ProductDetail', { id: 'zlt1011' });
    await screen.findByText('Trocar agora');
    await press('Trocar agora');
    await press('Ir para confirmação');
    await waitFor(() => expect(button('Confirmar troca')).toBeEnabled());
  };

  test('goes for its new price once the member has seen that', async () => {
    await openConfirmation();
    backend.state.settings.newLoyaltyPrices[cinema] = 2500;
    await press('Confirmar troca');
    await screen.findByText(/O preço mudou/);
    await press('Tentar novamente');
    await screen.findByText('2.500 zolt');
    await press('Ir para confirmação');
    await press('Confirmar troca');
    expect(await screen.findByText('Troca realizada com sucesso!')).toBeOnTheScreen();
    expect(member().loyalty.points).toBe(12_480 - 2500);
    await act(pressBack);
    expect(openScreens()).toEqual(['MyExchanges']);
  });

  test('says when it is gone, and leads no further', async () => {
    await openConfirmation();
    backend.state.settings.goneRewards.push(cinema);
    await press('Confirmar troca');
    await screen.findByText(/não está mais disponível/);
    await press('Tentar novamente');
    expect(await screen.findByText('Este prêmio não está mais disponível.')).toBeOnTheScreen();
    expect(button('Ir para confirmação')).toBeDisabled();
  });
});

test('a card pays what the points do not cover: the one that was chosen last, also after a try in doubt', async () => {
  await openBag(10);
  await press('Completar com cartão');
  const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
  await press('Ir para confirmação');
  expect(screen.getByText('Digite o número do cartão')).toBeOnTheScreen();
  await type('Número do cartão', '4111111111111111');
  await type('Validade', '1239');
  await type('CVV', '123');
  await type('Nome como no cartão', 'CAETANO ROCHA');
  await type('CPF do titular', caetano);

  await press('Adicionar endereço');
  await press('Confirmar endereço');
  expect(screen.getByText('Preencimento obrigatório')).toBeOnTheScreen();
  await type('CEP', '01310100');
  expect(screen.queryByText('Preencimento obrigatório')).toBeNull();
  await press('Buscar CEP');
  await waitFor(() => expect(screen.getByLabelText('Rua')).toHaveDisplayValue('Avenida Paulista'));
  await type('Número', '100');
  await press('Confirmar endereço');
  expect(screen.getByText('Avenida Paulista, 100 - Bela Vista, São ...')).toBeOnTheScreen();

  await press('Ir para confirmação');
  expect(await screen.findByText('Cartão com final 1111')).toBeOnTheScreen();
  backend.misbehave({ operation: `/app/v3/zolt/${exchangePath}`, kind: 'http', status: 500, times: 2 });
  await press('Confirmar troca');
  await press('Tentar novamente');
  await waitFor(() => expect(exchanges()).toHaveLength(2));
  await screen.findByText(/^Não recebemos a confirmação/);
  await act(async () => navigationRef.goBack());
  expect(screen.getByText('Cartão com final 1111')).toBeOnTheScreen();
  await act(pressBack);
  await type('Número do cartão', '5555444433332222');
  await press('Ir para confirmação');
  expect(await screen.findByText('Cartão com final 2222')).toBeOnTheScreen();
  await press('Confirmar troca');
  expect(await screen.findByText('Troca realizada com sucesso!')).toBeOnTheScreen();
  expect(screen.getByText('12.480 zolt + R$ 96,00')).toBeOnTheScreen();
  expect(screen.getByText('Quantidade: 10')).toBeOnTheScreen();
  expect(member().loyalty.points).toBe(0);
  const { Card } = JSON.parse(String(exchanges().at(-1)?.body));
  expect(backend.state.cardTokens.get(Card.Token)?.lastNumbers).toBe('2222');
  // The programme learns of the card by its token alone.
  expect(String(exchanges()[0]?.body)).not.toContain('4111');
});

test('an address can be filled in where nobody can look it up', async () => {
  const setAddressCard = jest.fn();
  await renderInProgramme(<PaymentAddress closeModal={() => {}} setAddressCard={setAddressCard} />);
  const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
  await type('CEP', '01310100');
  backend.misbehave({ operation: '/app/v3/zolt/postalCode/', kind: 'http', status: 500 });
  await press('Buscar CEP');
  await screen.findByText('Não foi possível buscar. Preencha o endereço.');
  await type('Rua', 'Avenida Paulista');
  await type('Número', '100');
  await type('Bairro', 'Bela Vista');
  await type('Cidade', 'São Paulo');
  await press('Estado: Selecione');
  await fireEvent.press(screen.getByText('São Paulo'));
  await press('Confirmar endereço');
  expect(setAddressCard).toHaveBeenCalledWith(expect.objectContaining({ country: 'BR' }));
});

test('an address that comes for an earlier postal code is not taken', async () => {
  await renderInProgramme(<PaymentAddress closeModal={() => {}} setAddressCard={() => {}} />);
  const type = (text: string) => fireEvent.changeText(screen.getByLabelText('CEP'), text);
  const search = async () => {
    const button = screen.getByRole('button', { name: 'Buscar CEP' });
    await fireEvent.press(button);
    return () => waitFor(() => expect(button).toBeEnabled());
  };
  await type('01310100');
  backend.misbehave({ operation: '/app/v3/zolt/postalCode/', kind: 'late', delay: 100 });
  const hasEnded = await search();
  await type('20040002');
  await hasEnded();
  expect(screen.getByLabelText('Rua')).toHaveDisplayValue('');

  await (await search())();
  expect(screen.getByLabelText('Rua')).not.toHaveDisplayValue('');
});

test.each([
  ['08/26', true],
  ['07/26', false],
  ['01/27', true],
  ['12/25', false],
  ['13/30', false],
  ['00/30', false],
  ['01/70', false],
])('in August 2026 a card until %s holds: %s', (text, isValid) => {
  expect(isValidateDate(text, new Date(2026, 7, 31))).toBe(isValid);
});
