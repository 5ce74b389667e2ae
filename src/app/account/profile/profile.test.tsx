import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { backend, renderApp } from '~/testing';

const customer = { username: 'marina@exemplo.com', password: 'marina123' };
const changes = () =>
  backend.operations.filter(({ name }) => name === 'UpdateUser').map(({ variables }) => variables.user);

async function saveName(name: string) {
  await fireEvent.changeText(await screen.findByLabelText('Nome completo'), name);
  await fireEvent.press(screen.getByRole('button', { name: 'Salvar' }));
}

it('sends only what was changed, so that what was corrected elsewhere stays', async () => {
  await renderApp({ customer, page: 'AccountEditPage' });
  await saveName('Marina T. Teles');
  await waitFor(() => expect(changes()).toEqual([{ name: 'Marina T. Teles' }]));
  await waitFor(() => expect(screen.getByRole('button', { name: 'Salvar' })).toBeEnabled());
  await saveName('Marina Teles');
  await waitFor(() => expect(changes().at(-1)).toEqual({ name: 'Marina Teles' }));
});
