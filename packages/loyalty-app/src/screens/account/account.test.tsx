/*
 * Drives the account screens through the running app against a simulated backend. openProgramme
 * starts inside a partner's shop and openOwnApp in the own app, each at a given screen. Tests of
 * failures call backend.misbehave before the press whose request it should hit. What was really
 * sent is read back from the recorded requests through changes, which counts only POSTs to the
 * member's record, so the GET that validates an e-mail or phone doesn't show up there.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { navigate } from '../../core/navigation';
import {
  arriveAt,
  backend,
  caetano,
  openOwnApp,
  openProgramme,
  pressBack,
  requests,
  startOwnApp,
} from '../../testing/programme';

const press = (name: string) => fireEvent.press(screen.getByText(name));
const pressRow = async (testID: string) => fireEvent.press(await screen.findByTestId(testID));

/** Each change of the member's record that went out, without the proof of who they are */
const changes = () =>
  requests
    .filter(({ asked }) => asked.startsWith(`POST members/${caetano}/`))
    .map(({ body }) => ({ ...JSON.parse(String(body)), Dna: undefined }));

/**
 * Makes saving the record answer with status 500. The tests below rely on it being used up by one
 * attempt, since the next one succeeds without any reset.
 */
const failToSave = () =>
  backend.misbehave({ operation: `/app/v3/zolt/members/${caetano}/P`, kind: 'http', status: 500 });

describe('the account menu', () => {
  test('inside a shop leads to the own app, or to its page in the store', async () => {
    await openProgramme(caetano, 'MyAccount');
    await screen.findByText('Caetano Rocha');
    expect(screen.queryByTestId('MyAccount Endereços')).toBeNull();

    // Only the first call is rejected, as on a phone without the app. useOwnApp then opens the
    // store page, which is why two calls are expected.
    const open = jest.spyOn(Linking, 'openURL').mockRejectedValueOnce(new Error('not installed'));
    await pressRow('MyAccount Acesse o app Zolt');
    await waitFor(() => expect(open).toHaveBeenCalledTimes(2));
    // Each call is recorded as a list of arguments; flat turns the two lists into one, in the
    // order of the calls.
    expect(open.mock.calls.flat()).toEqual(['zolt://home', expect.stringContaining('apps.apple.com')]);
  });

  test.each([
    ['is back at the home', 200, 'Home'],
    ['reads when that has failed', 500, 'GenericError'],
  ])('of the own app signs the member out, who %s', async (_, status, expected) => {
    await openOwnApp('MyAccount');
    // With 200 the backend is left to answer normally; only the other case needs a failure set up.
    if (status !== 200) backend.misbehave({ operation: '/app/v3/zolt/logOut', kind: 'http', status });
    await pressRow('MyAccount Sair da conta');
    // More than one button can bear this name once the row has been pressed, so the last one is
    // taken.
    await fireEvent.press(screen.getAllByRole('button', { name: 'Sair da conta' }).at(-1) as never);
    await arriveAt(expected);
  });
});

describe('the profile', () => {
  test('is only shown inside a shop', async () => {
    await openProgramme(caetano, 'Profile');
    expect(await screen.findByText('CPF nº 271.828.182-05')).toBeOnTheScreen();
    expect(screen.getByText('+55 (11) 9 8765-0988')).toBeOnTheScreen();
    // The row is there but locked, because the partner isn't the programme itself.
    expect(screen.getByTestId('Profile Celular')).toBeDisabled();
  });

  test.each([
    {
      row: 'Email',
      label: 'Novo e-mail',
      refused: ['a@b.c', 'caetano@exemplo.com', 'marina@exemplo.com'],
      message: 'E-mail inválido ou já cadastrado. Tente novamente.',
      typed: 'rocha@exemplo.com',
      sent: { Email_c: 'rocha@exemplo.com' },
      shown: 'rocha@exemplo.com',
    },
    {
      row: 'Celular',
      label: 'Novo celular',
      refused: ['(11) 8765-4321', '(11) 81234-5678', '(11) 99999-9999'],
      message: 'Celular inválido ou já cadastrado. Tente novamente.',
      typed: '(21) 98877-6655',
      sent: { Phone_c: '21988776655' },
      shown: '+55 (21) 9 8877-6655',
    },
  ])('takes a new "$row" that nobody else has', async ({ row, label, refused, message, ...change }) => {
    await openOwnApp('Profile');
    await pressRow(`Profile ${row}`);
    for (const typed of refused) {
      await fireEvent.changeText(await screen.findByLabelText(label), typed);
      // New text must clear the message of the round before; otherwise the check after the press
      // could pass on a leftover.
      expect(screen.queryByText(message)).toBeNull();
      await press('Confirmar e continuar');
      expect(await screen.findByText(message)).toBeOnTheScreen();
    }
    // A refused value must stop before the update, so nothing may have been posted so far.
    expect(changes()).toEqual([]);

    await fireEvent.changeText(screen.getByLabelText(label), change.typed);
    await press('Confirmar e continuar');
    expect(await screen.findByText(change.shown)).toBeOnTheScreen();
    await arriveAt('Profile');
    // The phone travels without the country code: "(21) 98877-6655" becomes 5521988776655 for the
    // check, and its first two digits are cut off for sending. toEqual ignores the undefined Dna.
    expect(changes()).toEqual([change.sent]);
  });

  test('says when a change was not saved, and takes it at the next try', async () => {
    await openOwnApp('UpdateProfileInfo', { type: 'gender', title: 'Alterar gênero' });
    await press('Não listado');
    // A gender needs no validation request, so the save is the first request of this change that
    // can fail.
    failToSave();
    await press('Confirmar e continuar');
    await arriveAt('GenericError');
    // This leads back to the form and sends nothing by itself, hence the second press on the
    // confirm button. The choice made before must still be there.
    await press('Tentar novamente');
    await press('Confirmar e continuar');
    await arriveAt('Profile');
    expect(screen.getByText('Não listado')).toBeOnTheScreen();
  });
});

test('who changes something stays until they have heard how it ended', async () => {
  await openOwnApp('UpdateProfileInfo', { type: 'gender', title: 'Alterar gênero' });
  await press('Não listado');
  // The late answer leaves time to press back while isSaving is true. The form has to hold its
  // place, because update moves on to the profile only if the screen still has focus.
  backend.misbehave({ operation: `/app/v3/zolt/members/${caetano}/P`, kind: 'late', delay: 200 });
  await press('Confirmar e continuar');
  await act(pressBack);
  await arriveAt('Profile');
});

test.each([
  ['is lost', 'cut'],
  ["is a gateway's", 'http'],
] as const)('a change whose answer %s counts once the record has it', async (_, kind) => {
  await openOwnApp('UpdateProfileInfo', { type: 'phone', title: 'Alterar celular' });
  await fireEvent.changeText(await screen.findByLabelText('Novo celular'), '(21) 98877-6655');
  backend.misbehave({ operation: `/app/v3/zolt/members/${caetano}/P`, kind, status: 504 });
  const user = backend.state.customers.find(({ user }) => user.cpf === caetano)?.user;
  // In the "http" case the record is given the new number by hand, so the 504 arrives although the
  // change is in place.
  if (user && kind === 'http') user.phoneMobile = '21988776655';
  await press('Confirmar e continuar');
  await arriveAt('Profile');
  expect(await screen.findByText('+55 (21) 9 8877-6655')).toBeOnTheScreen();
  // The app has to find the change in the record rather than send it a second time.
  expect(changes()).toHaveLength(1);
});

test('visitors who follow a link to the account see the home', async () => {
  await startOwnApp();
  // Navigates from outside the screens, as a link would, with nobody signed in.
  await act(async () => navigate('MyAccount'));
  expect(await screen.findByText('Criar conta')).toBeOnTheScreen();
  expect(screen.queryByText('Sair da conta')).toBeNull();
});

describe('the postal code', () => {
  // Waits for the field, which may not be there yet when the screen has just opened.
  const type = async (cep: string) => fireEvent.changeText(await screen.findByTestId('inputCep'), cep);
  const button = () => screen.getByTestId('btn Salvar alteração');

  // The empty text and a single repeated digit each get a message of their own. Seven digits are
  // merely incomplete, so isValidCep reports no error, yet the button has to stay disabled.
  test.each([
    ['', 'O campo CEP é obrigatório'],
    ['11111-111', 'O CEP informado é inválido. Por favor, preencha novamente'],
    ['0131010', undefined],
  ])('"%s" can\'t be saved', async (cep, message) => {
    await openOwnApp('Address');
    await type(cep);
    expect(button()).toBeDisabled();
    if (message) expect(screen.getByText(message)).toBeOnTheScreen();
  });

  test('is refused where nobody knows it', async () => {
    await openOwnApp('Address');
    // Five zeros and three ones aren't one repeated digit, so the check while typing lets the code
    // pass and the refusal comes only after the press.
    await type('00000111');
    await fireEvent.press(button());
    expect(await screen.findByText(/^O CEP informado é inválido/)).toBeOnTheScreen();
    expect(changes()).toEqual([]);
  });

  test('is saved, and leads back to the menu', async () => {
    await openOwnApp('Address');
    await type('01310200');
    failToSave();
    await fireEvent.press(button());
    await arriveAt('GenericError');
    await press('Tentar novamente');

    // Nothing is typed again: the postal code must have survived the failed attempt.
    await fireEvent.press(button());
    expect(await screen.findByText('Salvo!')).toBeOnTheScreen();
    // Compares the last change only, as the attempt that failed may be in the list too.
    expect(changes().at(-1)).toEqual({ PostalCode: '01310200' });
    await arriveAt('MyAccount');
  });
});
