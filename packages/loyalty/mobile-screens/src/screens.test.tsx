/*
 * Runs the real loyalty business package and its screens together and replaces only what lies
 * around them: a host with a few registrations, and the answers of the back end. Each test sets
 * answers by endpoint name, opens a route and checks what is shown or how `navigator.endFlow` was
 * called. Some change the answers halfway, to see a retry succeed.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { NoConnectionError, type PackageMain } from '@zq-bc/ports';
import { startPackages } from '@zq-bc/ports/testing';
import business from '@zq-bc-loyalty/business-impl';
import screens from '.';

/**
 * Supplies what the loyalty packages take from elsewhere: a logged-in user, an empty document
 * store and a navigation that does nothing. The token 'T' comes back in the last test's
 * expectation.
 */
const host: PackageMain = container =>
  container
    .single('UserRepository', () => ({ getCurrentUser: async () => ({ token: 'T', name: 'Lia' }) }) as never)
    .single('DocumentDatabase', () => ({ getById: async () => undefined }))
    .single('EmbeddedNavigation', () => ({ navigateToZoltEmbedded() {} }));

const flags = { newCheckZoltFlag: { optInFlag: true, zoltFlag: true } };

/**
 * The answers are looked up at each call and not copied, so a test can alter its object after the
 * start and the next request sees the change.
 */
function start(answers: Record<string, unknown>) {
  const app = startPackages('Calmitov', business, screens, host);
  app.ask.mockImplementation(async (key = '') => {
    // An `Error` as answer is thrown, which plays a failing request. An endpoint without an entry
    // answers `undefined`.
    if (answers[key] instanceof Error) throw answers[key];
    return answers[key];
  });
  return app;
}

it('lets a customer join once the terms are accepted', async () => {
  const { open, navigator } = start({
    'GetUserInfoRepository.getUserInfo': { getZoltCustomerData: {} },
    'RegisterOneClickRepository.registerUserOneClick': { updateZoltOneClick: { oneclickStatusCode: 60 } },
  });
  await open('loyalty/oneclick-feedback', { oneclickStatusCode: null });
  expect(await screen.findByText(/A participação é gratuita/)).toBeOnTheScreen();
  await fireEvent.press(screen.getByLabelText('Concluir cadastro'));
  // The first press has no effect because the button is disabled until the checkbox is ticked.
  expect(navigator.endFlow).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByText('Li e aceito os termos do programa.'));
  await fireEvent.press(screen.getByLabelText('Concluir cadastro'));
  const step = 'loyalty/oneclick-feedback';
  // The feedback route is replaced by itself with the new status, 60, as its parameter.
  expect(navigator.endFlow).toHaveBeenCalledWith(step, [step], step, { oneclickStatusCode: 60 });
});

it('offers another try when it cannot be known whether the customer is a member', async () => {
  const answers: Record<string, unknown> = {
    'GetStatusFlagRepository.getStatusFlag': new NoConnectionError(),
  };
  const { open, navigator } = start(answers);
  await open('loyalty/oneclick');
  const retry = await screen.findByLabelText('Tentar novamente');
  // With the flag unknown, the customer must be led neither to the home nor to the joining
  // screens.
  expect(navigator.endFlow).not.toHaveBeenCalled();
  // Set before the press, since the retry asks for this same endpoint again.
  answers['GetStatusFlagRepository.getStatusFlag'] = flags;
  await fireEvent.press(retry);
  expect(navigator.endFlow).toHaveBeenCalledWith('loyalty/oneclick', ['loyalty/oneclick'], 'loyalty/home');
});

it('promises no points that an accelerator does not name', async () => {
  const accelerators = [
    { title: 'Vitaminas', points: 300, amountValue: 100 },
    { title: 'Fraldas', points: null, amountValue: 100 },
  ];
  const { open } = start({
    'GetStatusFlagRepository.getStatusFlag': flags,
    'LoyaltyRepository.getAccelerators': { getNewAccelerators: accelerators },
  });
  await open('loyalty/home');
  expect(await screen.findByText('Fraldas')).toBeOnTheScreen();
  // Both accelerators are listed, but only "Vitaminas" has points, so exactly one line may start
  // with "Ganhe mais".
  expect(screen.getAllByText(/^Ganhe mais/)).toHaveLength(1);
});

it("shows a member's points, also when all else fails, and starts the missions", async () => {
  const failure = new NoConnectionError();
  const answers: Record<string, unknown> = {
    'GetStatusFlagRepository.getStatusFlag': flags,
    'BalanceRepository.getBalance': { getZoltBalance: { score: 1250 } },
    'LoyaltyRepository.getMissionsInfo': failure,
    'LoyaltyRepository.getAccelerators': failure,
  };
  const { open, ask } = start(answers);
  await open('loyalty/home');
  expect(await screen.findByText('1.250 pontos Zolt')).toBeOnTheScreen();
  expect(await screen.findByText('Não conseguimos carregar as promoções de pontos.')).toBeOnTheScreen();

  const info = { zoltMissionInfo: { isStarted: false }, zoltMissions: [{ id: 7 }, { id: 8 }] };
  answers['LoyaltyRepository.getMissionsInfo'] = { getZoltMissions: info };
  // Two parts have failed and offer a retry. The missions stand above the accelerators, so the
  // first button is theirs. The check below satisfies the compiler, for which a destructured
  // element may be missing.
  const [retry] = screen.getAllByLabelText('Tentar novamente');
  if (retry) await fireEvent.press(retry);
  // The list now loads, but starting fails, so the notice must appear in the frame.
  answers['LoyaltyRepository.startMissions'] = failure;
  await fireEvent.press(await screen.findByLabelText('Começar missões'));
  expect(await screen.findByText(/^Não foi possível começar as missões/)).toBeOnTheScreen();
  // The ids come from the loaded missions, in their order: 7 and 8.
  expect(ask).toHaveBeenCalledWith('LoyaltyRepository.startMissions', { token: 'T', ids: [7, 8] });
});
