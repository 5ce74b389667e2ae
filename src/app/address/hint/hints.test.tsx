import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { View } from 'react-native';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { LocalDataSource } from '~/app/core/storage';
import { renderApp } from '~/testing';
import '../list/NewAddressListPage';
import './HintPage';

const title = 'Edite seu endereço aqui';

test('a hint points at the first address, until it has been closed', async () => {
  await renderApp({ customer: { username: 'marina@exemplo.com', password: 'marina123' } });
  const view = View.prototype as unknown as { measureInWindow: jest.Mock };
  view.measureInWindow.mockImplementation(done => done(300, 100, 44, 44));
  await act(async () => Navigation.push('NewAddressListPage'));
  await screen.findByText(title);
  await fireEvent.press(screen.getByText('Entendi'));
  await waitFor(() => expect(screen.queryByText(title)).toBeNull());
  expect(await Container.get(LocalDataSource).get('addressTooltipHasBeenSeen')).toBe(true);
});
