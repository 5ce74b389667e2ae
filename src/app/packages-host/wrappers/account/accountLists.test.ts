import { waitFor } from '@testing-library/react-native';
import { DIContainerImpl, type RegistrationName } from '@zq-bc/ports';
import { GlobalAddressProvider, SelectedAddressType } from '~/app/core/address';
import { Container } from '~/app/core/container';
import { mutate } from '~/app/core/graphql';
import { UserProvider } from '~/app/core/session';
import { LgpdProvider } from '~/app/offers';
import { AppProvider } from '~/app/packages-host/AppProvider';
import { backend, startApp } from '~/testing';

const marina = { username: '52998224725', password: 'marina123' };
const lia = { username: '16180339805', password: 'lia12345' };

let container: DIContainerImpl;
let navigate: jest.SpyInstance;
let endFlow: jest.SpyInstance;
const reducer = { onLoading: jest.fn(), onSuccess: jest.fn(), onError: jest.fn() };
const options = { onSuccess: jest.fn(), onError: jest.fn() };
const last = (name: string) => backend.operations.findLast(operation => operation.name === name)?.variables;

async function start(customer?: typeof marina) {
  await startApp({ customer });
  Container.set(LgpdProvider, { setState: () => {} } as never);
  container = new DIContainerImpl();
  await AppProvider.execute(container);
  navigate = jest.spyOn(container.inject('Navigator'), 'navigate');
  endFlow = jest.spyOn(container.inject('Navigator'), 'endFlow').mockReturnValue(true);
  jest.spyOn(container.inject('Navigator'), 'isOpen').mockImplementation(key => key === 'form');
  jest.spyOn(container.inject('Navigator'), 'goBack').mockImplementation();
}

beforeEach(() => {
  backend.setRemoteConfig({ enable_micro_account: true, enable_micro_4x_login_b2c: true });
  jest.clearAllMocks();
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(console, 'warn').mockImplementation();
});

it('has a service behind each name that others ask for', async () => {
  await start();
  const names: RegistrationName[] = [
    ...['AuthenticationRepository', 'AddressRepository', 'CallbackNavigationLoginStrategy'],
    ...['ForgotPasswordRepository', 'AccountCreationRepository', 'AuthenticationB2CStrategy'],
    ...['AuthenticationZQStrategy', 'UserRepository', 'ChangePasswordRepository', 'StringsRepository'],
    ...['LgpdPdfRepository', 'ZipCodeRepository', 'CallbackNavigationStrategy', 'DataPrivacyRepository'],
    ...['CreditCardRepository', 'AccountConfirmationRepository', 'CallbackNavigationStrategyPaymentCard'],
    ...['LoginB2CStrategy', 'LoginNavigation', 'LoginB2CComponentController', 'LoginZQComponentController'],
    ...['PreLoginController', 'AccountEditController', 'ChangePasswordController', 'ChangePasswordNavigator'],
    ...['AccountCreationController', 'ForgotPasswordController', 'PaymentCardsController'],
    ...['DayJsAdapterController', 'AddressesController', 'RecaptchaController', 'AddressOptionsController'],
    ...['AddressSelectorController', 'AddressesNavigation', 'ZipCodeNavigationImpl'],
    ...['AddressSelectionNavigation', 'DefaultAddressController', 'AddressEditController'],
    ...['SearchByZipCodeController', 'AddressCreationController', 'PaymentCardRegisterController'],
    ...['PaymentCardDetailController', 'CardIOAccountController', 'AccountConfirmationController'],
    ...['PaymentCardsNavigation', 'PaymentCardSelectionNavigation', 'PaymentCardSelectorController'],
    ...['OnBoardingDataPrivacyController', 'LegalTextController', 'LgpdEditPrivacyNavigation'],
    ...['LgpdEditPrivacyController', 'OnBoardingDataPrivacyNavigation', 'DataPrivacySuccessController'],
    'DuplicatedAddressController',
  ] as RegistrationName[];
  expect(new Set(names).size).toBe(54);
  expect(names.filter(name => !container.inject(name))).toEqual([]);
});

it("hands the next customer's card to nobody who waited for the last one's", async () => {
  await start(marina);
  const choice = container.inject('CallbackNavigationStrategyPaymentCard');
  const take = jest.fn();
  choice.add(take);
  const session = Container.get(UserProvider);
  await session.expire();
  const answer = await mutate('login', { ...lia, rcToken: '' });
  if (answer) await session.login(answer.login.user, answer.login, () => true);
  choice.execute({} as never, 'form');
  expect(take).not.toHaveBeenCalled();
  expect(navigate).toHaveBeenCalledWith('account/card/payment-cards-screen');
});

describe('the address book', () => {
  it('changes the main address, removes one, and is forgotten at the log-out', async () => {
    await start(marina);
    const controller = container.inject('AddressesController');
    controller.subscribe(reducer);
    controller.subscribeOptions(options);
    await controller.getAddresses();
    const [home, work] = reducer.onSuccess.mock.lastCall[0];

    await controller.setAsDefault(work.id);
    expect(last('updateAddress')).toMatchObject({ addressId: work.id, address: { state: 'SP' } });
    expect(reducer.onSuccess.mock.lastCall[0][0]).toMatchObject({ id: work.id, isDefault: true });

    await controller.deleteAddress(home.id);
    expect(options.onSuccess.mock.calls).toEqual([[''], ['Endereço removido com sucesso!']]);
    expect(reducer.onSuccess.mock.lastCall[0]).toHaveLength(2);
    expect(await controller.getAddressById(home.id)).toBeUndefined();

    await controller.setAsDefault('gone');
    expect(options.onError.mock.calls).toEqual([['Erro ao definir endereço com principal!']]);

    await Container.get(UserProvider).logout();
    expect(await controller.getAddressById(work.id)).toBeUndefined();
  });

  it('has the address that the app serves know which one is the main one now', async () => {
    await start(marina);
    const addresses = container.inject('AddressRepository');
    const [home, work] = await addresses.getAddresses();
    const selection = Container.get(GlobalAddressProvider);
    if (home) await selection.setSelectedAddress({ ...home, type: SelectedAddressType.USER_ADDRESS });
    if (work) await addresses.setAsDefault(work.id);
    await waitFor(() =>
      expect(selection.getSelectedAddress()).toMatchObject({ id: home?.id, isDefault: false }),
    );
  });

  it('says nothing of a postal code that was corrected meanwhile', async () => {
    await start(marina);
    const creation = container.inject('AddressCreationController');
    creation.subscribeZipCode(reducer);
    backend.misbehave({ operation: 'AddressByZipCode', kind: 'late', delay: 100 });
    await Promise.all([creation.getAddressByZipCode('00999-999'), creation.getAddressByZipCode('20040-002')]);
    expect(reducer.onSuccess.mock.calls).toMatchObject([[{ zipCode: '20040-002' }]]);
  });

  it('gives a new address to whoever asked for one, once', async () => {
    await start(marina);
    const onChosen = jest.fn();
    container.inject('ZipCodeNavigationImpl').navigate(onChosen);
    const search = container.inject('SearchByZipCodeController');
    search.subscribe(reducer);
    await search.getAddressByZipCode('20040-002');
    const [found] = reducer.onSuccess.mock.lastCall;
    await search.add(found);
    expect(navigate).toHaveBeenLastCalledWith('account/address/address-creation-screen', found);

    const creation = container.inject('AddressCreationController');
    const address = { ...found, name: 'Praia', number: '7' };
    await creation.createAddress(address, 'form');
    expect(onChosen).toHaveBeenCalledWith(expect.any(String));
    await creation.createAddress(address, 'form');
    expect(onChosen).toHaveBeenCalledTimes(1);
    expect(endFlow).toHaveBeenLastCalledWith('form', expect.anything(), 'account/address/addresses-screen');

    container.inject('ZipCodeNavigationImpl').navigate(onChosen);
    await creation.createAddress(address, 'a form that has closed');
    expect(onChosen).toHaveBeenCalledTimes(1);

    await container.inject('AddressRepository').getAddresses();
    await search.add(found);
    expect(navigate).toHaveBeenLastCalledWith('account/address/duplicated-address-screen', {
      zipCodeAddress: found,
      addressId: onChosen.mock.lastCall[0],
    });
  });
});

it('keeps an address and a card that subscriptions still need, and says so', async () => {
  await start(marina);
  const addresses = container.inject('AddressesController');
  addresses.subscribeOptions(options);
  await addresses.deleteAddress('10012');
  const cards = container.inject('PaymentCardDetailController');
  cards.subscribeRemove(options);
  await cards.removeCard('cartao-10012');
  expect(options.onError.mock.calls).toEqual([
    ['Este endereço é usado em 6 assinaturas. Para trocar o endereço, abra Minhas assinaturas.'],
    ['Este cartão paga uma assinatura. Para trocar o cartão, abra Minhas assinaturas.'],
  ]);
  expect(last('RemoveCreditCard') ?? last('RemoveAddress')).toBeUndefined();
});

describe('a new card', () => {
  const card = {
    cardNumber: '4111111111111111',
    ownerName: 'MARINA TELES',
    expirationMonth: '7',
    expirationYear: '2099',
    code: '123',
    type: 'VI',
  };
  const register = async (change: Partial<typeof card> = {}) => {
    const controller = container.inject('PaymentCardRegisterController');
    controller.subscribe(reducer);
    await controller.registerPaymentCard({ ...card, ...change });
  };

  it('is known to the back end by the token of the card gateway only', async () => {
    await start(marina);
    await register({ type: '' });
    expect(reducer.onError).not.toHaveBeenCalled();
    expect(last('CreateCreditCard')?.creditCard).toEqual({
      ownerName: 'MARINA TELES',
      expirationMonth: '07',
      expirationYear: '2099',
      type: 'VI',
      cardToken: expect.stringMatching(/^token_/),
    });
    const cards = await container.inject('CreditCardRepository').getCards();
    expect(cards.at(-1)).toMatchObject({ lastNumbers: '1111' });
  });

  it.each([
    [
      'that the gateway refuses',
      marina,
      { expirationYear: '2001' },
      'Não deixe de comprar com a gente, é só revisar os dados do seu cartão.',
    ],
    [
      'without an address',
      lia,
      {},
      'Endereço não cadastrado. Por favor, adicione um endereço para continuar.',
    ],
  ])('%s is not saved', async (_, customer, change, message) => {
    await start(customer);
    await register(change);
    expect(reducer.onError.mock.calls).toEqual([[message]]);
    expect(reducer.onSuccess).not.toHaveBeenCalled();
  });
});

describe('consents', () => {
  it('count as given only when the customer plainly said so', async () => {
    await start(marina);
    const consents = container.inject('DataPrivacyRepository');
    await consents.registryLgpd({ email: 'S', sms: 's' as never, pbm: undefined });
    expect(last('RegisterLgpd')).toMatchObject({
      idCliente: 1001,
      consents: { email: 'S', sms: 'N', pbm: 'N' },
    });
    expect(await consents.getUserLgpd()).toMatchObject({ email: 'S', sms: 'N', pbm: 'N' });
  });

  it('that the back end refuses are not reported as recorded', async () => {
    await start(marina);
    const customer = container.inject('UserRepository');
    jest.spyOn(customer, 'getUser').mockResolvedValue({ ...(await customer.getUser()), id: 7 });
    const controller = container.inject('OnBoardingDataPrivacyController');
    controller.subscribe(reducer);
    await controller.acceptPrivacy();
    expect(reducer.onError.mock.calls).toEqual([['Erro ao cadastrar o novo usuário']]);
    expect(reducer.onSuccess).not.toHaveBeenCalled();
  });
});
