import { screen } from '@testing-library/react-native';
import { Container } from '~/app/core/container';
import { renderComponent } from '~/testing/renderComponent';
import type { ProductDetail } from '../ProductDetail';
import { PriceOptionsProvider } from './PriceOptionsProvider';
import { ProductPrice } from './ProductPrice';

const money = (value: number) => ({ value, label: `R$ ${value},00` });
const percent = (value: number) => ({ value, label: `${value}%` });
const price = money(80);
const sale = { price, oldPrice: money(100), savingPercentage: percent(20) };
const lmpm = { qty: 3, price: money(70), savingPercentage: percent(30) };
const pbm = { minPrice: money(60), savingPercentage: percent(40) };

/** Without the hidden texts: what stands there, in order. */
const texts = () =>
  screen.root
    ?.queryAll(({ props, type }) => type === 'Text' && typeof props.children !== 'object')
    .map(({ props }) => props.children)
    .filter(Boolean);

test.each([
  ['a plain price', { price }, {}, 'R$ 80,00'],
  ['a sale', sale, {}, 'R$ 100,00 20% R$ 80,00'],
  ['a sale of 0 per cent', { ...sale, savingPercentage: percent(0) }, {}, 'R$ 100,00 R$ 80,00'],
  ['a sale with a benefit', sale, { discount: '-15%', showDiscount: true }, 'R$ 100,00 20% R$ 80,00 -15%'],
  ['too few for the kit', { ...sale, lmpm }, { cartQty: 2 }, 'R$ 100,00 20% R$ 80,00'],
  ['enough for the kit', { ...sale, lmpm }, { cartQty: 3 }, 'R$ 100,00 Levando 3, cada um sai por R$ 70,00'],
  ['a programme', { ...sale, pbm }, {}, 'R$ 100,00 40% R$ 60,00'],
  ['a programme without an old price', { price, pbm }, {}, 'R$ 60,00'],
  ['a programme that names no price', { price, pbm: { savingPercentage: percent(9) } }, {}, 'R$ 80,00'],
  [
    'the option beside a programme',
    { ...sale, lmpm, pbm },
    { isOtherBuyOption: true, cartQty: 9 },
    'R$ 80,00 20%',
  ],
])('%s', async (_case, product, props, expected) => {
  await renderComponent(<ProductPrice product={product as unknown as ProductDetail} {...props} />);
  expect(texts()?.join(' ').replaceAll('\u00a0', ' ')).toBe(expected);
});

test('the older layout names the two prices, and knows no programme', async () => {
  Container.get(PriceOptionsProvider).setState({ enableNewPriceOption: false });
  await renderComponent(<ProductPrice product={{ ...sale, pbm } as unknown as ProductDetail} />);
  expect(screen.getByTestId('productDetail-oldProductPrice')).toHaveTextContent(/^De\s+R\$ 100,00$/);
  expect(screen.getByTestId('productDetail-newProductPrice')).toHaveTextContent(/^Por\s+R\$ 80,00$/);
  expect(screen.queryByText('20%')).toBeNull();
});
