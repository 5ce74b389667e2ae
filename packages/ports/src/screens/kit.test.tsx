import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AccessibilityInfo, Text, TextInput } from 'react-native';
import { startPackages } from '../../testing';
import {
  addScreens,
  CustomerError,
  Field,
  Frame,
  Loaded,
  Message,
  NoConnectionError,
  StateController,
  TitleBar,
  useControllerState,
  useForm,
  useLoaded,
} from '..';

/** A package of one screen. */
const open = (Screen: () => React.JSX.Element) =>
  startPackages('Calmitov', container =>
    addScreens(container, async () => ({ Screen }), [['help/help-home', 'Screen', 'Teste']]),
  ).open('help/help-home');

it('shows what was loaded last, however late an earlier answer comes', async () => {
  const answers: ((names: string[]) => void)[] = [];
  const load = jest
    .fn(() => new Promise<string[]>(resolve => answers.push(resolve)))
    .mockRejectedValueOnce(new CustomerError('Sem conexão'));
  await open(() => (
    <Frame>
      <Loaded load={load} empty="Nada por aqui">
        {names => <Text>{names.join()}</Text>}
      </Loaded>
    </Frame>
  ));
  expect(await screen.findByRole('alert')).toHaveTextContent('Sem conexão');
  const retry = screen.getByLabelText('Tentar novamente');
  await act(async () => {
    void fireEvent.press(retry);
    void fireEvent.press(retry);
  });
  expect(screen.getByLabelText('Carregando')).toBeOnTheScreen();
  await act(async () => answers[1]?.([]));
  await act(async () => answers[0]?.(['Ana']));
  expect(screen.getByText('Nada por aqui')).toBeOnTheScreen();
});

it('keeps what was there, and what was typed into it, when a reload finds nobody', async () => {
  const load = jest.fn(async () => ['Ana']);
  let reload = () => {};
  await open(() => {
    const names = useLoaded(load);
    reload = names.retry;
    return <Loaded load={names}>{([name]) => <TextInput defaultValue={name} aria-label="Nome" />}</Loaded>;
  });
  const field = await screen.findByLabelText('Nome');
  for (const failure of [new NoConnectionError(), Object.assign(new Error('503'), { isLost: true })]) {
    load.mockRejectedValueOnce(failure);
    await act(async () => reload());
    expect(field).toBeOnTheScreen();
  }
  load.mockRejectedValueOnce(new CustomerError('Foi excluído'));
  await act(async () => reload());
  expect(screen.getByRole('alert')).toHaveTextContent('Foi excluído');
});

it('leads screen readers to how something has ended, before the names of page and bar, and then says the rest', async () => {
  const lead = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockClear();
  const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockClear();
  await open(() => (
    <Frame title="Convidar" header={<TitleBar title="Cuidador" />}>
      <Message isAlert title="Convite enviado!" text="Ana recebe um código." />
    </Frame>
  ));
  await waitFor(() => expect(say).toHaveBeenCalled(), { timeout: 2000 });
  expect(say.mock.calls).toEqual([['Ana recebe um código.', { queue: true }]]);
  expect(lead).toHaveBeenCalledTimes(1);
  expect(lead.mock.lastCall?.[0]).toMatchObject({ props: { children: 'Convite enviado!' } });
  expect(lead.mock.invocationCallOrder[0]).toBeLessThan(say.mock.invocationCallOrder[0] ?? 0);
});

it('says what is wrong with a form once the customer wants to go on', async () => {
  const send = jest.fn();
  await open(() => {
    const form = useForm({ name: '', city: 'Campinas' }, ({ name }) => ({ name: !name && 'Digite o nome' }));
    return (
      <Frame form={form} onSubmit={() => form.check() && send(form.values)}>
        <Field label="Nome" {...form.field('name')} />
        <Field label="Cidade" {...form.field('city')} />
      </Frame>
    );
  });
  const submit = () => fireEvent(screen.getByLabelText('Cidade'), 'submitEditing');
  expect(screen.queryByText('Digite o nome')).toBeNull();
  await submit();
  expect(screen.getByText('Digite o nome')).toBeOnTheScreen();
  expect(send).not.toHaveBeenCalled();
  await fireEvent.changeText(screen.getByLabelText('Nome'), 'Ana');
  await submit();
  expect(send).toHaveBeenCalledWith({ name: 'Ana', city: 'Campinas' });
});

class Counter extends StateController<{ count: number }> {
  constructor() {
    super({ count: 0 });
  }
  add() {
    this.setState({ count: this.getState().count + 1 });
  }
}

const counter = new Counter();
const Count = () => <Text>{useControllerState(counter).count}</Text>;

it('tells a state to screens and observers, and begins anew for the next ones', async () => {
  const { unmount } = await open(Count);
  const [first, second] = [jest.fn(), jest.fn()];
  counter.subscribeState(first);
  await act(async () => counter.add());
  counter.subscribeState(second);
  await act(async () => counter.add());
  expect(screen.getByText('2')).toBeOnTheScreen();
  expect([first.mock.calls, second.mock.calls]).toEqual([[[{ count: 1 }]], [[{ count: 2 }]]]);

  counter.unsubscribeState();
  await unmount();
  counter.add();
  await open(Count);
  expect(screen.getByText('0')).toBeOnTheScreen();
});
