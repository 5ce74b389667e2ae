import { act, fireEvent, screen } from '@testing-library/react-native';
import { BackHandler, Platform, Text, TextInput } from 'react-native';
import { Navigation } from '~/app/core/navigation';
import { StateContainer } from '~/app/core/StateContainer';
import { renderComponent } from '~/testing/renderComponent';
import { Header, headerParts, NavButton, type SearchHistoryOverlayProps, type SearchNavbarProps } from '.';

class Cart extends StateContainer<{ simpleProductList: { qty: number }[] }> {
  state = { simpleProductList: [] as { qty: number }[] };
  loadLocalSimpleProductList = jest.fn(async () => undefined);
}

const SearchNavbar = ({ onFocus, onBlur, onValueChange, onSubmitEditing }: SearchNavbarProps) => (
  <TextInput
    testID="search"
    onFocus={onFocus}
    onBlur={onBlur}
    onChangeText={onValueChange}
    onSubmitEditing={event => onSubmitEditing?.(event.nativeEvent.text)}
  />
);
const SearchHistoryOverlay = ({ visible, searchTerm, onTapTerm }: SearchHistoryOverlayProps) =>
  visible && <Text onPress={() => onTapTerm('dipirona')}>Sugestões: {searchTerm}</Text>;

const isOpen = () => screen.queryByText(/Sugestões/) !== null;
const search = () => screen.getByTestId('search');

let cart: Cart;
beforeEach(() => {
  cart = new Cart();
  headerParts.setState({ cart, SearchNavbar, SearchHistoryOverlay });
  jest.spyOn(Navigation, 'push').mockImplementation();
  jest.spyOn(Navigation, 'replace').mockImplementation();
});
afterEach(() => jest.restoreAllMocks());

test('the badge follows the cart', async () => {
  await renderComponent(<NavButton icon="icon.custom.cart" showProductQty />);
  expect(cart.loadLocalSimpleProductList).toHaveBeenCalledTimes(1);
  const badgeFor = async (...quantities: number[]) => {
    await act(async () => cart.setState({ simpleProductList: quantities.map(qty => ({ qty })) }));
    return screen.queryByText(/\d/)?.props.children.join('');
  };
  expect(await badgeFor()).toBeUndefined();
  expect(await badgeFor(4, 5)).toBe('9');
  expect(await badgeFor(10, 2)).toBe('9+');
  expect(await badgeFor(0)).toBeUndefined();
});

test('the search covers the page while it is used, and its terms open the results', async () => {
  await renderComponent(<Header showLogo showCart showSearch />);
  await fireEvent(search(), 'focus');
  await fireEvent.changeText(search(), 'dip');
  expect(screen.getByText('Sugestões: dip')).toBeOnTheScreen();
  expect(screen.queryByLabelText('Abrir cesta')).toBeNull();
  await fireEvent.press(screen.getByText(/Sugestões/));
  expect(Navigation.push).toHaveBeenCalledWith('SearchResultsPage', { term: 'dipirona' });
  expect(isOpen()).toBe(false);

  await fireEvent(search(), 'submitEditing', { nativeEvent: { text: '' } });
  expect(Navigation.push).toHaveBeenCalledTimes(1);
});

test('on the product page the results take its place, without an overlay', async () => {
  await renderComponent(<Header showSearch isPdpSearchInput />);
  await fireEvent(search(), 'focus');
  expect(isOpen()).toBe(false);
  await fireEvent(search(), 'submitEditing', { nativeEvent: { text: 'gaze' } });
  expect(Navigation.replace).toHaveBeenCalledWith('SearchResultsPage', { term: 'gaze' });
});

test("Android's back button closes the open search and nothing else", async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const handlers = new Set<() => boolean | null | undefined>();
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_name, handler) => {
    handlers.add(handler as () => boolean);
    return { remove: () => handlers.delete(handler as () => boolean) };
  });
  await renderComponent(<Header showSearch />);
  expect(handlers.size).toBe(0);
  await fireEvent(search(), 'focus');
  let wasTaken: unknown;
  await act(async () => {
    wasTaken = [...handlers][0]?.();
  });
  expect([wasTaken, isOpen(), handlers.size]).toEqual([true, false, 0]);
});
