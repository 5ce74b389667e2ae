/*
 * Puts small pages into NavigationLayout and a real stack, and drives them through Navigation as
 * the app does. Before each test the stack is built anew with CartPage on top of the tabs, and
 * fake timers carry transitions, late code and messages forward. Each page stands for one case of
 * the layout, such as a bottom bar, slow code, a sheet or a failing drawing. The tests look at
 * what is on the screen, at the navigator's state or at the order of calls.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { TitleFocus, WHITELABEL_TOKENS } from '@zq-bc/design-system';
import { useMessageFloor } from '@zq-bc/ports';
import { type ReactElement, useState } from 'react';
import { AccessibilityInfo, StyleSheet, Text, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { FootRoom } from '~/app/components/foot-room';
import { Root } from '~/app/components/layout';
import { FlashMessageService } from '~/app/core/messages';
import { getNavigationRef, Navigation, TAB_BAR, tabNames } from '~/app/core/navigation';
import { AppPageComponent, AppPageNavigationType, page } from '~/app/core/page';
import { Localized } from '~/app/core/texts';
import { renderComponent } from '~/testing/renderComponent';
import { NavigationLayout } from './NavigationLayout';

const Stack = createStackNavigator();
const Tabs = createBottomTabNavigator();
const Empty = () => null;
/**
 * The container below takes this ref, and through it the pushes and pops of Navigation reach the
 * test's own stack.
 */
const { navigationRef } = getNavigationRef(false);

const appeared = jest.fn();
class CartPage extends AppPageComponent {
  override componentDidMount() {
    Navigation.events().bindComponent(this);
  }
  override componentDidAppear() {
    appeared();
  }
  override render() {
    return <Text>Cesta</Text>;
  }
}

/**
 * The second argument asks for the bottom bar, which no other page here has.
 */
const CartScreen = NavigationLayout(CartPage, true);

/**
 * CheckoutPage reads this at each drawing, so a test can break the page and mend it while it is
 * mounted. It isn't set back between tests: one that needs the page whole after a broken run has
 * to set it to false.
 */
let isBroken: boolean;
const CheckoutScreen = NavigationLayout(() => {
  if (isBroken) throw new Error('A record without its picture');
  return <Text>Pagamento</Text>;
});
const AccountPage = () => (
  <TitleFocus>
    <Text>Meus dados</Text>
  </TitleFocus>
);
/** Its code comes late, as on a slow phone. */
const AccountScreen = NavigationLayout(
  page(
    { name: 'AccountEditPage', navigation: AppPageNavigationType.Stack },
    () => new Promise(done => setTimeout(done, 100, AccountPage)),
  ).component,
);
const CollectionScreen = NavigationLayout(() => null);
/**
 * The layout looks for prepare on the component itself, hence Object.assign below. Both are mocks,
 * so that the order of their calls can be compared.
 */
const prepare = jest.fn();
const OrderPage = jest.fn(() => <Text>Detalhe</Text>);
const OrderScreen = NavigationLayout(Object.assign(OrderPage, { prepare }));
const SheetScreen = NavigationLayout(
  Object.assign(() => <Text>Filtrar</Text>, {
    options: { name: 'SortFilterSelectorPage', navigation: AppPageNavigationType.Overlay },
  }),
);
/**
 * Claims 80 at the page's foot. The layout then counts a bar there and no longer passes on the
 * page's ground colour.
 */
const Bar = () => {
  useMessageFloor(80);
  return null;
};
const GreyScreen = NavigationLayout(() => {
  const [hasBar, setBar] = useState(false);
  return (
    <Root bgColor>
      <Text onPress={() => setBar(true)}>Escolher</Text>
      {hasBar && <Bar />}
    </Root>
  );
});
const phone = { top: 0, right: 0, bottom: 34, left: 0 };
/** A page that reaches down to the phone's own buttons. */
const aboveButtons = ({ children }: { children: ReactElement }) => (
  <SafeAreaInsetsContext value={phone}>{children}</SafeAreaInsetsContext>
);
/**
 * The view marks the spot from which a test reads the style that FootRoom gives its outermost
 * view.
 */
const withFoot = ({ children }: { children: ReactElement }) => (
  <View testID="foot">{aboveButtons({ children: <FootRoom>{children}</FootRoom> })}</View>
);
const TabBar = () => (
  <Tabs.Navigator>
    {tabNames.map(name => (
      <Tabs.Screen key={name} name={name} component={Empty} />
    ))}
  </Tabs.Navigator>
);

/**
 * Lets a change and all that follows from it happen. Timers run twice because runOnlyPendingTimers
 * leaves out those set during its own run, such as one that a transition's end brings about.
 */
async function settle(change: () => unknown) {
  await act(async () => change());
  await act(async () => jest.runOnlyPendingTimers());
  await act(async () => jest.runOnlyPendingTimers());
}

beforeEach(async () => {
  jest.useFakeTimers();
  appeared.mockClear();
  // Pages open without a movement, save OrderDetailPage, which needs one to have time to get ready
  // in.
  await renderComponent(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
        <Stack.Screen name={TAB_BAR} component={TabBar} />
        <Stack.Screen name="CartPage" component={CartScreen} />
        <Stack.Screen name="CheckoutPage" component={CheckoutScreen} />
        <Stack.Screen name="AccountEditPage" component={AccountScreen} />
        <Stack.Screen name="CollectionPage" component={CollectionScreen} layout={aboveButtons} />
        <Stack.Screen name="HotpagePage" component={GreyScreen} layout={withFoot} />
        <Stack.Screen name="OrderDetailPage" component={OrderScreen} options={{ animation: 'default' }} />
        <Stack.Screen name="SortFilterSelectorPage" component={SheetScreen} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  // This opening already makes CartPage appear once, so counts of appeared start from 1 in the
  // tests.
  await settle(() => Navigation.push('CartPage'));
});

test('a page is drawn after it has opened, and told each time that it appears', async () => {
  expect(screen.getByText('Cesta')).toBeTruthy();
  expect(appeared).toHaveBeenCalledTimes(1);
  await settle(() => Navigation.push('CheckoutPage'));
  // Closing CheckoutPage gives CartPage the focus again, which counts as appearing although it was
  // never unmounted.
  await settle(() => Navigation.pop());
  expect(appeared).toHaveBeenCalledTimes(2);
});

test('a page gets ready while it slides in, and is drawn afterwards', async () => {
  await act(async () => Navigation.push('OrderDetailPage', { id: 12 }));
  // Time goes in steps of 100 ms, each in an act of its own, so that React can draw between the
  // frames of the movement.
  for (let time = 0; time < 1000; time += 100) await act(async () => jest.advanceTimersByTime(100));
  expect(screen.getByText('Detalhe')).toBeTruthy();
  expect(prepare.mock.calls).toEqual([[{ id: 12 }]]);
  // Jest numbers the calls of all mocks in one sequence, so the two numbers can be compared.
  const [prepared, drawn] = [prepare, OrderPage].map(({ mock }) => Number(mock.invocationCallOrder[0]));
  expect(drawn).toBeGreaterThan(Number(prepared));
});

test('a sheet, which rises by itself, is drawn at once', async () => {
  // No timers run here, so CheckoutPage is still waiting for its opening to end. The sheet is
  // pushed in the same way and yet is there at once.
  await act(async () => Navigation.push({ name: 'CheckoutPage' }));
  expect(screen.queryByText('Pagamento')).toBeNull();
  await act(async () => Navigation.push({ name: 'SortFilterSelectorPage' }));
  expect(screen.getByText('Filtrar')).toBeTruthy();
});

test('the bottom bar under a page marks the tab beneath and leads back to the tabs', async () => {
  expect(screen.getByRole('button', { name: 'Inicio', selected: true })).toBeTruthy();
  await settle(() => fireEvent.press(screen.getByText('Pedidos')));
  // The press must take CartPage off and change the tab beneath. Were the tabs pushed a second
  // time, something would be left in above.
  const [tabBar, ...above] = navigationRef.getRootState()?.routes ?? [];
  expect(above).toEqual([]);
  expect(tabBar?.state?.routes[tabBar.state.index ?? 0]?.name).toBe('OrderListPage');
});

test('the page in front shows messages', async () => {
  await act(async () => FlashMessageService.show({ message: 'Produto adicionado' }));
  expect(screen.getAllByText('Produto adicionado')).toHaveLength(1);
});

test('readers say a message that comes while a page opens after the page’s title, which would break it off', async () => {
  // Both ways of speaking write to one list, which therefore shows their order.
  const heard: string[] = [];
  jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockImplementation(() => heard.push('title'));
  jest
    .spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions')
    .mockImplementation(text => heard.push(text));
  // The page's code takes 100 ms to come, so the message arrives while the title is still awaited.
  await act(async () => Navigation.push('AccountEditPage'));
  await act(async () => FlashMessageService.show({ message: 'Sua sessão expirou' }));
  for (let time = 0; time < 2000; time += 100) await act(async () => jest.advanceTimersByTime(100));
  expect(heard).toEqual(['title', 'Sua sessão expirou']);
});

test('no message lies under the phone’s own buttons', async () => {
  await settle(() => Navigation.push('CollectionPage', { id: 701 }));
  // The message asks for a height of 1, but the page has no bar and lies over the tabs, so its
  // floor is the larger of 0 and 34.
  await act(async () => FlashMessageService.show({ message: 'Produto adicionado', offsetHeight: 1 }));
  const { containerTestID } = Localized.strings.components.flashMessage;
  expect(screen.getByTestId(containerTestID)).toHaveStyle({ bottom: 34 });
});

test('a grey page’s colour goes on behind the phone’s own buttons, a white bar’s does when it has one', async () => {
  // Read anew at each call, since the style changes once the bar is there.
  const foot = () => StyleSheet.flatten(Object(screen.getByTestId('foot').children[0]).props.style);
  await settle(() => Navigation.push('HotpagePage', { url: '/campanhas/verao' }));
  expect(foot()).toMatchObject({
    borderBottomWidth: 34,
    borderBottomColor: WHITELABEL_TOKENS.colorBackground100,
  });
  await settle(() => fireEvent.press(screen.getByText('Escolher')));
  expect(foot()).toMatchObject({ borderBottomWidth: 34, borderBottomColor: 'transparent' });
});

test('a page that can’t be drawn says so and takes no other with it', async () => {
  // React also logs errors that a boundary has caught, which would fill the test's output.
  jest.spyOn(console, 'error').mockImplementation();
  isBroken = true;
  await settle(() => Navigation.push('CheckoutPage'));
  const again = screen.getByLabelText(Localized.strings.placeholder.error.button);
  // Mended before the press, because the button has the page drawn again right away.
  isBroken = false;
  await fireEvent.press(again);
  expect(screen.getByText('Pagamento')).toBeTruthy();
  // Broken once more before it closes, so that CartPage must come back whatever the page above
  // does.
  isBroken = true;
  await settle(() => Navigation.pop());
  expect(screen.getByText('Cesta')).toBeTruthy();
});
