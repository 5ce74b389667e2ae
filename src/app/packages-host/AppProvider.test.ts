import { BRAND_TOKENS } from '@zq-bc/design-system';
import { DIContainerImpl } from '@zq-bc/ports';
import { BenviraProvider } from '~/app/benefits';
import { Container } from '~/app/core/container';
import { AppProvider } from './AppProvider';
import { PBMDiscountControllerImpl } from './adapters/PBMDiscountControllerImpl';
import { ModuleLibFactory } from './ModuleLibFactory';
import { ModulesWrapperProviderFactory } from './wrappers/ModulesWrapperProviderFactory';

const lines = jest.spyOn(console, 'log').mockImplementation();
const printed = (start: string) =>
  lines.mock.calls.map(([line]) => String(line)).filter(line => line.startsWith(start));

const loaders = jest.spyOn(ModuleLibFactory.prototype, 'create');
const wrappers = jest.spyOn(ModulesWrapperProviderFactory.prototype, 'create');
let container: DIContainerImpl;

beforeEach(() => {
  jest.clearAllMocks();
  container = new DIContainerImpl();
  jest.spyOn(DIContainerImpl, 'getDefault').mockReturnValue(container);
});

/** The real packages, with `change` in the place of the one at `position`. */
function replacePackage(position: number, change: () => void): void {
  loaders.mockImplementationOnce(() => {
    const all = [...new ModuleLibFactory().create()];
    const [name] = all[position - 1] ?? [''];
    all[position - 1] = [name, async () => ({ default: change })];
    return new Map(all);
  });
}

it('loads every package in its order, then lends them what the host does', async () => {
  await AppProvider.execute(container);
  expect(printed('loading ')).toHaveLength(28);
  expect(printed('loading ')[10]).toBe('loading @zq-bc-loyalty/mobile-screens');
  expect(printed('Error')).toEqual([]);
  expect(wrappers).toHaveBeenCalledTimes(1);
  expect(container.inject('ScreenGroups').getScreenByRoute('help/help-home')).toBeDefined();
  expect(container.inject('Theme').get('colors.globalBrandPure')).toBe(BRAND_TOKENS.colorBrandPure);
});

it('goes on without the packages after one that fails', async () => {
  replacePackage(10, () => {
    throw new Error('broken');
  });
  await AppProvider.execute(container);
  expect(printed('loading ')).toHaveLength(10);
  expect(printed('Error')).toEqual(['Error => ModuleLoader.loadModules: Error: broken\n\n']);
  expect(container.get('HelpController')).toBeUndefined();
  expect(container.get('HomeController')).toBeDefined();
  expect(wrappers).toHaveBeenCalledTimes(1);
});

it('fails when the host cannot put its own part in place', async () => {
  wrappers.mockReturnValueOnce([{ provideDependencies: () => Promise.reject(new Error('no wrapper')) }]);
  await expect(AppProvider.execute(container)).rejects.toThrow('no wrapper');
});

it('lets no package invent discounts or benefits, whatever of the others or of the host is missing', async () => {
  replacePackage(9, () => {});
  wrappers.mockReturnValueOnce([]);
  await AppProvider.execute(container);
  expect(container.inject('IPBMDiscountController')).toBeInstanceOf(PBMDiscountControllerImpl);
  const benefitName = container.inject('ISubscriptionCustomizeController').getBenefitName();
  expect((await Promise.allSettled([benefitName]))[0]).not.toHaveProperty('value');
});

it('mirrors each list of benefit cards in the host once', async () => {
  const cards = [{ clientId: '7' }];
  const getBenviraUserInfosUpdateState = jest.fn();
  const watchCards = () => () => true;
  Container.set(BenviraProvider, { getBenviraUserInfosUpdateState, watchCards } as never);
  replacePackage(9, () => {
    container.single('BenefitsRepository', () => ({ getBenefits: async () => cards }) as never);
  });
  await AppProvider.execute(container);
  expect(await container.inject('BenefitsRepository').getBenefits()).toBe(cards);
  expect(getBenviraUserInfosUpdateState.mock.calls).toEqual([[cards]]);
});
