import { act, fireEvent, screen } from '@testing-library/react-native';
import { useShortMessage } from '@zq-bc/ports';
import { createRef } from 'react';
import { Text } from 'react-native';
import { Container } from '~/app/core/container';
import { LogService } from '~/app/core/logging';
import {
  FlashMessageDuration,
  type FlashMessageParams,
  FlashMessageService,
  FlashMessageType,
} from '~/app/core/messages';
import { Localized } from '~/app/core/texts';
import { renderComponent } from '~/testing/renderComponent';
import { FlashMessage, type FlashMessageHandle } from '.';

const log = { logError: jest.fn(), eventCustom: jest.fn() };
const show = (params: FlashMessageParams, delayed?: boolean) =>
  act(async () => FlashMessageService.show(params, delayed));
const wait = (ms: number) => act(async () => jest.advanceTimersByTime(ms));
const isShown = (text: string) => screen.queryByText(text) !== null;

const Notice = () => (useShortMessage(true) ? <Text>Copiado</Text> : null);

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  Container.set(LogService, log as unknown as LogService);
});
afterEach(() => jest.useRealTimers());

test.each([
  [{}, 3000],
  [{ messageDuration: 0 }, 3000],
  [{ link: 'Ver', onLinkTap: jest.fn() }, 4000],
  [{ messageDuration: 800 }, 800],
])('%j stays for %d ms and then fades', async (params, duration) => {
  await renderComponent(<FlashMessage />);
  await show({ message: 'Pronto', ...params });
  await wait(duration + 299);
  expect(isShown('Pronto')).toBe(true);
  await wait(1);
  expect(isShown('Pronto')).toBe(false);
});

test('a newer message replaces the first and has its own full time', async () => {
  await renderComponent(<FlashMessage />);
  await show({ message: 'Primeira' });
  await wait(2000);
  await show({ message: 'Segunda' });
  expect(isShown('Primeira')).toBe(false);
  await wait(3000);
  expect(isShown('Segunda')).toBe(true);
  await wait(300);
  expect(isShown('Segunda')).toBe(false);
});

test('a message that comes while the last one closes is kept', async () => {
  await renderComponent(<FlashMessage />);
  await show({ message: 'Primeira', messageDuration: FlashMessageDuration.Indefinite });
  await wait(60_000);
  await fireEvent.press(screen.getByLabelText('Fechar aviso'));
  await wait(200);
  await show({ message: 'Segunda' });
  await wait(200);
  expect(isShown('Segunda')).toBe(true);
});

test('a page that gained the focus three times shows and logs a message once', async () => {
  const banner = createRef<FlashMessageHandle>();
  await renderComponent(<FlashMessage ref={banner} />);
  for (let focus = 0; focus < 3; focus += 1) banner.current?.registerStateChange();
  await show({ message: 'Sem conexão', type: FlashMessageType.Error });
  expect(screen.getAllByText('Sem conexão')).toHaveLength(1);
  expect(log.logError).toHaveBeenCalledTimes(1);
  expect(log.logError).toHaveBeenCalledWith('FlashMessage--Sem conexão', '', expect.any(Object));
});

test('a delayed message is neither logged nor shown before its time', async () => {
  await renderComponent(<FlashMessage />);
  await show({ message: 'Salvo' }, true);
  await wait(299);
  expect([isShown('Salvo'), log.eventCustom.mock.calls.length]).toEqual([false, 0]);
  await wait(1);
  expect([isShown('Salvo'), log.eventCustom.mock.calls.length]).toEqual([true, 1]);
});

test('the link acts and closes the message', async () => {
  const onLinkTap = jest.fn();
  await renderComponent(<FlashMessage />);
  await show({ message: 'Adicionado', link: 'Ver cesta', onLinkTap });
  await fireEvent.press(screen.getByLabelText('Botão Ver cesta'));
  await wait(300);
  expect(onLinkTap).toHaveBeenCalledTimes(1);
  expect(isShown('Adicionado')).toBe(false);
});

test('of messages from different sides only the newest shows, above the bar at the foot of its page', async () => {
  const page = (hasNotice: boolean) => (
    <>
      <FlashMessage floor={90} />
      {hasNotice && <Notice />}
    </>
  );
  const { rerender } = await renderComponent(page(false));
  await show({ message: 'Sem conexão', messageDuration: FlashMessageDuration.Indefinite, offsetHeight: 1 });
  expect(screen.getByTestId(Localized.strings.components.flashMessage.containerTestID)).toHaveStyle({
    bottom: 90,
  });
  await rerender(page(true));
  expect([isShown('Sem conexão'), isShown('Copiado')]).toEqual([false, true]);
  await show({ message: 'Sem conexão' });
  expect([isShown('Sem conexão'), isShown('Copiado')]).toEqual([true, false]);
});
