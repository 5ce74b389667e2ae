import { CustomerError, type PackageMain } from '@zq-bc/ports';
import { startPackages } from '@zq-bc/ports/testing';
import business from '..';

const cache: PackageMain = container => {
  container.single('CacheStore', () => ({ set: async () => {}, get: async () => undefined }) as never);
};
const screen = { onSuccess: jest.fn(), onError: jest.fn() };

beforeEach(() => jest.resetAllMocks());

const start = () => startPackages('Calmitov', cache, business);

function startB2C() {
  const { container, ask } = start();
  const controller = container.inject('LoginB2CComponentController');
  controller.subscribe(screen);
  const config = { clientId: 'app', userFlowPolicy: 'flow', authorityHost: 'https://id/', prompt: 'login' };
  const configure = (redirectURI: string) =>
    controller.setConfigB2C({ ...config, redirectURI, scope: ['openid', 'offline_access'] });
  configure('https://back/');
  return { ask, controller, configure };
}

it('gives the sign-in page one address for as long as a screen shows it', () => {
  const { controller } = startB2C();
  const { uri } = controller.generateLoginUrl('529.982.247-25');
  expect(uri).toMatch(
    /^https:\/\/id\/\?nonce=[\w-]+&p=flow&client_id=app&redirect_uri=https:\/\/back\/&scope=/,
  );
  expect(uri).toMatch(/=openid%20offline_access%20app&response_type=code%20token&.*&userLogin=52998224725$/);
  expect(controller.generateLoginUrl('529.982.247-25').uri).toBe(uri);
  expect(controller.url()).not.toContain('userLogin');
});

it('exchanges the code of a redirect once', () => {
  const { ask, controller } = startB2C();
  ask.mockReturnValue(new Promise(() => {}));
  for (let times = 0; times < 2; times += 1) {
    const request = { url: 'https://back/#access_token=A%2B&code=C' };
    expect(controller.onShouldStartLoadWithRequest(request)).toBe(true);
  }
  expect(ask.mock.calls).toEqual([['AuthenticationB2CStrategy.login', { accessToken: 'A%2B', code: 'C' }]]);
});

it.each([
  ['a redirect without a token', 'https://back/', 'https://back/#error=access_denied', 1],
  ['a page that is no redirect', 'https://back/', 'https://else/#access_token=A&code=C', 0],
  ['any page while no redirect is set', '', 'https://else/#access_token=A&code=C', 0],
])('exchanges nothing for %s', (_, redirectURI, url, errors) => {
  const { ask, controller, configure } = startB2C();
  configure(redirectURI);
  expect(controller.onShouldStartLoadWithRequest({ url })).toBe(true);
  expect(ask).not.toHaveBeenCalled();
  expect(screen.onError).toHaveBeenCalledTimes(errors);
});

it('tells the screen that an exchange failed', async () => {
  const { ask, controller } = startB2C();
  ask.mockRejectedValue(new CustomerError('Não foi possível entrar.'));
  await controller.login('A', 'C');
  expect(screen.onError).toHaveBeenCalledWith('Não foi possível entrar.');
});

it.each([
  [{ event: 'CREATE_ACCOUNT' }, ['account/user/sign-up-screen']],
  [
    { event: 'FORGOT_PASSWORD' },
    ['account/available/channels-select-screen', { isForgotPasswordFlow: true }],
  ],
  [{ error: 'ACCOUNT_UNCONFIRMED', event: 'CREATE_ACCOUNT' }, ['account/available/channels-select-screen']],
  [{ error: 'OTHER', event: 'CREATE_ACCOUNT' }, undefined],
  ['no JSON', undefined],
])('does what the sign-in page asks with %j', (message, route) => {
  const { container, navigate } = start();
  const data = typeof message === 'string' ? message : JSON.stringify(message);
  container.inject('LoginB2CStrategy').handleOnMessage({ data });
  expect(navigate.mock.calls).toEqual(route ? [route] : []);
});

it('leads a customer whose account is not confirmed to its confirmation', async () => {
  const { container, navigate, logEvent, ask } = start();
  const refusal = { graphQLErrors: [{ message: '', extensions: { exception: { status: 403 } } }] };
  ask.mockRejectedValue(refusal);
  const controller = container.inject('LoginZQComponentController');
  controller.subscribe(screen);
  await controller.login('314.159.265-90', 'iara1234');
  expect(navigate).toHaveBeenCalledWith('account/available/channels-select-screen', {
    isForgotPasswordFlow: false,
    cpf: '314.159.265-90',
    isEnabledRecaptchaFlag: false,
  });
  expect(screen.onError).not.toHaveBeenCalled();
  expect(logEvent).not.toHaveBeenCalled();
});

it('leads nobody on whose screen has closed before the answer came', async () => {
  const { ask, container, navigate } = start();
  ask.mockResolvedValue({ validateCodeRecoverPassword: { success: true } });
  const leadOn = async (isAwaited?: () => boolean) => {
    await container.inject('AccountCreationController').createUser({ cpf: '1' } as never, isAwaited);
    await container.inject('ForgotPasswordController').validateCodeRecoverPassword('123456', 'D', isAwaited);
    await container.inject('PreLoginController').isUserOnAzureWhitelist('1', isAwaited);
  };
  await leadOn(() => false);
  expect(navigate).not.toHaveBeenCalled();
  await leadOn();
  expect(navigate).toHaveBeenCalledTimes(3);
});

it('sends the events of a screen with what the screen knows', async () => {
  const { container, logEvent } = start();
  const events = container.inject('AnalyticsAccountController');
  await events.getEvent('Payment', 'PaymentCards')();
  await events.getEvent('SignUp', 'FilledTheField')({ label: 'nome' });
  expect(logEvent.mock.calls).toEqual([
    ['benefits_listPage_openScreen', {}],
    ['screenView', { screenName: '/meus_beneficios' }],
    ['cadastro', { eventCategory: 'cadastro', eventAction: 'preencheu', eventLabel: 'nome' }],
  ]);
});
