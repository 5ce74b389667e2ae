/*
 * Renders whole cards against the app's test back end and checks what customers see, hear and set
 * off. Each test starts the app afresh and searches the test catalogue for a product with the
 * traits it needs, instead of relying on a fixed one. The tests then cover the delayed badge, the
 * spoken label, cards without a price, the season's tag and the analytics of opening a product;
 * the last one asks the product provider directly.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { setTagifyOptions } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import * as analytics from '~/platform/analytics';
import { backend, startApp } from '~/testing';
import { renderComponent } from '~/testing/renderComponent';
import { BlackFridayProvider } from '../black-friday';
import { catalogueParts } from '../CatalogueParts';
import type { Product } from '../Product';
import { ProductProvider } from '../ProductProvider';
import { ProductItem, ProductItemVatro } from '.';

/**
 * Prices and badges are aria-hidden, and queries can be set to skip such elements. This option
 * finds them where a test is about what is seen.
 */
const hidden = { includeHiddenElements: true };

/**
 * Asks for the 4000 codes from 101001 to 105000 and takes the first product that fits. It throws
 * when none does, so a changed catalogue shows up as a clear error and not as a puzzling failure
 * later in the test.
 */
async function findProduct(test: (product: Product) => boolean): Promise<Product> {
  const answers = await Container.get(ProductProvider).getProducts(
    Array.from({ length: 4000 }, (_, index) => 101001 + index),
  );
  const found = answers.find(test);
  if (!found) throw new Error('The catalogue has no such product');
  return found;
}
/**
 * Season products and kits are ruled out because they would bring another badge or another per
 * cent than the plain saving that the tests expect.
 */
const isOnOffer = ({ savingPercentage, availability, isBlackFriday, lmpm }: Product) =>
  Boolean(savingPercentage && availability?.isSellable && !isBlackFriday && !lmpm);

const BuyButton = () => <Text>Adicionar</Text>;

beforeEach(() => startApp());
// Only the first test fakes its timers; this gives the following ones real time again, even when
// that test fails.
afterEach(() => jest.useRealTimers());

test('a card shows its prices at once and its badge once it stays; a tap hands the product on', async () => {
  const product = await findProduct(isOnOffer);
  // The clock is faked only after the product has been fetched, so the search runs in real time
  // and just the wait for the badge is simulated.
  jest.useFakeTimers();
  const onTap = jest.fn();
  await renderComponent(<ProductItem product={product} index={3} titleSection="Ofertas" onTap={onTap} />);
  expect(screen.getByText(product.price?.label ?? '', hidden)).toBeOnTheScreen();
  expect(screen.getByText(product.oldPrice?.label ?? '', hidden)).toBeOnTheScreen();
  const badge = `-${product.savingPercentage?.value.toFixed(0)}%`;
  expect(screen.queryByText(badge, hidden)).toBeNull();
  // As long as ProductItem holds its badges back. A shorter step here would leave the placeholder
  // standing.
  await act(() => jest.advanceTimersByTime(2000));
  expect(screen.getByText(badge, hidden)).toBeOnTheScreen();
  await fireEvent.press(screen.getByText(product.name));
  expect(onTap).toHaveBeenCalledWith(product, 3, 'Ofertas');
  // Both the name and the frame around it open the product, so this makes sure that one press
  // isn't counted twice.
  expect(onTap).toHaveBeenCalledTimes(1);
});

test('screen readers hear a card as one thing: name, price, discount, and that it is an ad', async () => {
  const product = await findProduct(isOnOffer);
  await renderComponent(<ProductItemVatro isSponsored product={product} onTap={() => {}} />);
  const { name, price, oldPrice, savingPercentage } = product;
  const spoken = `${name}. De ${oldPrice?.label} por ${price?.label}. -${savingPercentage?.value.toFixed(0)}%. Patrocinado`;
  const label =
    screen.getByRole('link').props['aria-label'] ?? screen.getByRole('link').props.accessibilityLabel;
  // Only the start is compared, since a product with enough ratings has its stars read out after
  // the sponsored note.
  expect(label.startsWith(spoken)).toBe(true);
  // Without the option for hidden elements the price must not be found: it is heard as part of the
  // name, not a second time.
  expect(screen.queryByText(price?.label ?? '')).toBeNull();
});

test.each<[string, string, (product: Product) => boolean]>([
  ['out of stock', 'Consultar', ({ availability }) => availability?.isSellable === false],
  ['without a price', 'Avise-me', ({ price }) => !price],
])('a product %s has no price, but the button "%s"', async (_case, button, test) => {
  const { AddCartComplete } = catalogueParts.state;
  // A plain text stands in for the buy control, so its label would give the control away if the
  // card offered it for such a product.
  catalogueParts.setState({ AddCartComplete: BuyButton });
  const product = await findProduct(test);
  await renderComponent(<ProductItemVatro product={product} />);
  catalogueParts.setState({ AddCartComplete });
  expect(screen.queryByText(/R\$/)).toBeNull();
  expect(screen.queryByText('Adicionar')).toBeNull();
  // The button comes from the price area, which stays open to screen readers when there is no
  // price to speak. Its name includes the product, which tells it apart from the same button on
  // other cards.
  expect(await screen.findByRole('button', { name: `${button}: ${product.name}` })).toBeOnTheScreen();
});

test("the season's products carry the season's tag, and a plain one outside the season", async () => {
  // The copy turns a plain offer into a season product, so the season's switch is the only thing
  // that differs between the two checks.
  const product = { ...(await findProduct(isOnOffer)), isBlackFriday: true };
  const { rerender } = await renderComponent(<ProductItemVatro product={product} />);
  const tags = () =>
    screen
      .queryAllByText(/^(Black|Friday|-\d+%)$/, hidden)
      .map(({ props }) => [props.children].flat().join(''));
  // Children may be one string or several pieces, so they are joined before the comparison.
  const percent = `-${product.savingPercentage?.value.toFixed(0)}%`;
  expect(tags()).toEqual([percent]);
  await act(() => Container.get(BlackFridayProvider).setState({ enable: true }));
  await rerender(<ProductItemVatro product={product} />);
  expect(tags()).toEqual(['Black', 'Friday', percent]);
});

describe('opening a product', () => {
  // Renders a card, presses its name and returns the data of the first select_item event, or
  // undefined when none was sent.
  const open = async (props: object, eventScreen: string) => {
    const logged = jest.spyOn(analytics, 'logEvent');
    // Spying on a function that is already spied on can give back the same spy, so calls from an
    // earlier case are wiped first.
    logged.mockClear();
    setTagifyOptions({ eventScreen, itemListNameEventSearch: 'busca direta - dipirona' });
    const product = await findProduct(isOnOffer);
    await renderComponent(<ProductItemVatro product={product} index={4} onTap={() => {}} {...props} />);
    await fireEvent.press(screen.getByText(product.name));
    return logged.mock.calls.find(([name]) => name === 'select_item')?.[1];
  };

  // The rows follow the order of the checks in getItemListNameAndId: the purchase screen wins even
  // while the event screen is the search. Index 4 is reported as 5, and as 3 with two sponsored
  // places before it. List names are expected in lower case.
  test.each([
    [{ screenName: '/compra', showCaseTitle: 'Mais vendidos' }, '/search/', 'mais vendidos', 'vitrine', 5],
    [{}, '/category/Medicamentos/Gripe', 'gripe', 'categoria', 5],
    [{ screenName: '/colecao' }, '/collections/Banho', 'banho', 'colecao', 5],
    [{ term: 'dipirona', sponsoredLength: 2 }, '/search/', 'busca direta - dipirona', 'search', 3],
    [{ term: 'dipirona', isSponsored: true }, '/search/', 'search - dipirona', 'produto patrocinado', 5],
  ])('from %p on %s tells the list', async (props, eventScreen, name, id, index) => {
    const event = await open(props, eventScreen);
    expect(event).toMatchObject({ item_list_name: name, item_list_id: id, items: [{ index, quantity: 1 }] });
  });

  // An ad takes its list from the search term, so without one no event is expected. A card without
  // onTap returns before it reports anything.
  test.each([
    ['an ad without a term has no list', { isSponsored: true }],
    ['where nothing opens there is nothing', { onTap: undefined }],
  ])('%s to tell', async (_case, props) => {
    expect(await open(props, '/search/')).toBeUndefined();
  });
});

// A lost request must end in an empty list, not in an error. The two requests made at the same
// time then check that each caller gets the product it asked for.
test('the back end is asked for products by their codes, and a failure gives none', async () => {
  backend.misbehave({ operation: 'list-combo-products', kind: 'lost' });
  expect(await Container.get(ProductProvider).getProducts([101001])).toEqual([]);
  const [one, other] = await Promise.all(
    [101001, 101002].map(sku => Container.get(ProductProvider).getProducts([sku])),
  );
  expect([one?.[0]?.sku, other?.[0]?.sku]).toEqual([101001, 101002]);
});
