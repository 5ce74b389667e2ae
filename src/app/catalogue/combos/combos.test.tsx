import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Container } from '~/app/core/container';
import { FlashMessageService } from '~/app/core/messages';
import { Navigation } from '~/app/core/navigation';
import { backend, renderApp, startApp } from '~/testing';
import { getTooltipPlace } from './ComboTooltip';
import { countComboUnits } from './combo';
// Loaded here, so that no test waits for the page's code.
import './DiscountComboPage';
import { DiscountComboProvider } from './DiscountComboProvider';

test.each([
  [0, { position: 0, arrow: 12 }],
  [10, { position: 0, arrow: 12 }],
  [33, { position: 16, arrow: 22 }],
  [50, { position: 33, arrow: 48 }],
  [66, { position: 47, arrow: 48 }],
  [75, { position: 64, arrow: 90 }],
])('the tooltip at %d per cent', (percent, place) => {
  expect(getTooltipPlace(percent)).toEqual(place);
});

test('only units of the combo count, whatever form their code has', () => {
  const lines = [
    { sku: '101001', qty: 2 },
    { sku: 101002, qty: 1 },
    { sku: 999, qty: 5 },
  ];
  expect(countComboUnits({ sku: [101001, 101002] }, lines)).toBe(3);
  expect(countComboUnits({}, lines)).toBe(0);
  expect(countComboUnits({ sku: [101001] }, undefined)).toBe(0);
});

describe("a combo's products", () => {
  const skus = Array.from({ length: 45 }, (_, index) => 101001 + index);
  const start = async () => {
    await startApp();
    const combos = Container.get(DiscountComboProvider);
    return { combos, state: () => combos.state.discountCombo, variables: combos.mapQueryVariables(0, skus) };
  };

  test('come page by page, and a failed page keeps what is there', async () => {
    const { combos, state, variables } = await start();
    await combos.fetchComboProductsWithPagination(variables);
    const first = state().combo?.products.length ?? 0;
    backend.misbehave({ operation: 'combo-discount-with-pagination', kind: 'error' });
    await combos.fetchComboProductsWithPaginationAndNextPage(skus);
    expect(state()).toMatchObject({ error: true, combo: { products: { length: first } } });
    await Promise.all([1, 2].map(() => combos.fetchComboProductsWithPaginationAndNextPage(skus)));
    expect(state()).toMatchObject({ error: false, combo: { pagination: { page: 1, totalPages: 3 } } });
  });

  test('are asked for up to the last page, be that counted from 0 or from 1', async () => {
    const { combos, state, variables } = await start();
    const asked = () =>
      backend.operations
        .filter(({ name }) => name === 'ComboDiscountWithPagination')
        .map(({ variables: { pagination } }) => (pagination as { page: number }).page);
    await combos.fetchComboProductsWithPagination(variables);
    const { combo = { products: [] } } = state();
    const pagination = { page: 2, window: 20, totalPages: 3 };
    combos.setState({ discountCombo: { ...state(), combo: { ...combo, pagination } } });
    await combos.fetchComboProductsWithPaginationAndNextPage(skus);
    expect(asked()).toEqual([0, 3]);
    await combos.fetchComboProductsWithPaginationAndNextPage(skus);
    expect(asked()).toEqual([0, 3]);
  });

  test('of an earlier combo are dropped', async () => {
    const { combos, state, variables } = await start();
    backend.misbehave({ operation: 'combo-discount-with-pagination', kind: 'late', delay: 50 });
    const late = combos.fetchComboProductsWithPagination(variables);
    await combos.fetchComboProductsWithPagination(combos.mapQueryVariables(0, [101001]));
    await late;
    expect(state().combo?.products.map(({ sku }) => sku)).toEqual([101001]);
  });
});

test('a combo opens with its products; one that is gone closes its page and says so', async () => {
  const messages = jest.spyOn(FlashMessageService, 'show');
  const params = { id: '801', title: 'Combo', quantity: 4, discount: 20, sku: [101001, 101002] };
  await renderApp({ page: 'DiscountComboPage', params });
  expect(await screen.findByText('Ganhe 20% de desconto')).toBeOnTheScreen();
  expect(screen.getByText('0 de 4 itens')).toBeOnTheScreen();
  await fireEvent.press(screen.getByLabelText('Fechar'));

  await act(() => Navigation.push('DiscountComboPage', { ...params, id: '999' }));
  await waitFor(() =>
    expect(messages).toHaveBeenCalledWith(
      expect.objectContaining({ message: 'Desculpe. Combo de desconto não existe mais.' }),
      true,
    ),
  );
  await waitFor(() => expect(screen.queryByText('Combo de desconto')).toBeNull());
});

test('campaigns advertise combos that can be opened', async () => {
  await startApp();
  const combos = Container.get(DiscountComboProvider);
  await combos.listDiscountCombos();
  const { carouselDiscountCombo } = combos.state;
  expect(carouselDiscountCombo.loading).toBe(false);
  expect(carouselDiscountCombo.combos[0]?.sku).toContainEqual(expect.any(Number));
});
