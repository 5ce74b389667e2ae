import { act, render } from '@testing-library/react-native';
import { AccessibilityInfo, type HostInstance, Text, TextInput } from 'react-native';
import { Announced } from './Announced';
import { InFrontContext } from './InFrontContext';
import { useTitleFocus, useTitleToCome } from './useTitleFocus';

const Title = ({ text }: { text?: string }) => <Text ref={useTitleFocus(text)}>{text}</Text>;
const DrawnAnew = ({ text }: { text: string }) => (
  <Text key={text} ref={useTitleFocus()}>
    {text}
  </Text>
);
const Page = ({ isInFront = true, titles }: { isInFront?: boolean; titles: string[] }) => (
  <InFrontContext value={isInFront}>
    {titles.map((text, place) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a title that changes stays the same view
      <Title key={place} text={text} />
    ))}
  </InFrontContext>
);

const heard: unknown[] = [];
const read = (view: HostInstance) =>
  heard.push((view as unknown as { props: { children: string } }).props.children);
beforeEach(() => {
  jest.useFakeTimers();
  heard.length = 0;
  jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockImplementation(read);
  jest
    .spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions')
    .mockImplementation(text => heard.push(text));
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});
const pass = () => act(async () => jest.advanceTimersByTime(1000));

test('a title takes the focus once its page is in front, and not at each return', async () => {
  const { rerender } = await render(<Page isInFront={false} titles={['Cesta']} />);
  await pass();
  expect(heard).toEqual([]);
  for (const isInFront of [true, false, true]) {
    await rerender(<Page isInFront={isInFront} titles={['Cesta']} />);
    await pass();
  }
  expect(heard).toEqual(['Cesta']);
});

test('of the titles of an opening page the last one does; one that comes later or changes, too', async () => {
  const { rerender } = await render(<Page titles={['Vacinas', 'Escolha a loja']} />);
  await pass();
  await rerender(<Page titles={['Vacinas', 'Escolha o dia']} />);
  await pass();
  for (const isInFront of [false, true])
    await rerender(<Page isInFront={isInFront} titles={['Vacinas', 'Escolha o dia']} />);
  await pass();
  expect(heard).toEqual(['Escolha a loja', 'Escolha o dia']);
});

const Opening = () => {
  useTitleToCome();
  return null;
};
const Notice = ({ text }: { text: string }) => (
  <Announced>
    <Text>{text}</Text>
  </Announced>
);

test('what is announced while a page opens comes after the title that the page draws then', async () => {
  const page = (titles: string[], isOpening: boolean) => (
    <>
      {isOpening && <Opening />}
      <Page titles={titles} />
      <Notice text="Sua sessão expirou" />
    </>
  );
  const { rerender } = await render(page(['Conta'], true));
  await pass();
  expect(heard).toEqual([]);
  await rerender(page(['Conta', 'Entre na sua conta'], false));
  await pass();
  expect(heard).toEqual(['Entre na sua conta', 'Sua sessão expirou']);
});

test.each([
  ['is covered meanwhile', false, 100],
  ['never finishes opening', true, 4000],
])('a page that %s holds up no announcement', async (_what, isInFront, time) => {
  const page = (isPageInFront: boolean, text: string) => (
    <>
      <InFrontContext value={isPageInFront}>
        <Opening />
      </InFrontContext>
      <Notice text={text} />
    </>
  );
  const { rerender } = await render(page(true, 'Sem conexão'));
  await rerender(page(isInFront, 'Sem conexão'));
  await act(async () => jest.advanceTimersByTime(time));
  expect(heard).toEqual(['Sem conexão']);
  await rerender(page(isInFront, 'De volta'));
  expect(heard).toEqual(['Sem conexão', 'De volta']);
});

test('a title whose view gives way to another one on the way is found', async () => {
  const { rerender } = await render(<DrawnAnew text="Indique e ganhe" />);
  await rerender(<DrawnAnew text="Indique e ganhe 500 zolt" />);
  await pass();
  expect(heard).toEqual(['Indique e ganhe 500 zolt']);
});

test('a field that opens with the keyboard keeps it', async () => {
  const focused = jest.spyOn(TextInput.State, 'currentlyFocusedInput');
  await render(<Page titles={['Código']} />);
  focused.mockReturnValue({} as HostInstance);
  await pass();
  expect(heard).toEqual([]);
});

test('what is announced meanwhile comes after the title, or without it when the page goes', async () => {
  const failure = (text: string) => (
    <Announced>
      <Text>{text}</Text>
    </Announced>
  );
  const { rerender } = await render(
    <>
      <Page titles={['Pedidos']} />
      {failure('Sem conexão')}
    </>,
  );
  expect(heard).toEqual([]);
  await pass();
  expect(heard).toEqual(['Pedidos', 'Sem conexão']);
  await rerender(
    <>
      <Page titles={['Ofertas']} />
      {failure('Sessão encerrada')}
    </>,
  );
  await rerender(failure('Sessão encerrada'));
  await pass();
  expect(heard.slice(2)).toEqual(['Sessão encerrada']);
});
