import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { issueToken } from '../../../../../backend/tokens';
import { backend, caetano, requests } from '../../testing/programme';
import { CodeInput } from './CodeInput';
import { PinViewer } from './PinViewer';
import { ZoltAuth } from './ZoltAuth';
import { ZoltContext, ZoltInternalContextProvider } from './ZoltContext';

function credentialsOf(cpf: string) {
  const customer = backend.state.customers.find(({ user }) => user.cpf === cpf);
  const token = issueToken('loyalty', String(customer?.user.id), 3_600_000);
  return { authorization: `Bearer ${token}`, originApp: 'CT', subscriptionKey: 'key' };
}

const typeCode = async (code: string) => {
  for (const [index, digit] of [...code].entries())
    await fireEvent.changeText(screen.getByLabelText(`${index + 1}º número`), digit);
};

const openCard = () => render(<ZoltAuth credentials={credentialsOf(caetano)} memberNumber={caetano} />);
const pressEye = async () => fireEvent.press(await screen.findByLabelText('Visualizar código.'));

test('a known device shows the PIN, and hides it again without another request', async () => {
  await openCard();
  await pressEye();
  expect(await screen.findByLabelText('2580')).toBeOnTheScreen();
  const asked = requests.length;
  await fireEvent.press(screen.getByLabelText('Esconder código.'));
  expect(screen.queryByLabelText('2580')).toBeNull();
  await pressEye();
  expect(screen.getByLabelText('2580')).toBeOnTheScreen();
  expect(requests).toHaveLength(asked);
});

test('an unknown device shows the PIN for the code that was sent, and three wrong ones are too many', async () => {
  backend.state.settings.loyaltyCheck = 'code';
  const { unmount } = await openCard();
  await pressEye();
  expect(await screen.findByText('Você recebeu um número de 6 dígitos por SMS')).toBeOnTheScreen();
  await typeCode('000000');
  expect(await screen.findByText('O código está incorreto')).toBeOnTheScreen();
  expect(screen.getByLabelText('1º número')).toHaveDisplayValue('');
  await typeCode('123456');
  expect(await screen.findByLabelText('2580')).toBeOnTheScreen();
  await unmount();

  await openCard();
  await pressEye();
  await screen.findByLabelText('1º número');
  for (let tries = 0; tries < 3; tries++) {
    await typeCode('000000');
    await screen.findByText(/O código está incorreto|Você excedeu/);
  }
  expect(
    await screen.findByText(/^Tente novamente em (5 minutos|4 minutos e \d+ segundos) ou/),
  ).toBeOnTheScreen();
});

test('who gets codes on somebody else’s phone tells the help centre', async () => {
  backend.state.settings.loyaltyCheck = 'code';
  await openCard();
  await pressEye();
  await fireEvent.press(await screen.findByText('Não conheço esse número'));
  expect(await screen.findByText(/^Sua solicitação 2026-\d+ foi enviada/)).toBeOnTheScreen();
});

test('a screen of its own puts the flow together from the parts', async () => {
  backend.state.settings.loyaltyCheck = 'code';
  const told = {
    onError: jest.fn(),
    onExceededTries: jest.fn(),
    onCodeExpired: jest.fn(),
    onSuccess: jest.fn(),
  };
  const onAuth = jest.fn();
  const flow = (part: ReactNode) => (
    <ZoltContext
      value={{ environment: 'staging', credentials: credentialsOf(caetano), memberNumber: caetano }}
    >
      <ZoltInternalContextProvider>{part}</ZoltInternalContextProvider>
    </ZoltContext>
  );
  const viewer = <PinViewer key="viewer" {...told} onAuth={onAuth} />;
  const { rerender } = await render(flow(viewer));
  await pressEye();
  await waitFor(() => expect(onAuth).toHaveBeenCalledTimes(1));
  await rerender(flow(<CodeInput key="code" {...told} />));
  await typeCode('123456');
  await screen.findByLabelText('1º número');
  expect(told.onSuccess).toHaveBeenCalledWith('2580');
  await rerender(flow(viewer));
  await pressEye();
  expect(screen.getByLabelText('2580')).toBeOnTheScreen();

  jest.spyOn(console, 'error').mockImplementation(() => {});
  await expect(render(<PinViewer {...told} onAuth={onAuth} environment="staging" />)).rejects.toThrow(
    'credentials must be provided by either context or parameters.',
  );
});
