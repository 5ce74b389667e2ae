import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { apiClient } from '../../core/clients';
import { backend, host, openProgramme, pressBack, requests } from '../../testing/programme';
import { type FormValues, findProblems } from './formValidation';

const lia = '16180339805';
const press = (text: string) => userEvent.press(screen.getByText(text));
const fill = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
const sent = (asked: string) =>
  requests.filter(request => request.asked === asked).map(({ body }) => JSON.parse(String(body)));

async function openForm(cpf = lia) {
  await openProgramme(cpf);
  await userEvent.press(await screen.findByText('Continuar sem código'));
  await screen.findByText('Preencha seus dados para participar da Zolt');
}

async function finish() {
  await userEvent.press(await screen.findByRole('checkbox', { name: /^Li e aceito/ }));
  await press('Concluir e criar minha conta Zolt');
  await screen.findByText('Insira o código de verificação');
}

async function enterCode(code: string) {
  await fill('Código de 6 dígitos', code);
  await press('Finalizar');
}

test('who is no member registers with a code of a friend, and is greeted', async () => {
  await openProgramme(lia);
  await fill('Código de indicação', '…');
  await press('Continuar com a ativação');
  expect(await screen.findByText('Código inválido')).toBeOnTheScreen();
  const friend = backend.state.customers.find(({ user }) => user.cpf === '27182818205')?.user.id;
  await fill('Código de indicação', `ZOLT${friend}`);
  await press('Continuar com a ativação');

  expect(await screen.findByDisplayValue('Andrade', {}, { timeout: 3000 })).toBeOnTheScreen();
  await fill('CEP', '01310100');
  await fireEvent(screen.getByLabelText('Participar de Calmitov & você'), 'valueChange', true);
  await press('Continuar');
  await finish();

  await enterCode('111111');
  expect(await screen.findByText('O código está incorreto')).toBeOnTheScreen();
  await enterCode('123456');
  expect(await screen.findByText('Boas-vindas à Zolt!')).toBeOnTheScreen();

  const [first, , last] = sent('POST members');
  expect(first).toMatchObject({
    CPF_c: lia,
    DateOfBirth: '1998-09-09',
    Phone_c: '5511987649877',
    PostalCode: '01310100',
    OptIn_CT_c: expect.stringMatching(/^\d{4}-.*Z$/),
    ReferredByNumber: '27182818205',
    SuppressSMS: true,
    DNA: 'fingerprint',
  });
  expect(first).not.toHaveProperty('OptIn_QU_c');
  expect(last).toMatchObject({ MFA_Code: '123456', Capability: 'sms' });
  expect(last).not.toHaveProperty('DNA');
});

test('an answer that got lost may have made a member all the same', async () => {
  await openForm();
  await fill('CEP', '01310-100');
  await press('Continuar');
  await finish();
  backend.misbehave({ operation: '/app/v3/zolt/members', kind: 'cut' });
  await enterCode('123456');
  expect(await screen.findByText('Boas-vindas à Zolt!')).toBeOnTheScreen();
});

test('the programme may ask for a code under any status', async () => {
  await openForm();
  await fill('CEP', '01310-100');
  await press('Continuar');
  await screen.findByText('Aceitar regulamentos da Zolt:');
  const held = { status: 202, headers: {}, data: { Fraud: false, Authorized: false, Token: 'held' } };
  jest.spyOn(apiClient, 'post').mockResolvedValueOnce(held);
  await finish();
});

test('the third wrong code stops for five minutes', async () => {
  await openForm();
  await fill('CEP', '01310-100');
  await press('Continuar');
  await finish();
  for (const code of ['111111', '222222']) {
    await enterCode(code);
    await screen.findByText('O código está incorreto');
  }
  await enterCode('333333');
  expect(await screen.findByRole('button', { name: 'Tentar novamente em 05:00' })).toBeDisabled();
});

test('what is wrong stands beside its field until it is changed', async () => {
  await openForm();
  await press('Continuar');
  expect(screen.getByText('O campo CEP é obrigatório')).toBeOnTheScreen();
  await fill('CEP', '01310-100');
  expect(screen.queryByText('O campo CEP é obrigatório')).toBeNull();
  await fill('E-mail', 'caetano@exemplo.com');
  await press('Continuar');
  expect(await screen.findByText(/^O e-mail informado já está cadastrado/)).toBeOnTheScreen();
});

test('back leads through the steps, and from the first to the shop', async () => {
  await openForm();
  await act(pressBack);
  await waitFor(() => expect(screen.getByText('Continuar sem código')).toBeOnTheScreen());
  await act(pressBack);
  expect(host.onGoBack).toHaveBeenCalledTimes(1);
});

const right: FormValues = {
  cpf: '123.456.789-09',
  name: 'Ana',
  lastName: 'Conceição',
  dateOfBirthday: '29/02/2000',
  phone: '(11) 99999-9998',
  email: 'ana.c@exemplo.com.br',
  cep: '01310-100',
};

function sixteenYearsAgo(days: number): string {
  const day = new Date();
  day.setFullYear(day.getFullYear() - 16);
  day.setDate(day.getDate() + days);
  return day.toLocaleDateString('pt-BR');
}

test.each<[Partial<FormValues>, boolean]>([
  [{}, true],
  [{ cpf: '123.456.789-00' }, false],
  [{ name: 'J ' }, false],
  [{ name: 'Jo1' }, true],
  [{ name: 'J1' }, false],
  [{ dateOfBirthday: sixteenYearsAgo(0) }, true],
  [{ dateOfBirthday: sixteenYearsAgo(1) }, false],
  [{ dateOfBirthday: '29/02/2001' }, false],
  [{ dateOfBirthday: '01/01/1900' }, false],
  [{ phone: '(11) 9999-9999' }, false],
  [{ phone: '(11) 99999-9999' }, false],
  [{ email: 'ana@exemplo' }, false],
  [{ email: 'ana @exemplo.com' }, false],
  [{ cep: '11111-111' }, false],
  [{ cep: '1234' }, false],
  [{ cep: '01310-100/../x' }, false],
])('a form with %j is right: %s', (change, isRight) => {
  expect(Object.keys(findProblems({ ...right, ...change }))).toEqual(isRight ? [] : Object.keys(change));
});
