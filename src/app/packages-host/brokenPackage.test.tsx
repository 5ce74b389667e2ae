import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import {
  findPackageService,
  lazyScreen,
  type PackageMain,
  type ScreenComponent,
  ScreenInfo,
} from '@zq-bc/ports';
import { Text } from 'react-native';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { LocalDataSource } from '~/app/core/storage';
import { Localized } from '~/app/core/texts';
import * as crashReporting from '~/platform/crashReporting';
import { backend, renderApp } from '~/testing';
import { ModuleLibFactory, type PackageLoader } from './ModuleLibFactory';
import { ModulesWrapperProviderFactory } from './wrappers/ModulesWrapperProviderFactory';

jest.mock('~/platform/crashReporting');

const marina = { username: '52998224725', password: 'marina123' };
const { moreMenu, placeholder, general } = Localized.strings;
const top = () => Navigation.ref?.getRootState()?.routes.at(-1)?.name;
const reported = () => jest.mocked(crashReporting.recordError).mock.calls.map(([{ message }]) => message);

const broken = (): never => {
  throw new Error('broken');
};

const loaders = new ModuleLibFactory().create();
const wrappers = new ModulesWrapperProviderFactory().create();

/** Starts the app with this in a package's place, or with more than it would do itself. */
function replace(name: string, load: PackageLoader): void {
  jest.spyOn(ModuleLibFactory.prototype, 'create').mockReturnValueOnce(new Map([...loaders, [name, load]]));
}

beforeEach(() => {
  jest.clearAllMocks();
  for (const channel of ['log', 'warn', 'error'] as const) jest.spyOn(console, channel).mockImplementation();
  backend.setRemoteConfig({
    enable_micro_account: true,
    enable_micro_4x_account_credit_card: true,
    enable_micro_4x_store: true,
  });
});

test.each<[string, stands: boolean, () => void]>([
  ['start', true, () => replace('@zq-bc-account/mobile-screens', async () => ({ default: broken }))],
  ['file', true, () => replace('@zq-bc-account/mobile-screens', broken)],
  [
    'service',
    true,
    () => {
      const main: PackageMain = container =>
        container.single('PaymentCardsNavigation', broken).single('StoreScreenNavigator', broken);
      replace('@zq-bc-subscription/mobile-screens', async () => ({ default: main }));
    },
  ],
  [
    'wrapper',
    false,
    () => {
      const all = [...wrappers, { provideDependencies: broken }];
      jest.spyOn(ModulesWrapperProviderFactory.prototype, 'create').mockReturnValueOnce(all);
    },
  ],
])('with a broken %s the menu leads to the pages of the host', async (_, stands, breakIt) => {
  breakIt();
  await renderApp({ customer: marina });
  await fireEvent.press(screen.getByTestId('menu_mais'));
  expect(Boolean(await findPackageService('HomeController'))).toBe(stands);
  for (const [entry, page] of [
    [moreMenu.myAccount.cards, 'CreditCardListPage'],
    [moreMenu.others.stores, 'StoreListPage'],
  ] as const) {
    await fireEvent.press(await screen.findByText(entry));
    await waitFor(() => expect(top()).toBe(page));
    await act(async () => Navigation.popToRoot());
  }
  expect(reported()).toContain('broken');
});

test('the packages before a broken one stay', async () => {
  replace('@zq-bc-help/mobile-screens', async () => ({ default: broken }));
  await renderApp({ customer: marina });
  await findPackageService('Navigator');
  await fireEvent.press(screen.getByTestId('menu_mais'));
  await fireEvent.press(await screen.findByText(moreMenu.others.stores));
  await waitFor(() => expect(top()).toBe('store/store-screen'));
});

let isBroken = true;
const breaking = () => (isBroken ? broken() : <Text>Inteira</Text>);

test.each<[string, ScreenComponent]>([
  ['drawing', breaking],
  ['screen file', lazyScreen(async () => (isBroken ? broken() : breaking))],
])('in place of a broken %s the customer can try again or go back', async (_, Screen) => {
  isBroken = true;
  const info = new ScreenInfo('help/help-home', Screen, 'Ajuda', 'default', false);
  const main: PackageMain = container => container.inject('NavigationMapWriter').addScreen(info);
  replace('@zq-bc-help/mobile-screens', async () => ({ default: main }));
  await renderApp();
  const navigator = await findPackageService('Navigator');
  await act(async () => navigator?.navigate('help/help-home'));
  expect(await screen.findByText(placeholder.error.title)).toBeTruthy();
  expect(reported()).toContain('broken');
  await fireEvent.press(screen.getByLabelText(general.back));
  expect(top()).toBe('BottomBar');

  await act(async () => navigator?.navigate('help/help-home'));
  const again = await screen.findByLabelText(placeholder.error.button);
  isBroken = false;
  await fireEvent.press(again);
  expect(await screen.findByText('Inteira')).toBeTruthy();
});

test("a broken offers' screen leaves its tab to the page of the host", async () => {
  const main: PackageMain = container =>
    container.single('OfferHomeScreenComponentFactory', () => ({ create: () => broken }));
  replace('@zq-bc-subscription/mobile-screens', async () => ({ default: main }));
  backend.setRemoteConfig({ enable_micro_offer: true });
  await renderApp({ customer: marina });
  await Container.get(LocalDataSource).set('hideZivoOnboardAlert', true);
  await fireEvent.press(screen.getByTestId('ofertas_b'));
  expect((await screen.findAllByLabelText(/^Ativar oferta/)).length).toBeGreaterThan(0);
  expect(reported()).toContain('broken');
});
