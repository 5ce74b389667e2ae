/*
 * Runs the offer package in a real container against a fake back end, phone and customer. `start`
 * builds a fresh set for each test and hands out the pieces a test may change midway or inspect
 * afterwards. The cases cover how offers are read, the guest's way through the login, the marking
 * of activated offers and the choice of product page.
 */
import { CustomerError, type PackageMain } from '@zq-bc/ports';
import { startPackages } from '@zq-bc/ports/testing';
import business from '.';

/**
 * A complete offer as the back end sends it. Tests spread it and change only the fields they are
 * about.
 */
const entry = {
  code: '27_1',
  type: 'ITEM_PORCENTAGEM',
  sectionId: 27,
  description: 'Fraldas',
  brands: ['Colinho', 'Nenelim'],
  images: ['a'],
  qtyProducts: 12,
  endDate: '31/12/2024',
  savingPercentage: { value: 20, label: '20%' },
};
const section = (zivoList: object[] | null, title = 'Em destaque') => ({ title, type: 'X', zivoList });

/** The back end, a phone that keeps things, and a customer who comes and goes. */
function start({ isLogged = true, sections = [section([entry])] as object[] } = {}) {
  // Outside the CacheStore factory, so a test can look at what was stored.
  const kept = new Map<string, unknown>();
  const login = jest.fn();
  // An object and not a plain boolean, because the stub reads it at each call: a test logs the
  // customer in by changing `isLogged`.
  const customer = { isLogged };
  // Codes put in here make the back end throw for that offer from then on.
  const refused = new Set<string>();
  const host: PackageMain = container => {
    container
      .single('UserRepository', () => {
        const getCurrentUser = async () => ({ id: '1', cpf: '9', token: 'T', vucCode: 'V' });
        return { isUserLoggedIn: async () => customer.isLogged, getCurrentUser } as never;
      })
      .single('CacheStore', () => {
        const set = async (key: string, value: unknown) => void kept.set(key, value);
        return { set, get: async (key: string) => kept.get(key) } as never;
      })
      .single('LoginNavigation', () => ({ navigate: login }))
      .single('OfferController', () => ({ navigate() {} }) as never)
      .single('Logger', () => ({ error() {} }) as never);
  };
  const app = startPackages('Calmitov', host, business);
  // Sections come back for their own key. Any other operation succeeds with an empty answer,
  // unless its offerCode is refused.
  app.ask.mockImplementation(async (key, variables) => {
    if (key === 'OfferSectionRepository.findSections') return { zivoSections: sections };
    const { offerCode = '' } = variables as { offerCode?: string };
    if (refused.has(offerCode)) throw new CustomerError('Esta oferta já acabou.');
    return {};
  });
  // Counts attempts, not successes: a refused code is listed too, in the order of the calls.
  const activated = () =>
    app.ask.mock.calls.flatMap(([key, variables]) =>
      key === 'OfferRepository.activeOfferByCode' ? (variables as { offerCode: string }).offerCode : [],
    );
  const home = app.container.inject('OfferHomeController');
  const states: Parameters<Parameters<typeof home.subscribe>[0]>[0][] = [];
  // Subscribed before a test acts, so `states.at(-1)` is the latest state it caused.
  home.subscribe(state => states.push(state));
  return { ...app, activated, customer, home, kept, login, refused, states };
}

describe('an offer', () => {
  // Goes through the real repository. Undefined means that the offer was left out.
  const read = async (change: object, title?: string) => {
    const { container } = start({ sections: [section([{ ...entry, ...change }], title)] });
    const [found] = await container.inject('OfferSectionRepository').findSections('');
    return found?.offers[0];
  };

  // One picture puts only the first brand in the title, several pictures or section 29 put both. A
  // product name replaces the title and leaves the subtitle empty.
  it.each([
    ['one picture', {}, 'Fraldas Colinho', '12 produtos'],
    ['several pictures', { images: ['a', 'b', 'a'] }, 'Fraldas Colinho, Nenelim', '12 produtos'],
    ['suggestions', { sectionId: 29 }, 'Fraldas Colinho, Nenelim', '12 produtos'],
    ['one product', { productName: 'Fralda Colinho P' }, 'Fralda Colinho P', ''],
    ['a brand alone', { description: null, qtyProducts: 0 }, 'Colinho', ''],
  ])('of %s has its title and subtitle', async (_, change, title, subtitle) => {
    expect(await read(change)).toMatchObject({ title, subtitle });
  });

  // An unreadable last day, such as 31 February, loses the date but not the offer.
  it.each([
    ['31/12/2024', '2024-12-31T00:00:00.000Z'],
    ['31/02/2024', undefined],
    ['em breve', undefined],
    [null, undefined],
  ])('that ends on %s is there whatever the date says', async (endDate, instant) => {
    expect((await read({ endDate }))?.endDate).toBe(instant);
  });

  it('for several units says what each costs then', async () => {
    const lmpm = { qty: 3, price: { value: 9.9, label: 'R$ 9,90' } };
    const terms = async (type: string) => (await read({ type, lmpm }))?.lmpm?.label;
    expect(await terms('LMPM_ITEM_VALOR')).toBe('Leve 3 e pague R$ 9,90 em cada.');
    // The same terms on an offer of another type give no label.
    expect(await terms('GRM_PORCENTAGEM')).toBeUndefined();
  });

  it('needs a code and a discount', async () => {
    expect(await read({ code: '' })).toBeUndefined();
    // A discount of 0 leaves the offer out, just as an empty code does.
    expect(await read({ savingPercentage: { value: 0, label: '0%' } })).toBeUndefined();
  });
});

it('keeps what guests choose until somebody has logged in, and activates it before it shows the offers', async () => {
  const { activated, ask, customer, home, kept, login, refused, states } = start({ isLogged: false });
  expect(await home.onActivateOffer('27_1')).toBe(false);
  expect(login).toHaveBeenCalledTimes(1);
  // Both at once: neither write to the store may lose the other's code.
  await Promise.all([home.onActivateOffer('27_2'), home.onActivateOffer('27_3')]);
  // Chosen a second time, 27_1 is not doubled but moves to the end, hence the order 27_2, 27_3,
  // 27_1.
  await home.onActivateOffer('27_1');
  // Loading as a guest activates nothing and leaves the stored codes alone.
  await home.onLoad();
  expect(kept.get('guestActivatedOffers')).toEqual(['27_2', '27_3', '27_1']);
  expect(activated()).toEqual([]);

  customer.isLogged = true;
  refused.add('27_3');
  await home.onLoad();
  // All three are tried although the second is refused.
  expect(activated()).toEqual(['27_2', '27_3', '27_1']);
  expect(kept.get('guestActivatedOffers')).toEqual(['27_3']);
  // The sections are asked for last, so their answer can already know the activations.
  expect(ask.mock.lastCall?.[0]).toBe('OfferSectionRepository.findSections');
  // The refused offer does not turn into an error on the screen.
  expect(states.at(-1)).toMatchObject({
    loading: false,
    errorMessage: '',
    offerSections: [{ label: 'super_ofertas' }],
  });
});

it('sends guests to the login at once where they may not see the offers', async () => {
  const { getFlag, home, login } = start({ isLogged: false });
  await home.onLoad();
  expect(login).toHaveBeenCalledTimes(1);
  // Every flag is on from here, `zivo_not_user_logged` among them, so the second load must not add
  // another login call.
  getFlag.mockReturnValue({ asBoolean: true, asNumber: 0, asString: '' });
  await home.onLoad();
  expect(login).toHaveBeenCalledTimes(1);
});

it('marks an offer wherever it stands, and says which activation was the first', async () => {
  // The same code in two sections, to see that both copies are marked.
  const { home, states, refused } = start({ sections: [section([entry]), section([entry], 'Outra')] });
  await home.onLoad();
  expect(await home.onActivateOffer('27_1')).toBe(true);
  const marks = () => states.at(-1)?.offerSections.map(({ offers }) => offers[0]?.isActivated);
  expect(marks()).toEqual([true, true]);
  // The first activation has left its key in the CacheStore, so this one is no longer the first.
  expect(await home.onActivateOffer('27_1')).toBe(false);

  refused.add('27_9');
  // The refusal reaches the caller with the back end's words, and the marks stay as they were.
  await expect(home.onActivateOffer('27_9')).rejects.toThrow('Esta oferta já acabou.');
  expect(marks()).toEqual([true, true]);
});

it('shows an offer as activated that was activated while the offers loaded', async () => {
  const { home, states } = start();
  // Not awaited. The call has run up to its first await, so the load's own set of codes is in
  // place when `mark` adds to it.
  const load = home.onLoad();
  home.mark(['27_1']);
  await load;
  // The back end's answer does not say so; the mark comes from the code noted during the load.
  expect(states.at(-1)?.offerSections[0]?.offers[0]?.isActivated).toBe(true);
});

// The first two rows each meet one half of the condition for a single product, the third meets
// neither.
it.each([
  ['one product', { productAmount: 1 }, 'navigateBySku'],
  ['an item', { type: 'ITEM_PORCENTAGEM', productAmount: 4 }, 'navigateBySku'],
  ['a group', { productAmount: 4 }, 'navigateByOfferOnlyForLegacy'],
])('opens the products of an offer for %s', async (_, change, way) => {
  const { ask, container } = start();
  const catalogue = { navigateBySku: jest.fn(), navigateByOfferOnlyForLegacy: jest.fn() };
  container.single('CatalogNavigationController', () => catalogue as never);
  // Answers every operation alike, the SKU lookup included.
  ask.mockResolvedValue({ search: { products: [{ sku: 12 }] } });
  const offer = { type: 'GRM_PORCENTAGEM', code: '27_1', savingPercentage: { label: '20%' }, ...change };
  await container.inject('OfferDetailController').start(offer as never);
  // Collects the names of the methods that were called, so the test also fails if both ways are
  // taken.
  const used = Object.entries(catalogue).flatMap(([name, open]) => (open.mock.calls.length ? name : []));
  expect(used).toEqual([way]);
});
