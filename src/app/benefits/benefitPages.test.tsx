import { act, fireEvent, screen } from '@testing-library/react-native';
import { Navigation } from '~/app/core/navigation';
import { backend, renderApp } from '~/testing';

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

it('shows the cards again after a failure, at a tap or when the page opens', async () => {
  await open();
  await screen.findByLabelText(`Ativar, ${CARE}`);
  backend.misbehave({ operation: 'ActiveBenviraCard', kind: 'error' });
  await press(`Ativar, ${CARE}`);
  await press('Tentar novamente');
  backend.misbehave({ operation: 'ActiveBenviraCard', kind: 'error' });
  await press(`Ativar, ${CARE}`);
  await screen.findByText('Não conseguimos carregar seus benefícios');
  await act(async () => Navigation.popToRoot());
  await act(async () => Navigation.push('BenviraCardListPage'));
  expect(await screen.findByLabelText(`Ativar, ${CARE}`)).toBeTruthy();
});
