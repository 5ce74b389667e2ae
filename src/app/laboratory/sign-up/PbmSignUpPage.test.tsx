import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { FlashMessageService } from '~/app/core/messages';
import { Navigation } from '~/app/core/navigation';
import { backend, renderApp } from '~/testing';
import { toSignUpRecord } from './toSignUpRecord';

const lia = { username: 'lia@exemplo.com', password: 'lia12345' };
const CPF = '16180339805';

const open = (formType: string | undefined, more = {}) =>
  renderApp({
    customer: lia,
    page: 'PbmSignUpPage',
    params: { pbm: { name: 'Viva Leve', formType }, sku: 107100, skuString: '107100', cpf: CPF, ...more },
  });
const type = async (label: string, text: string) =>
  fireEvent.changeText(await screen.findByLabelText(label), text);
const press = async (text: string) => fireEvent.press(await screen.findByText(text));
const isOpen = () => Navigation.ref?.getCurrentRoute()?.name === 'PbmSignUpPage';
const sent = () => backend.operations.filter(({ name }) => name === 'PbmSignUp');

test('a refused sign-up keeps what was typed; an accepted one closes the page and goes on', async () => {
  const onSuccess = jest.fn(() => expect(isOpen()).toBe(false));
  const show = jest.spyOn(FlashMessageService, 'show');
  await open('ativa2', { onSuccess });
  await type('Nome completo', 'Lia Andrade Luz');
  await press('Salvar');
  await screen.findByText('Para continuar, aceite participar do programa');
  expect(sent()).toHaveLength(0);

  await press('Quero participar do programa de descontos');
  backend.misbehave({ operation: 'pbm-sign-up', kind: 'error', error: { message: 'Fora do ar' } });
  await press('Salvar');
  await waitFor(() => expect(show).toHaveBeenLastCalledWith({ type: 'error', message: 'Fora do ar' }));
  await waitFor(() => expect(screen.getByTestId('pbmSignUp-buttonSave')).toBeEnabled());
  expect(screen.getByDisplayValue('Lia Andrade Luz')).toBeTruthy();

  await press('Salvar');
  await waitFor(() => expect(onSuccess).toHaveBeenCalledTimes(1));
  const { signUp, flow } = sent().at(-1)?.variables ?? {};
  expect(flow).toBeUndefined();
  expect(signUp).toMatchObject({
    name: 'Lia Andrade Luz',
    cpf: CPF,
    gender: 1,
    acceptTerm: true,
    acceptSMS: false,
  });
});

test('the doctor is whom the last number names', async () => {
  await open('ativa3');
  backend.misbehave({ operation: 'get-doctor-register', kind: 'late', delay: 300 });
  await fireEvent(await screen.findByTestId('pbmSignUp-radioDoctorStateField'), 'valueChange', 'SP');
  await type('CRM', '123');
  expect(backend.operations.some(({ name }) => name === 'GetDoctorRegister')).toBe(false);
  await type('CRM', '1234');
  await type('CRM', '12340');
  await act(() => new Promise(resolve => setTimeout(resolve, 500)));
  // Nobody has the last number, so the customer names the doctor.
  expect(screen.getByTestId('pbmSignUp-doctorNameField')).toHaveProp('value', '');
  expect(screen.getByTestId('pbmSignUp-doctorNameField')).toHaveProp('editable', true);
  await type('CRM', '12341');
  await waitFor(() => expect(screen.getByTestId('pbmSignUp-doctorNameField')).toHaveProp('editable', false));
  expect(screen.getByTestId('pbmSignUp-doctorNameField')).not.toHaveProp('value', '');
  // Nor is anybody looked up by so short a number.
  await type('CRM', '123');
  await waitFor(() => expect(screen.getByTestId('pbmSignUp-doctorNameField')).toHaveProp('editable', true));
});

test('the postal code fills in the address, and an unknown one is refused', async () => {
  const show = jest.spyOn(FlashMessageService, 'show');
  await open('ativa4');
  await type('CEP', '01310-100');
  expect(await screen.findByDisplayValue('Avenida Paulista')).toBeTruthy();
  await type('CEP', '00000-000');
  const message = 'Este CEP não existe. Confira os números.';
  await waitFor(() => expect(show).toHaveBeenCalledWith({ type: 'error', message }));
});

test('a programme without a form says so once and closes only its own page', async () => {
  const show = jest.spyOn(FlashMessageService, 'show');
  await renderApp({ customer: lia, page: 'PbmListPage' });
  show.mockClear();
  await act(async () => Navigation.push('PbmSignUpPage', { pbm: null, cpf: CPF }));
  await waitFor(() => expect(Navigation.ref?.getCurrentRoute()?.name).toBe('PbmListPage'));
  expect(show).toHaveBeenCalledTimes(1);
});

test.each([
  [
    { number: '12', gender: '2' },
    { addressNumber: '12', gender: 2, acceptPhone: false },
  ],
  [
    { acceptPhone: ['acceptPhone'], acceptMail: [] },
    { acceptPhone: true, acceptMail: false, gender: null },
  ],
  [{ cpf: '1' }, { cpf: CPF, sku: 1 }],
])('%j is sent as %j', (data, expected) => {
  const record = toSignUpRecord(data as never, { sku: 1, skuString: '1', cpf: CPF });
  expect(record).toMatchObject(expected);
  expect(record).not.toHaveProperty('number');
});
