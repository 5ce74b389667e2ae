import { act, fireEvent, screen } from '@testing-library/react-native';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { backend, renderApp } from '~/testing';
import { BenviraProvider } from './state/BenviraProvider';

const benedita = { username: 'benedita@exemplo.com', password: 'benedita1' };
const CARE = 'Vida Plena Saúde';

const open = () => renderApp({ customer: benedita, page: 'BenviraCardListPage' });
const press = async (label: string) => fireEvent.press(await screen.findByLabelText(label));

it('switches one card on and another off, and shows what a card saves', async () => {
  await open();
  await press(`Ativar, ${CARE}`);
  await screen.findByLabelText(`Ativo, ${CARE}`);
  await press('Ativar, Tecelagem Aurora do Vale');
  await screen.findByLabelText('Ativo, Tecelagem Aurora do Vale');
  expect(screen.getAllByLabelText(/^Ativo, /)).toHaveLength(1);

  await press(`Ver detalhes: ${CARE}`);
  await screen.findByText('Descontos exclusivos');
  expect(screen.getByText('30%')).toBeTruthy();
  expect(screen.getByText('em compras a partir de R$ 60,00')).toBeTruthy();
});

it('has no switch for a card that counts only in stores', async () => {
  await open();
  await press('Ver detalhes: Clube dos Servidores');
  await screen.findByText('Este benefício vale só em nossas lojas físicas.');
  expect(screen.queryByLabelText('Ativar')).toBeNull();
});

it('keeps the cards when one of them could not be switched on, and says so', async () => {
  await open();
  await screen.findByLabelText(`Ativar, ${CARE}`);
  const message = 'Este benefício está suspenso';
  backend.misbehave({ operation: 'ActiveBenviraCard', kind: 'error', error: { message } });
  await press(`Ativar, ${CARE}`);
  await screen.findByText(message);
  expect(screen.getByLabelText(`Ativar, ${CARE}`)).toBeTruthy();
});

it('has another try when the cards could not be loaded', async () => {
  await renderApp({ customer: benedita });
  backend.misbehave({ operation: 'GetBenviraUserInfos', kind: 'lost', times: 2 });
  await act(() => Container.get(BenviraProvider).getBenviraUserInfos());
  await act(async () => Navigation.push('BenviraCardListPage'));
  await press('Tentar novamente');
  expect(await screen.findByLabelText(`Ativar, ${CARE}`)).toBeTruthy();
});
