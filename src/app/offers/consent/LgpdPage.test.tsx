import { fireEvent, screen } from '@testing-library/react-native';
import { backend, renderApp } from '~/testing';

const caetano = { username: 'caetano@exemplo.com', password: 'caetano123' };

it('shows given consents as given, and none while nobody can be asked', async () => {
  backend.misbehave({ operation: 'lgpd', kind: 'lost', times: 99 });
  await renderApp({ customer: caetano, page: 'LgpdPage' });
  const retry = await screen.findByRole('button', { name: 'Tentar novamente' });
  expect(screen.queryByRole('button', { name: 'Salvar' })).toBeNull();

  backend.state.misbehaviours.length = 0;
  await fireEvent.press(retry);
  const given = await screen.findAllByRole('radio', { name: /: Aceito$/, checked: true });
  expect(given).toHaveLength(6);
});
