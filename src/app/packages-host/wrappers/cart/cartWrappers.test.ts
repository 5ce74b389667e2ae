import { DIContainerImpl } from '@zq-bc/ports';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { CarrinhoWrappersProvider } from './CarrinhoWrappersProvider';
import { CartWrappersProvider } from './CartWrappersProvider';

const container = new DIContainerImpl();
new CarrinhoWrappersProvider().provideDependencies(container);
new CartWrappersProvider().provideDependencies(container);

it.each([
  [[], 0, '0'],
  [[4, 3, 2], 9, '9'],
  [[4, 3, 2, 1], 10, '9+'],
])('shows the units %j on the cart button', async (quantities, count, label) => {
  const state = { simpleProductList: [] as { qty: number }[] };
  const cart = {
    state,
    subscribe: () => () => {},
    loadLocalSimpleProductList: async () => {},
  };
  Container.set(CartProvider, cart as never);
  container.single('CartButtonController', container.get('CartButtonController')?.create as never);

  const listener = jest.fn();
  const button = container.inject('CartButtonController');
  button.subscribe(listener);
  expect(listener).not.toHaveBeenCalled();
  state.simpleProductList = quantities.map(qty => ({ qty }));
  await button.onLoad();
  expect(listener).toHaveBeenCalledWith({ count, label });
});

it('tells which products of the last cart need a prescription', () => {
  const medications = () =>
    container
      .inject('CartMedicationRepository')
      .getMedications()
      .map(medication => [medication.isControlled(), medication.isPrescriptionOnly()]);
  expect(medications()).toEqual([]);

  const products = [{ codTarja: 2 }, { codTarja: '3' }, { codTarja: 4 }];
  container.inject('CartRepository').setCart({ cart: { cart: { products } } });
  expect(medications()).toEqual([
    [false, false],
    [true, false],
    [false, true],
  ]);
});
