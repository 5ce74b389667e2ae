import { act, fireEvent, screen } from '@testing-library/react-native';
import type { PackageMain } from '@zq-bc/ports';
import { startPackages } from '@zq-bc/ports/testing';
import business from '@zq-bc-benefit/business-impl';
import screens from '.';

const card = {
  clientId: 7,
  cardNumber: 605281000105,
  companyName: 'Aurora',
  cardColor: 'Verde',
  onlineCheckout: true,
};
const other = { ...card, clientId: 8, cardNumber: 605281000106, companyName: 'Vida Plena' };
const storeCard = {
  ...card,
  clientId: 9,
  cardNumber: 605281000107,
  companyName: 'Porto',
  onlineCheckout: false,
};

/** The back end with two cards, and what the app does for the package. */
function start({ isIntroductionOn = false, activeId = 0 } = {}) {
  let active = activeId;
  const kept = new Map<string, unknown>();
  const host: PackageMain = container => {
    container.single('CacheStore', () => {
      const set = async (key: string, value: unknown) => void kept.set(key, value);
      return { set, get: async (key: string) => kept.get(key) } as never;
    });
  };
  const app = startPackages('Calmitov', host, business, screens);
  app.getFlag.mockReturnValue({ asBoolean: isIntroductionOn, asNumber: 0, asString: '' });
  app.ask.mockImplementation(async (path, variables) => {
    const { clientId } = (variables ?? {}) as { clientId?: number };
    if (path === 'BenefitRepository.activate') {
      active = clientId ?? 0;
      return { activeBenviraCard: { activeCard: { clientId } } };
    }
    if (path === 'BenefitRepository.disable') {
      active = 0;
      return { disabledBenviraCard: true };
    }
    const cards = [card, other, storeCard].map(one => ({ ...one, cardDefault: one.clientId === active }));
    return { getBenviraUserInfos: { cards, activeCard: active ? { clientId: active } : null } };
  });
  const asked = (name: string) =>
    app.ask.mock.calls.filter(([path]) => path === `BenefitRepository.${name}`).length;
  return { ...app, asked, ...app.navigator };
}

it('switches one card on, however often it is tapped', async () => {
  const { open, asked, navigate } = start();
  await open('benefit/home');
  const button = await screen.findByLabelText('Clique para ativar o seu benefício Aurora');
  await act(async () => {
    void fireEvent.press(button);
    void fireEvent.press(button);
  });
  await screen.findByLabelText(/Seu beneficio Aurora está ativo/);
  expect([asked('activate'), asked('getBenefits')]).toEqual([1, 1]);
  expect(navigate).toHaveBeenCalledWith('benefit/activate', {
    hasError: false,
    benefit: expect.objectContaining({ clientId: 7 }),
  });
});

it('names no company where a card has none', async () => {
  const { open, ask } = start();
  const cards = [{ ...card, companyName: null, cardDefault: false }];
  ask.mockResolvedValue({ getBenviraUserInfos: { cards, activeCard: null } });
  await open('benefit/home');
  await screen.findByLabelText('Clique para ativar o seu benefício');
  expect(screen.queryByLabelText(/null/)).toBeNull();
});

it('opens the introduction first, until it is skipped in this visit or finished for good', async () => {
  const { open, addToStack, container } = start({ isIntroductionOn: true });
  const enter = async () => {
    addToStack.mockClear();
    const { unmount } = await open('benefit/home');
    await act(async () => {});
    return { unmount, opened: addToStack.mock.calls.map(([route]) => route) };
  };
  const marks = container.inject('BenefitCacheStoreController');
  const first = await enter();
  expect(first.opened).toEqual(['benefit/onboarding']);
  await marks.setSkippedOnboarding(true);
  expect(await container.inject('BenefitController').getBenefitList()).toBe(false);
  await first.unmount();

  const second = await enter();
  expect(second.opened).toEqual(['benefit/onboarding']);
  await second.unmount();
  await marks.setOnboardingCompleted();
  expect((await enter()).opened).toEqual([]);
});

it('asks before it switches the active card off, and leaves no question behind', async () => {
  const { open, asked, addToStack, endFlow } = start({ isIntroductionOn: true, activeId: 7 });
  await open('benefit/home');
  await fireEvent.press(await screen.findByLabelText(/Seu beneficio Aurora está ativo/));
  const [route, params] = addToStack.mock.calls[0] ?? [];
  expect([route, asked('disable')]).toEqual(['benefit/disable', 0]);

  await open(route, params);
  await fireEvent.press(await screen.findByLabelText('Desativar benefício'));
  await act(async () => {});
  expect(asked('disable')).toBe(1);
  expect(endFlow).toHaveBeenLastCalledWith(
    route,
    expect.arrayContaining(['benefit/detail', 'benefit/disable']),
    'benefit/disable',
    expect.objectContaining({ hasError: false }),
  );
});

it('brings nobody back who has left the benefits while a card was switched off', async () => {
  const { open, ask, asked, endFlow } = start({ activeId: 7 });
  let answer = (_value: object) => {};
  ask.mockImplementationOnce(() => new Promise(resolve => (answer = resolve)));
  const { unmount } = await open('benefit/disable', { benefit: card, onConfirmation: true });
  await fireEvent.press(screen.getByLabelText('Desativar benefício'));
  await unmount();
  await act(async () => answer({ disabledBenviraCard: true }));
  expect([asked('disable'), endFlow.mock.calls.length]).toEqual([1, 0]);
});

it('goes back a step of the introduction, or leaves it and counts that as a skip', async () => {
  const { open, navigate, goBack, logEvent } = start();
  await open('benefit/onboarding', { step: 6 });
  await fireEvent.press(screen.getByLabelText('Clique para voltar para a página anterior'));
  expect([goBack.mock.calls.length, navigate.mock.calls.length]).toEqual([1, 0]);
  await fireEvent.press(screen.getByLabelText('Clique para fechar'));
  expect(navigate).toHaveBeenCalledWith('benefit/home');
  const labels = logEvent.mock.calls.map((call: unknown[]) => (call[1] as { eventLabel: string }).eventLabel);
  expect(labels).toEqual(['onboarding_voltar_passo6', 'onboarding_pular_passo6']);
});

it.each([
  ['back from the question', { onConfirmation: true }, 0],
  ['to the cards once it is answered', { hasError: false }, 1],
])('closes %s', async (_, params, toCards) => {
  const { open, navigate, goBack } = start({ activeId: 7 });
  await open('benefit/disable', { benefit: card, ...params });
  await fireEvent.press(screen.getByLabelText('Clique para fechar'));
  expect([navigate.mock.calls.length, goBack.mock.calls.length]).toEqual([toCards, 1 - toCards]);
});

it('offers no switch for a card that counts in stores alone', async () => {
  const { open } = start();
  await open('benefit/home');
  await screen.findByText('Porto');
  expect(screen.getAllByLabelText(/^Clique para ativar/)).toHaveLength(2);
});

it('says so to a customer without any card', async () => {
  const { open, ask } = start();
  ask.mockResolvedValue({ getBenviraUserInfos: { cards: null, activeCard: null } });
  await open('benefit/home');
  await screen.findByText('Você não tem benefícios disponíveis no momento.');
});

it('asks for the cards again after a failure', async () => {
  const { open, ask } = start();
  ask.mockRejectedValueOnce(new Error('Late'));
  await open('benefit/home');
  await fireEvent.press(await screen.findByLabelText('Tentar novamente'));
  await screen.findByLabelText('Clique para ativar o seu benefício Aurora');
});

it('says so when a card could not be switched on', async () => {
  const { open, ask, navigate } = start();
  await open('benefit/home');
  const button = await screen.findByLabelText('Clique para ativar o seu benefício Aurora');
  ask.mockRejectedValueOnce(new Error('Late'));
  await fireEvent.press(button);
  await act(async () => {});
  expect(navigate).toHaveBeenCalledWith('benefit/activate', expect.objectContaining({ hasError: true }));
  await screen.findByLabelText('Clique para ativar o seu benefício Aurora');
});

it.each([
  [2, 1],
  [1, 0],
])('offers payroll debit where the card has it (kind %i)', async (paymentType, count) => {
  const { open } = start();
  await open('benefit/detail', { benefit: { ...card, paymentType, clientId: 10 } });
  await screen.findByText('Aurora');
  expect(screen.queryAllByText('Desconto em folha')).toHaveLength(count);
});
