import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { startPackages } from '@zq-bc/ports/testing';
import business from '@zq-bc-account/business-impl';
import screens from '..';

it('gives no consent again that was taken back on another phone meanwhile', async () => {
  jest.spyOn(console, 'log').mockImplementation();
  const { container, open, ask } = startPackages('Calmitov', business, screens);
  const getUser = async () => ({ id: 1001, cpf: '52998224725' });
  container.single('UserRepository', () => ({ getUser }) as never);
  const held = { email: 'S', sms: 'S', pbm: 'S', site_app_farmacia: 'N' };
  ask.mockResolvedValueOnce({ listLgpd: { success: held } });
  await open('account/lgpd/edit-privacy-screen');
  await fireEvent.press(await screen.findByLabelText('Contato por SMS'));
  // Who thinks better of it has changed nothing.
  for (let taps = 0; taps < 2; taps += 1) await fireEvent.press(screen.getByLabelText('Contato por e-mail'));

  ask.mockResolvedValueOnce({ listLgpd: { success: { ...held, email: 'N' } } });
  ask.mockResolvedValueOnce({ registerLgpd: {} });
  await fireEvent.press(screen.getByLabelText('Salvar'));
  await waitFor(() => expect(ask).toHaveBeenCalledTimes(3));
  const unanswered = { telefone: 'N', notificacao_app: 'N' };
  expect(ask.mock.lastCall?.[1]).toMatchObject({
    consents: { ...held, ...unanswered, email: 'N', sms: 'N' },
  });
});
