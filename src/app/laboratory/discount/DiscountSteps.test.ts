import { Container } from '~/app/core/container';
import { mutate } from '~/app/core/graphql';
import { FlashMessageService } from '~/app/core/messages';
import { Navigation } from '~/app/core/navigation';
import { AuthProvider, UserProvider } from '~/app/core/session';
import { backend, startApp } from '~/testing';
import { DiscountSteps } from './DiscountSteps';

const lia = { username: 'lia@exemplo.com', password: 'lia12345' };
const CPF = '16180339805';
const [SIGN_UP, PRESCRIPTION, DOCTOR, SITE, CONSENT] = [107100, 110100, 111000, 117000, 106300];
const address = 'https://laboratorio.example/cadastro';

function begin(sku: number, more = {}) {
  const buy = jest.fn(async () => {});
  const product = { sku, skuString: String(sku), ...more };
  const onChange = jest.fn();
  const onDoubt = jest.fn();
  const owner = { product, quantity: 2, screenName: '/produto', onChange, onDoubt, buy, add: buy };
  const steps = new DiscountSteps(owner);
  steps.setIdentifier(CPF);
  return { steps, buy, onChange, onDoubt };
}

const asked = (name: string) => backend.operations.filter(operation => operation.name === name);
const last = (name: string) => asked(name).at(-1)?.variables;
const form = (data: object) => ({ data, error: {}, other: {} }) as never;
const doctor = { doctorRegister: '01234', doctorState: 'SP' };

beforeEach(() => startApp({ customer: lia }));
afterEach(() => jest.restoreAllMocks());

test('a programme that asks for the doctor is bought once, after its sign-up', async () => {
  const { steps, buy } = begin(DOCTOR);
  await steps.buyWithDiscount(false);
  expect(steps.state).toMatchObject({ requestedData: 'doctor', isBusy: false });
  expect(buy).not.toHaveBeenCalled();
  await steps.activatePbmRecipeData(form(doctor));
  expect(last('PbmSignUp')).toMatchObject({
    flow: 'produto_programa',
    signUp: { boardNumber: '01234', boardType: 'crm', doctorState: 'SP', cpf: CPF, idPatient: `3-${CPF}` },
  });
  expect(buy).toHaveBeenCalledTimes(1);
  expect(steps.state).toMatchObject({
    requestedData: undefined,
    isBusy: false,
    identifier: '161.803.398-05',
  });
});

test('the next activation carries the prescription that was typed, and no later one does', async () => {
  const { steps, buy } = begin(PRESCRIPTION);
  await steps.buyWithDiscount(false);
  expect(steps.state.requestedData).toBe('prescription');
  await steps.activatePbmRecipeData(form({ ...doctor, recipeDate: '01/12/2026' }));
  expect(last('ActivatePbm')).toMatchObject({
    qty: 2,
    recipeData: { doctorRegister: 1234, registerType: 1, doctorUf: 'SP', recipeDate: '01/12/2026' },
  });
  expect(buy).toHaveBeenCalledTimes(1);
  await steps.deactivatePbm();
  expect(steps.state.identifier).toBe('');
  steps.setIdentifier(CPF);
  await steps.buyWithDiscount(false);
  expect(last('ActivatePbm')?.recipeData).toBeNull();
});

test('another programme in the cart is given up only when the new one has all that it asks for', async () => {
  const recipeData = { ...doctor, recipeDate: '01/12/2026' };
  const first = begin(DOCTOR);
  await first.steps.buyWithDiscount(false);
  await first.steps.activatePbmRecipeData(form(doctor));
  const { steps, buy } = begin(PRESCRIPTION);
  await steps.buyWithDiscount(false);
  expect(steps.state.requestedData).toBe('prescription');
  await steps.activatePbmRecipeData(form(recipeData));
  expect(steps.state.conflict).toMatchObject({ name: 'Doce Equilíbrio' });
  expect(asked('DeactivatePbm')).toHaveLength(0);
  await steps.handlePbmAlertTap();
  expect(asked('DeactivatePbm')).toHaveLength(1);
  expect(last('ActivatePbm')?.recipeData).toMatchObject({ doctorRegister: 1234 });
  expect(buy).toHaveBeenCalledTimes(1);
});

test('who has given a discount up for one that then fails hears that it is gone', async () => {
  const first = begin(DOCTOR);
  await first.steps.buyWithDiscount(false);
  await first.steps.activatePbmRecipeData(form(doctor));
  const { steps } = begin(PRESCRIPTION);
  await steps.buyWithDiscount(false);
  await steps.activatePbmRecipeData(form({ ...doctor, recipeDate: '01/12/2026' }));
  const show = jest.spyOn(FlashMessageService, 'show');
  backend.misbehave({ operation: 'activate-pbm', kind: 'error', error: { message: 'Tente mais tarde.' } });
  await steps.handlePbmAlertTap();
  const message = 'Tente mais tarde. O desconto do programa Doce Equilíbrio foi cancelado.';
  expect(show).toHaveBeenLastCalledWith(expect.objectContaining({ message }));
});

test('a discount that no longer holds is not bought with, and shows no more', async () => {
  const { steps, buy, onDoubt } = begin(PRESCRIPTION);
  const show = jest.spyOn(FlashMessageService, 'show');
  await steps.buyWithDiscount(true);
  expect(last('PreAuth')).toMatchObject({ qty: 2, addCartQty: true });
  expect(show).toHaveBeenCalledTimes(1);
  expect([buy.mock.calls.length, onDoubt.mock.calls.length, steps.state.isBusy]).toEqual([0, 1, false]);
});

test('without CPF, card or coupon nobody is asked', async () => {
  const { steps } = begin(SIGN_UP);
  steps.setIdentifier(' ');
  await steps.buyWithDiscount(false);
  expect(steps.state.isIdentifierMissing).toBe(true);
  expect(asked('ActivatePbm')).toHaveLength(0);
});

test.each([
  [SIGN_UP, {}, 'PbmSignUpPage', { sku: SIGN_UP, cpf: CPF }, false],
  [SITE, { pbmExternalSignUpUrl: ` ${address}` }, 'PbmSignUpPage', { sku: SITE }, false],
  [SITE, { pbmExternalSignUpUrl: `${address} ` }, 'WebViewPage', { url: address }, true],
  [CONSENT, {}, 'WebViewPage', { url: expect.stringContaining('/terms') }, false],
])('%i %j leads to %s', async (sku, more, page, params, isOffered) => {
  const push = jest.spyOn(Navigation, 'push').mockImplementation();
  const showModal = jest.spyOn(Navigation, 'showModal').mockImplementation();
  const { steps } = begin(sku, more);
  await steps.buyWithDiscount(false);
  expect(steps.state.offersSite).toBe(isOffered);
  if (isOffered) steps.openSite();
  expect([...push.mock.calls, ...showModal.mock.calls]).toEqual([[page, expect.objectContaining(params)]]);
  expect(steps.state.offersSite).toBe(false);
});

test('a guest with the number of a card, which tells of no account, goes to the login', async () => {
  await Container.get(UserProvider).logout();
  const login = jest.spyOn(Container.get(AuthProvider), 'navigateToLogin').mockImplementation();
  const { steps } = begin(SIGN_UP);
  steps.setIdentifier('12345678');
  await steps.buyWithDiscount(false);
  expect(steps.state.accountModal).toBeUndefined();
  expect(login.mock.calls[0]?.[0]?.props).toMatchObject({ initialData: undefined });
});

test('a guest logs in first, and nothing is bought for a page that has closed meanwhile', async () => {
  await Container.get(UserProvider).logout();
  const login = jest.spyOn(Container.get(AuthProvider), 'navigateToLogin').mockImplementation();
  const { steps } = begin(PRESCRIPTION);
  const close = steps.open();
  await steps.buyWithDiscount(false);
  expect(steps.state.accountModal).toBe('registerFound');
  steps.handleFlowRedirect();
  const { initialData, onSuccess } = (login.mock.calls[0]?.[0]?.props ?? {}) as {
    initialData?: object;
    onSuccess?: (user: object) => void;
  };
  expect(initialData).toEqual({ cpf: CPF });
  onSuccess?.({ id: 1 });
  await new Promise(resolve => setTimeout(resolve, 20));
  expect(last('ActivatePbm')).toMatchObject({ cpf: CPF, recipeData: null });
  close();
  onSuccess?.({ id: 1 });
  expect(asked('ActivatePbm')).toHaveLength(1);
});

test('who logs in meanwhile neither buys nor hears of it', async () => {
  const { steps, buy } = begin(SIGN_UP);
  const show = jest.spyOn(FlashMessageService, 'show').mockImplementation();
  backend.misbehave({ operation: 'activate-pbm', kind: 'late', delay: 300 });
  const wanted = steps.buyWithDiscount(false);
  const marina = await mutate('login', {
    username: 'marina@exemplo.com',
    password: 'marina123',
    rcToken: '',
  });
  await Container.get(UserProvider).login(marina?.login.user as never, marina?.login as never, () => true);
  await wanted;
  expect([buy.mock.calls.length, show.mock.calls.length, steps.state.isBusy]).toEqual([0, 0, false]);
});

test('after a removal whose answers got lost, the prices are asked for', async () => {
  const { steps, onDoubt, onChange } = begin(SIGN_UP);
  const showMessage = jest.spyOn(FlashMessageService, 'show').mockImplementation();
  backend.misbehave({ operation: 'deactivate-pbm', kind: 'cut', times: 2 });
  await steps.deactivatePbm();
  expect(onChange).not.toHaveBeenCalled();
  expect(onDoubt).toHaveBeenCalledTimes(1);
  expect(showMessage).toHaveBeenCalled();
  expect(steps.state).toMatchObject({ identifier: CPF, isRemoving: false });
});
