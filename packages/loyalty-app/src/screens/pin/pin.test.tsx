/*
 * Drives the PIN screens through the programme's own app against a test backend, as a member
 * would: by typing, pressing and going back. The tests check the words on the screen, the open
 * route and, in the first one, the PIN the backend holds. The helpers find controls by their
 * Portuguese labels, so a change of wording has to be made here too.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { navigate, navigationRef } from '../../core/navigation';
import { backend, openOwnApp, pressBack, teodoro } from '../../testing/programme';

const openScreen = () => navigationRef.getCurrentRoute()?.name;
/**
 * Goes from cpf to customer id to loyalty account. An unknown cpf falls back to id 0, and a
 * missing account gives undefined, just like an account without a PIN.
 */
const pinOf = (cpf: string) => {
  const customer = backend.state.customers.find(({ user }) => user.cpf === cpf);
  return backend.state.loyaltyAccounts.get(customer?.user.id ?? 0)?.pin;
};

const type = (pin: string) => fireEvent.changeText(screen.getByLabelText('Senha de 4 dígitos'), pin);
const press = (text: string) => fireEvent.press(screen.getByText(text));

/** Opens one of the PIN's screens in the programme's own app. */
const open = (name: string, cpf?: string) => openOwnApp('PIN', { screen: name }, cpf);

/**
 * Nothing is pressed after the second entry: typing the full confirmation submits it. A different
 * second value tests a mismatch.
 */
async function choose(pin: string, confirmed = pin) {
  await type(pin);
  await press('Continuar');
  await type(confirmed);
}

test('a member without a PIN is led to one, and it holds', async () => {
  await open('PINOnboarding', teodoro);
  await act(async () => navigate('PIN', { screen: 'PINCreate' }));
  // A PIN such as 1234 is turned down before the confirmation, so the button to go on isn't there.
  await type('1234');
  expect(screen.queryByText('Continuar')).toBeNull();
  await choose('9146', '9147');
  expect(screen.getByText('As senhas não coincidem.')).toBeOnTheScreen();
  expect(pinOf(teodoro)).toBeUndefined();
  // The first entry, 9146, outlives the mismatch, so the confirmation alone is typed again.
  await type('9146');
  expect(await screen.findByText('Senha de 4 dígitos criada com sucesso!')).toBeOnTheScreen();
  expect(pinOf(teodoro)).toBe('9146');
  await act(pressBack);
  expect(openScreen()).toBe('HomePage');
});

test('a member looks at their PIN, is refused the same again, and chooses another', async () => {
  await open('PINEdit');
  await fireEvent.press(await screen.findByLabelText('Mostrar senha'));
  // The PIN held is 2580, as the refusal further down shows, so an 8 on the screen means its
  // digits are visible.
  expect(await screen.findByText('8')).toBeOnTheScreen();
  await press('Alterar senha');
  await choose('2580');
  expect(await screen.findByText('A nova senha deve ser diferente da anterior')).toBeOnTheScreen();
  await press('Tentar novamente');
  // After this refusal the member starts over with an empty field, whereas after the server errors
  // below the confirmation alone is repeated.
  expect(screen.getByLabelText('Senha de 4 dígitos')).toHaveDisplayValue('');
  backend.misbehave({ operation: '/app/v3/pin/', kind: 'http', status: 500, times: 2 });
  await choose('9146');
  await fireEvent.press(await screen.findByText('Tentar novamente'));
  await type('9146');
  expect(await screen.findByText('Senha de 4 dígitos alterada com sucesso!')).toBeOnTheScreen();
});

test('where the programme wants a code, the PIN is shown and changed after it', async () => {
  backend.state.settings.loyaltyCheck = 'code';
  const typeCode = async (code: string) => {
    await fireEvent.changeText(await screen.findByLabelText('Código de 6 dígitos'), code);
    await press('Finalizar');
  };
  await open('PINEdit');
  await fireEvent.press(await screen.findByLabelText('Mostrar senha'));
  // A wrong code leaves the member where they are, and the next one can be typed straight away.
  await typeCode('000000');
  expect(await screen.findByText('O código está incorreto')).toBeOnTheScreen();
  await typeCode('123456');
  expect(await screen.findByText('8')).toBeOnTheScreen();
  expect(openScreen()).toBe('PINEdit');

  await press('Alterar senha');
  await choose('9146');
  // The code given for looking at the PIN doesn't cover changing it, so it is asked for again.
  await typeCode('123456');
  expect(await screen.findByText('Senha de 4 dígitos alterada com sucesso!')).toBeOnTheScreen();
  expect(openScreen()).toBe('PINSuccess');
});

test('while the programme is being maintained its own page says so, and the PIN can be confirmed afterwards', async () => {
  await open('PINCreate');
  await screen.findByText('Crie sua senha abaixo');
  backend.misbehave({ operation: '/app/v3/pin/', kind: 'http', status: 503 });
  await choose('9146');
  await waitFor(() => expect(openScreen()).toBe('Maintenance'));
  // One entry is enough after the maintenance page, which shows that the PIN chosen before it was
  // kept.
  await act(async () => navigate('PIN'));
  await type('9146');
  expect(await screen.findByText('Senha de 4 dígitos alterada com sucesso!')).toBeOnTheScreen();
});
