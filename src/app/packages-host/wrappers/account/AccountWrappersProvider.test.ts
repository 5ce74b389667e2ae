import { CustomerError, DIContainerImpl, InDoubtError } from '@zq-bc/ports';
import { UserNotLoggedInException } from '@zq-bc-account/business-impl/contracts';
import { Container } from '~/app/core/container';
import { RemoteConfigService } from '~/app/core/remote-config';
import { UserProvider } from '~/app/core/session';
import { LgpdProvider, ZivoProvider } from '~/app/offers';
import { AccountWrappersProvider } from './AccountWrappersProvider';

const customer = { id: 1, cpf: '12345678901', name: 'Ana Lima', email: 'ana@example.com', vucCode: 'V1' };
const login = { user: customer, token: 't', retoken: 'r', zoltToken: 'z', expirationTime: 3_600_000 };

const switches = new Set<string>();
const endFlow = jest.fn();
const repository = {
  setAuthData: jest.fn(async () => {}),
  getCurrentUser: jest.fn(),
  updateUser: jest.fn(),
  updatePassword: jest.fn(),
};
const session = {
  state: { user: customer as typeof customer | undefined },
  getCustomerId: () => session.state.user && String(session.state.user.id),
  getToken: () => 'host-token',
  setUserInfo: jest.fn(),
  login: jest.fn(),
  logout: jest.fn(async () => {}),
  expire: jest.fn(async () => {}),
  subscribe: () => () => {},
};
let container: DIContainerImpl;

beforeEach(() => {
  jest.resetAllMocks();
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(console, 'error').mockImplementation();
  switches.clear();
  session.state.user = customer;
  Container.set(UserProvider, session as never);
  Container.set(RemoteConfigService, { getBoolean: (key: string) => switches.has(key) } as never);

  container = new DIContainerImpl()
    .single('Navigator', () => ({ endFlow, topKey: () => 'here' }) as never)
    .single('UserRepository', () => repository as never)
    .single('AuthenticationRepository', () => repository as never)
    .single('ChangePasswordRepository', () => repository as never);
  new AccountWrappersProvider().provideDependencies(container);
});

describe('a login in the package', () => {
  const logIn = () => container.inject('AuthenticationRepository').setAuthData(login);

  it('logs the customer in to the host, and holds when that fails', async () => {
    session.login.mockRejectedValue(new Error('no network'));
    await logIn();
    const { user, ...tokenData } = login;
    expect(session.login).toHaveBeenCalledWith(user, tokenData, expect.any(Function));
  });

  it('leaves the host alone when the package could not keep it', async () => {
    repository.setAuthData.mockRejectedValue(new Error('disk full'));
    await expect(logIn()).rejects.toThrow('disk full');
    expect(session.login).not.toHaveBeenCalled();
  });
});

describe('the current user', () => {
  const getCurrentUser = () => container.inject('UserRepository').getCurrentUser();

  it("is the host's while the package doesn't log people in", async () => {
    expect(await getCurrentUser()).toMatchObject({
      id: '1',
      name: 'Ana Lima',
      token: 'host-token',
      legacyId: '',
    });
    session.state.user = undefined;
    await expect(getCurrentUser()).rejects.toThrow(UserNotLoggedInException);
    expect(repository.getCurrentUser).not.toHaveBeenCalled();
  });

  it("is the package's once it does, and the host follows without the token", async () => {
    switches.add('enable_micro_account');
    repository.getCurrentUser.mockResolvedValue({ ...customer, name: 'Ana Souza', token: 'secret' });
    expect(await getCurrentUser()).toMatchObject({ name: 'Ana Souza', token: 'secret' });
    expect(session.setUserInfo.mock.calls).toEqual([[{ ...customer, name: 'Ana Souza' }]]);
  });

  it('does not come back to the host after a log-out', async () => {
    switches.add('enable_micro_account');
    repository.getCurrentUser.mockImplementation(async () => {
      session.state.user = undefined;
      return customer;
    });
    await getCurrentUser();
    expect(session.setUserInfo).not.toHaveBeenCalled();
  });

  it('keeps the fields that an answer to a change leaves out', async () => {
    repository.updateUser.mockResolvedValue({ email: 'nova@example.com' });
    await container.inject('UserRepository').updateUser({ email: 'nova@example.com' });
    expect(session.setUserInfo).toHaveBeenCalledWith({ ...customer, email: 'nova@example.com' });
  });
});

describe('a change of password', () => {
  const observer = { onSuccess: jest.fn(), onError: jest.fn() };
  const change = async () => {
    const controller = container.inject('ChangePasswordController');
    controller.subscribe(observer);
    await controller.updatePassword({ oldPassword: 'a', newPassword: 'b' });
  };

  it('logs the customer out and says that it worked', async () => {
    repository.updatePassword.mockResolvedValue(true);
    endFlow.mockReturnValue(true);
    await change();
    expect(session.logout).toHaveBeenCalledTimes(1);
    expect(observer.onSuccess).toHaveBeenCalledWith(true);
    expect(endFlow).toHaveBeenCalledWith(
      'here',
      ['account/user/change-password-screen'],
      'account/user/password-recovery-success',
    );
  });

  it('keeps the pages of a customer who has left the form', async () => {
    repository.updatePassword.mockResolvedValue(true);
    endFlow.mockReturnValue(false);
    await change();
    expect(session.expire).toHaveBeenCalledTimes(1);
    expect(session.logout).not.toHaveBeenCalled();
  });

  const notChanged = 'Não foi possível atualizar a senha do usuário';

  it.each([
    ['refused', () => Promise.resolve(false), notChanged],
    ['failed', () => Promise.reject(new Error('500')), notChanged],
    [
      'told why',
      () => Promise.reject(new CustomerError('A senha atual não confere.')),
      'A senha atual não confere.',
    ],
    ['perhaps made', () => Promise.reject(new InDoubtError()), new InDoubtError().message],
  ])('that was %s leaves the customer logged in', async (_, answer, message) => {
    repository.updatePassword.mockImplementation(answer);
    await change();
    expect(observer.onError).toHaveBeenCalledWith(message);
    expect(observer.onSuccess).not.toHaveBeenCalled();
    expect(session.logout).not.toHaveBeenCalled();
    expect(endFlow).not.toHaveBeenCalled();
  });
});

it('tells the host about consents and loads the offers anew', async () => {
  const setState = jest.fn();
  const renew = jest.fn().mockResolvedValue(undefined);
  Container.set(LgpdProvider, { setState } as never);
  Container.set(ZivoProvider, { renew } as never);
  const consents = {
    email: 'N',
    sms: 'S',
    appNotification: 'S',
    siteAppPharmacy: 'S',
    phone: 'N',
    pbm: 'S',
  } as const;
  container.single('DataPrivacyRepository', () => ({
    registryLgpd: async () => 'recorded',
    getUserLgpd: jest.fn(async () => consents).mockRejectedValueOnce(new Error('lost')),
  }));
  new AccountWrappersProvider().provideDependencies(container);

  const privacy = container.inject('DataPrivacyRepository');
  expect(await privacy.registryLgpd(consents)).toBe('recorded');
  expect(await privacy.registryLgpd(consents)).toBe('recorded');
  const record = {
    email: 'N',
    sms: 'S',
    notificacao_app: 'S',
    site_app_farmacia: 'S',
    telefone: 'N',
    pbm: 'S',
  };
  const taken = {
    ...record,
    hasAcceptedLgpd: true,
    resultLGPD: { error: '', success: record },
    loading: false,
  };
  expect(setState.mock.calls).toEqual([[taken], [taken]]);
  expect(renew).toHaveBeenCalledTimes(2);
});

it('does nothing without the account package', () => {
  const empty = new DIContainerImpl();
  new AccountWrappersProvider().provideDependencies(empty);
  expect(empty.get('LoginNavigation')).toBeUndefined();
});
