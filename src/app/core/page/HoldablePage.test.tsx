import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { TIME_LIMIT, useSubmission } from '@zq-bc/ports';
import { BackHandler, Text, View } from 'react-native';
import { getNavigationRef, isPageHeld, isPageSending, Navigation, TAB_BAR } from '../navigation';
import { PageFocus } from './PageFocus';

const Stack = createStackNavigator();
const { navigationRef } = getNavigationRef(false);
let end: (error?: Error) => void;

function Form({ route }: { route: { key: string } }) {
  const [, submit] = useSubmission();
  const [, activate] = useSubmission({ mayLeave: true });
  const save = async () => {
    const error = await new Promise<Error | undefined>(resolve => {
      end = resolve;
    });
    if (!error) Navigation.close(route.key);
  };
  return (
    <View>
      <Text onPress={() => void submit(save)}>Salvar</Text>
      <Text onPress={() => void activate(save)}>Ativar</Text>
    </View>
  );
}

const topKey = () => navigationRef.getRootState()?.routes.at(-1)?.key;
const isFormOpen = () => Navigation.isOnTop('Form');
const goBack = () => act(async () => navigationRef.goBack());

const backButton = jest.spyOn(BackHandler, 'addEventListener');

beforeEach(async () => {
  jest.useFakeTimers();
  await render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenLayout={({ children }) => <PageFocus>{children}</PageFocus>}>
        <Stack.Screen name={TAB_BAR} component={() => null} />
        <Stack.Screen name="Form" component={Form} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await act(async () => Navigation.push({ name: 'Form' }));
  await fireEvent.press(screen.getByText('Salvar'));
});

test('a page that sends something stays until the answer, which may close it', async () => {
  await goBack();
  expect([isFormOpen(), isPageHeld(topKey())]).toEqual([true, true]);
  // Android's button asks whoever came last.
  expect(backButton.mock.lastCall?.[1]({} as never)).toBe(true);
  await act(async () => end());
  expect(isFormOpen()).toBe(false);
});

test.each([
  ['an answer that keeps it open', () => end(new Error('refused'))],
  ['the time that a request may take', () => jest.advanceTimersByTime(TIME_LIMIT)],
])('the customer may leave after %s', async (_, pass) => {
  await act(async () => pass());
  expect([isFormOpen(), isPageHeld(topKey())]).toEqual([true, false]);
  await goBack();
  expect(isFormOpen()).toBe(false);
});

test('the customer may leave where the button alone waits', async () => {
  await act(async () => end(new Error('refused')));
  await fireEvent.press(screen.getByText('Ativar'));
  expect([isPageSending(topKey()), isPageHeld(topKey())]).toEqual([true, false]);
  await goBack();
  expect(isFormOpen()).toBe(false);
});
