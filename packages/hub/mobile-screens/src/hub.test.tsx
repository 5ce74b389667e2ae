import { fireEvent, screen } from '@testing-library/react-native';
import { startPackages } from '@zq-bc/ports/testing';
import { Text } from 'react-native';
import screens from '.';

it("shows the factory's content, or the way home when there is none", async () => {
  jest.spyOn(console, 'log').mockImplementation();
  const { container, open } = startPackages('Calmiquor', screens);
  const goToHome = jest.fn();
  container.single('HomeController', () => ({ goToHome }) as never);
  const { unmount } = await open('hub/home-screen');
  await fireEvent.press(screen.getByLabelText('Ir para o início'));
  expect(goToHome).toHaveBeenCalled();
  await unmount();

  // Takes the place of the factory that `screens` has registered. The first screen is unmounted by
  // now, so the next opening asks the container again.
  container.single('HomeContetFactory', () => ({ create: () => <Text>Novidades</Text> }));
  await open('hub/home-screen');
  expect(screen.getByText('Novidades')).toBeTruthy();
});
