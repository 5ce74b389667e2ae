import { DIContainerImpl } from '@zq-bc/ports';
import { Container } from '~/app/core/container';
import { UserProvider } from '~/app/core/session';
import { CouponProvider, LgpdProvider, ZivoProvider, ZivoUseCase } from '~/app/offers';
import { AppProvider } from '~/app/packages-host/AppProvider';
import { startApp } from '~/testing';

const [FIRST, SECOND] = ['27_1101', '27_1102'];

async function start() {
  await startApp({ customer: { username: 'lia@exemplo.com', password: 'lia12345' } });
  await Container.get(ZivoProvider).fetch();
  const container = new DIContainerImpl();
  await AppProvider.execute(container);
  return container;
}

beforeEach(() => jest.spyOn(console, 'log').mockImplementation());
afterEach(() => jest.restoreAllMocks());

it('activates an offer for the app and the package alike, wherever the customer does it', async () => {
  const container = await start();
  const home = container.inject('OfferHomeController');
  let activated: string[] = [];
  home.subscribe(({ offerSections }) => {
    const offers = offerSections.flatMap(section => section.offers);
    activated = offers.flatMap(({ code, isActivated }) => (isActivated ? code : []));
  });
  await home.onLoad();
  await home.onActivateOffer(FIRST);
  expect(Container.get(ZivoProvider).getByCode(FIRST)?.isActivated).toBe(true);

  await Container.get(ZivoUseCase).activate(SECOND);
  expect(activated).toEqual([FIRST, SECOND]);

  await Container.get(UserProvider).logout();
  expect(activated).toEqual([]);
});

it('shares coupons and consents', async () => {
  const container = await start();
  await container.inject('CouponRepositoryApi').activateCoupon('APP15');
  const consents = container.inject('OfferLgpdController');
  expect(await consents.getLgpd()).toBe(false);
  await consents.registerLgpd();
  expect(await consents.getLgpd()).toBe(true);
  expect(Container.get(LgpdProvider).state.hasAcceptedLgpd).toBe(true);

  const coupons = Container.get(CouponProvider);
  await coupons.fetchCoupons();
  expect(coupons.state.coupons.filter(({ isActivated }) => isActivated).map(({ cds }) => cds)).toEqual([
    'APP15',
  ]);
});
