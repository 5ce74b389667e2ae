import { Container } from '~/app/core/container';
import { FlashMessageService, FlashMessageType } from '~/app/core/messages';
import { UserProvider } from '~/app/core/session';
import { backend, startApp } from '~/testing';
import { LgpdConsentsRepositoryImpl } from './LgpdConsentsRepositoryImpl';

const consents = {
  email: true,
  appNotification: false,
  pbm: true,
  siteAppPharmacy: true,
  sms: false,
  phone: true,
};
const record = (cpf: string) =>
  new LgpdConsentsRepositoryImpl({ getCurrentUser: async () => ({ id: '1001', cpf }) } as never).setConsents(
    consents,
  );

beforeEach(async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  await startApp();
});

it('sends the consents under the names of the back end', async () => {
  expect(await record('52998224725')).toBe(true);
  const registration = backend.operations.find(({ name }) => name === 'RegisterLgpd');
  expect(registration?.variables).toEqual({
    idCliente: 1001,
    cpf: '52998224725',
    consents: { email: 'S', notificacao_app: 'N', pbm: 'S', site_app_farmacia: 'S', sms: 'N', telefone: 'S' },
  });
});

it("leaves the consents alone that it isn't given", async () => {
  await startApp({ customer: { username: 'caetano@exemplo.com', password: 'caetano123' } });
  const { user } = Container.get(UserProvider).state;
  const consents = new LgpdConsentsRepositoryImpl({ getCurrentUser: async () => user } as never);
  await consents.setConsents({ sms: false });
  await consents.setConsents({ pbm: true, siteAppPharmacy: true });
  expect(await consents.getConsents()).toMatchObject({ sms: false, phone: true, pbm: true });
});

it('says no when the back end answers with an error, or not at all', async () => {
  const show = jest.spyOn(FlashMessageService, 'show');
  expect(await record('1')).toBe(false);
  expect(show).toHaveBeenCalledWith({ type: FlashMessageType.Error, message: expect.stringMatching(/./) });
  backend.misbehave({ operation: 'RegisterLgpd', kind: 'error' });
  expect(await record('52998224725')).toBe(false);
});
