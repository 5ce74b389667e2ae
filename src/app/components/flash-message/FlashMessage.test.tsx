import { act, fireEvent, renderHook, screen } from '@testing-library/react-native';
import { InFrontContext } from '@zq-bc/design-system';
import { useShortMessage, useSubmission } from '@zq-bc/ports';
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
import { DueMessage, FlashMessage, type FlashMessageHandle } from '.';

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

test('an error stays until it is closed, a long text as long as it takes to read', async () => {
  await renderComponent(<FlashMessage />);
  await show({ message: 'Peça um novo código', type: FlashMessageType.Error });
  await wait(600_000);
  await fireEvent.press(screen.getByLabelText('Fechar aviso'));
  await wait(300);
  expect(isShown('Peça um novo código')).toBe(false);
  const long = 'Avisamos por e-mail assim que o produto voltar às lojas perto de você. '.repeat(2);
  await show({ message: long });
  await wait(8000);
  expect(screen.queryByText(/Avisamos/)).not.toBeNull();
  await wait(3000);
  expect(screen.queryByText(/Avisamos/)).toBeNull();
});

test('what the customer must do stands on the page in front, through other messages, until it is done', async () => {
  const page = (isInFront: boolean) => (
    <InFrontContext value={isInFront}>
      <DueMessage onHeight={jest.fn()} />
      <FlashMessage />
    </InFrontContext>
  );
  await renderComponent(
    <>
      {page(false)}
      {page(true)}
    </>,
  );
  await show({ message: 'Confira se deu certo', due: 'RemoveAddress' });
  await wait(100);
  await show({ message: 'Copiado' });
  await wait(600_000);
  expect(screen.getAllByText('Confira se deu certo')).toHaveLength(1);
  await act(async () => FlashMessageService.settle('UpdateAddress'));
  expect(isShown('Confira se deu certo')).toBe(true);
  await act(async () => FlashMessageService.settle('RemoveAddress'));
  expect(isShown('Confira se deu certo')).toBe(false);
});

test.each([
  ['before its message', 100],
  ['while its page comes to the front', 310],
])('what is done %s is asked of nobody', async (_when, ms) => {
  await renderComponent(<DueMessage onHeight={jest.fn()} />);
  await show({ message: 'Confira se deu certo', due: 'AddCartProducts' }, true);
  await wait(ms);
  await act(async () => FlashMessageService.settle('AddCartProducts'));
  await wait(1000);
  expect(isShown('Confira se deu certo')).toBe(false);
});

test('the message of a failure goes when it is tried again', async () => {
  const { result } = await renderHook(() => useSubmission());
  await renderComponent(<FlashMessage />);
  await show({ message: 'Não foi possível salvar', type: FlashMessageType.Error });
  await act(async () => result.current[1](async () => {}));
  expect(isShown('Não foi possível salvar')).toBe(false);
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
