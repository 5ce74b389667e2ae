import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { navigationRef } from '../../../core/navigation';
import { getState } from '../../../store/store';
import { backend, caetano, leaveOut, openProgramme, requests } from '../../../testing/programme';

const screenName = () => navigationRef.getCurrentRoute()?.name;
const asked = (path: string) => requests.filter(request => request.asked.includes(path));

/** Opens a reward with its first variant, or with the one that is named. */
async function openReward(id: string, variant = 0) {
  const product = await backend.fetch(`http://localhost/public/v3/zolt/product/detail/${id}`);
  const { childSKUs } = await product.json();
  await openProgramme(caetano, 'ProductDetail', { id, skuRepositoryId: childSKUs[variant].repositoryId });
  return screen.findByText('Trocar agora');
}

async function checkPostalCode(text: string) {
  await fireEvent.changeText(await screen.findByLabelText('Informe o CEP'), text);
  await fireEvent.press(screen.getByText('Verificar'));
}

test('two quick taps put one reward into the bag, and who comes back from it finds it there', async () => {
  const button = await openReward('zlt1052');
  await fireEvent.press(button);
  await fireEvent.press(button);
  await waitFor(() => expect(screenName()).toBe('Bag'));
  await waitFor(() => expect(getState().bag.data).toHaveLength(1));
  const additions = asked('cart/addItem').length;
  await act(async () => navigationRef.goBack());
  await fireEvent.press(button);
  await waitFor(() => expect(screenName()).toBe('Bag'));
  expect([getState().bag.data[0]?.quantity, asked('cart/addItem').length]).toEqual([1, additions]);
});

test("a reward is there with the week's offers, though its list price and all banners are missing", async () => {
  leaveOut(/"listPrices":{[^}]*},|"slides":\[[^\]]*\],/g);
  expect(await openReward('zlt1005')).toBeEnabled();
  expect(await screen.findByText('Ver mais prêmios')).toBeOnTheScreen();
});

test('a reward to be fetched in a store needs one nearby, and a mistyped postal code can be corrected', async () => {
  const button = await openReward('zlt1070');
  await fireEvent.press(button);
  await checkPostalCode('69900-000');
  expect(await screen.findByText('Não há lojas por perto')).toBeOnTheScreen();
  await fireEvent.press(screen.getByTestId('btn Fechar'));
  expect(screenName()).toBe('ProductDetail');

  await fireEvent.press(button);
  await checkPostalCode('01310-100');
  await waitFor(() => expect(screenName()).toBe('Bag'));
  expect(asked('postalCode=01310100')).toHaveLength(1);
});

test('a check that fails says so, and lets the member go on', async () => {
  const button = await openReward('zlt1070');
  backend.misbehave({ operation: '/app/v3/zolt/locations', kind: 'http', status: 500 });
  await fireEvent.press(button);
  await checkPostalCode('01310-100');
  expect(await screen.findByText('Ops!')).toBeOnTheScreen();
  await fireEvent.press(screen.getByText('Continuar mesmo assim'));
  await waitFor(() => expect(screenName()).toBe('Bag'));
});

test('a reward for a phone takes its number along', async () => {
  const button = await openReward('zlt1030');
  const field = screen.getByLabelText('Celular que recebe o prêmio');
  await fireEvent.changeText(field, '(11) 9');
  expect(screen.getByText('Digite o DDD e o número do celular')).toBeOnTheScreen();
  await fireEvent.press(button);
  expect(screenName()).toBe('ProductDetail');
  await fireEvent.changeText(field, '(11) 91234-5678');
  await fireEvent.press(button);
  await waitFor(() => expect(getState().bag.data[0]?.additionalInfo?.phone).toBe('(11) 91234-5678'));
});

test.each([
  ['that is never put into the bag', 'zlt1010', undefined],
  ['where there is no bag', 'zlt1052', { multItens: false }],
])('a reward %s is exchanged by itself', async (_, id, loyaltyFeatures) => {
  if (loyaltyFeatures) backend.state.settings.loyaltyFeatures = loyaltyFeatures;
  await fireEvent.press(await openReward(id));
  await waitFor(() => expect(screenName()).toBe('NoCartBag'));
  expect(asked('cart/addItem')).toHaveLength(0);
});

test('a reward that nobody has left says so', async () => {
  await openProgramme(caetano, 'ProductDetail', { id: 'zlt1054' });
  expect(await screen.findByText('Indisponível')).toBeOnTheScreen();
});
