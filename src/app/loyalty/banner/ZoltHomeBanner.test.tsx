import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Container } from '~/app/core/container';
import { UserProvider } from '~/app/core/session';
import { backend, startApp } from '~/testing';
import { renderComponent } from '~/testing/renderComponent';
import { ZoltHomeBanner } from './ZoltHomeBanner';

const { Navigator, Screen } = createStackNavigator();

async function draw(username?: string, password = '') {
  await startApp(username ? { customer: { username, password } } : {});
  await renderComponent(
    <NavigationContainer>
      <Navigator screenOptions={{ headerShown: false }}>
        <Screen name="Home">{() => <ZoltHomeBanner isBlackFriday={false} />}</Screen>
      </Navigator>
    </NavigationContainer>,
  );
}

beforeEach(() => jest.spyOn(console, 'warn').mockImplementation());

it.each([
  ['a guest', undefined, undefined, 'Quero participar'],
  ['somebody new', 'lia@exemplo.com', 'lia12345', 'Quero participar'],
  ['a request under way', 'joaquim@exemplo.com', 'joaquim1', 'Ver andamento'],
  ['a refused request', 'benedita@exemplo.com', 'benedita1', 'Ver andamento'],
  ['a member', 'caetano@exemplo.com', 'caetano123', '12.480'],
])('shows %s how they stand', async (_, username, password, text) => {
  await draw(username, password);
  expect(await screen.findByText(text)).toBeTruthy();
});

it.each(['GetZoltBalance', 'NewCheckZoltFlag'])(
  'says without an answer to %s that points are out of reach, and asks again',
  async operation => {
    backend.misbehave({ operation, kind: 'error' });
    await draw('caetano@exemplo.com', 'caetano123');
    expect(await screen.findByText('Saldo indisponível')).toBeTruthy();
    expect(screen.queryByText('Quero participar')).toBeNull();
    await fireEvent.press(screen.getByText('Tentar novamente'));
    expect(await screen.findByText('12.480')).toBeTruthy();

    await act(() => Container.get(UserProvider).logout());
    expect(screen.queryByText('12.480')).toBeNull();
    expect(screen.getByText('Quero participar')).toBeTruthy();
  },
);
