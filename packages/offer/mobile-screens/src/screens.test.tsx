import { act, fireEvent, screen } from '@testing-library/react-native';
import type { PackageMain } from '@zq-bc/ports';
import { startPackages } from '@zq-bc/ports/testing';
import loyalty from '@zq-bc-loyalty/business-impl';
import business from '@zq-bc-offer/business-impl';
import screens from '.';

const entry = (code: string, isActivated = false) => ({
  code,
  isActivated,
  type: 'GRM_PORCENTAGEM',
  productName: `Oferta ${code}`,
  qtyProducts: 3,
  savingPercentage: { value: 20, label: '20%' },
});

interface Start {
  isLogged?: boolean;
  agreement?: boolean;
  hasFailed?: boolean;
}

async function openOffers({ isLogged = true, agreement = true, hasFailed = false }: Start = {}) {
  const back = { hasFailed, hasConsent: agreement };
  const setConsents = jest.fn(async () => {
    back.hasConsent = true;
    return true;
  });
  const getConsents = async () => ({ siteAppPharmacy: back.hasConsent });
  const nothing = async () => undefined;
  const host: PackageMain = container => {
    container
      .single('LoginFirst', () => Screen => Screen)
      .single('UserRepository', () => {
        const getCurrentUser = async () => ({ id: '1', cpf: '9', token: 'T' });
        return { isUserLoggedIn: async () => isLogged, getCurrentUser } as never;
      })
      .single('CacheStore', () => ({ get: nothing, set: nothing }) as never)
      .single('Logger', () => ({ error() {} }) as never)
      .single('LgpdConsentsRepository', () => ({ setConsents, getConsents }) as never)
      .single('CouponRepositoryApi', () => {
        const coupon = { cds: 'VOLTA10', type: 1, savingPercentage: { label: '10%' } };
        const activateCoupon = () => Promise.reject(new Error('lost'));
        return { getCoupons: async () => ({ coupons: [coupon] }), activateCoupon } as never;
      })
      .single('CouponApiAnalyticsController', () => ({ analyticsEventSeeRules() {} }) as never)
      .single('CartButtonController', () => ({ subscribe: () => () => {}, onLoad: nothing }) as never)
      .single('CartNavigation', () => ({ navigate() {} }));
  };
  const app = startPackages('Calmitov', host, loyalty, business, screens);
  app.getFlag.mockReturnValue({ asBoolean: true, asNumber: 0, asString: '' });
  app.ask.mockImplementation(async key => {
    if (key !== 'OfferSectionRepository.findSections')
      return { newCheckZoltFlag: { oneclickStatusCode: 60 } };
    if (back.hasFailed) throw new Error('lost');
    const sections = { 'Em destaque': ['a', 'b'], 'O que você pode gostar': ['a'] };
    return {
      zivoSections: Object.entries(sections).map(([title, codes]) => {
        return { title, type: title, agreement, zivoList: codes.map(code => entry(code, code === 'a')) };
      }),
    };
  });
  const focus = jest.spyOn(app.container.inject('ScreenNavHook'), 'useFocusEffect');
  await app.open('offer/home');
  await act(async () => {});
  const loads = () =>
    app.ask.mock.calls.filter(([key]) => key === 'OfferSectionRepository.findSections').length;
  const comeBack = () => {
    // Those of its parts depend on nothing.
    const screens = focus.mock.calls.filter(([, reasons]) => reasons?.length);
    return act(async () => void screens.at(-1)?.[0]());
  };
  return { ...app, back, setConsents, loads, comeBack };
}

it('counts an offer once that stands in two sections, and marks what is activated', async () => {
  await openOffers();
  expect(await screen.findByLabelText('Ofertas ativas: 1')).toBeTruthy();
  expect(screen.getAllByLabelText('Ver produtos: Oferta a')).toHaveLength(2);
  await fireEvent.press(screen.getByLabelText('Ativar: Oferta b'));
  expect(await screen.findByLabelText('Ofertas ativas: 2')).toBeTruthy();
  expect(screen.getByText('Seu desconto já está valendo!')).toBeTruthy();
});

it('says that a coupon could not be activated, also to whoever reads its rules', async () => {
  await openOffers();
  await fireEvent.press(await screen.findByLabelText(/^Ver regras/));
  await fireEvent.press(screen.getByLabelText('Ativar Cupom'));
  expect(await screen.findByText('Não foi possível ativar seu cupom')).toBeTruthy();
  expect(screen.queryByText('Prazo para uso')).toBeNull();
});

it('asks guests to log in for suggestions, and customers for their consent', async () => {
  const guest = await openOffers({ isLogged: false });
  expect(await screen.findByLabelText('Entrar ou cadastrar')).toBeTruthy();
  expect(screen.queryByLabelText(/Ofertas ativas/)).toBeNull();
  expect(guest.setConsents).not.toHaveBeenCalled();
  await screen.unmount();

  const { back, setConsents, loads, comeBack } = await openOffers({ agreement: false });
  const before = loads();
  await fireEvent.press(await screen.findByTestId('offer_lgpd_button'));
  await act(async () => {});
  expect(setConsents).toHaveBeenCalledWith({ pbm: true, siteAppPharmacy: true });
  expect(loads()).toBe(before + 1);

  await comeBack();
  expect(loads()).toBe(before + 1);
  back.hasConsent = false;
  await comeBack();
  expect(loads()).toBe(before + 2);
});

it('finds the activated offers by itself for whoever comes by a link', async () => {
  const { open } = await openOffers();
  await screen.unmount();
  await open('offer/activated-list');
  expect(await screen.findByText('Oferta a')).toBeTruthy();
  expect(screen.queryByText('Oferta b')).toBeNull();
});

it("says where an activated offer's products could not be opened", async () => {
  const { open } = await openOffers();
  await screen.unmount();
  await open('offer/activated-list');
  await fireEvent.press(await screen.findByLabelText('Ver produtos: Oferta a'));
  expect(await screen.findByText('Não conseguimos abrir os produtos. Tente novamente.')).toBeTruthy();
});

it('says that the offers did not come, and loads them again', async () => {
  const { back } = await openOffers({ hasFailed: true });
  expect(await screen.findByText('Algo deu errado')).toBeTruthy();
  back.hasFailed = false;
  await fireEvent.press(screen.getByLabelText('Tentar novamente'));
  expect(await screen.findByLabelText('Ativar: Oferta b')).toBeTruthy();
});

it('loads anew for a customer who logs out and in again', async () => {
  const { container } = await openOffers();
  await screen.findByLabelText('Ativar: Oferta b');
  await act(async () => container.inject('OfferHomeController').forget());
  expect(await screen.findByLabelText('Ativar: Oferta b')).toBeTruthy();
});
