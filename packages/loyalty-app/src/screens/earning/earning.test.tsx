/*
 * Checks the earning screens against a programme opened for a test member: the first test calls
 * the partner list functions directly, the others render a screen and work it through its buttons.
 * The screen tests find elements by Portuguese label or text, so a changed wording breaks them.
 * Navigation is checked by waiting for a route and reading its params.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { navigationRef } from '../../core/navigation';
import { arriveAt, backend, caetano, host, openProgramme } from '../../testing/programme';
import { getAllPartnersPDV, partnersPDV, partnerVloDetails } from './partners';

/**
 * Waits for the button to appear, so a press may directly follow a navigation or a reload.
 */
const press = async (name: string | RegExp) => fireEvent.press(await screen.findByRole('button', { name }));
const params = () => navigationRef.getCurrentRoute()?.params;

test('partners tell where else points count, and Vlo joins them by its switch', () => {
  const marks = { enabledQrbOnline: true, enabledLumiroOnline: true, enabledLumiroCasteli: true };
  const partners = getAllPartnersPDV(partnersPDV, { ...marks, partnerVLO: true }, partnerVloDetails);
  const told = partners.map(({ name, isOnlineAvailable, isLumiroAvailable }) => [
    name,
    isOnlineAvailable,
    isLumiroAvailable,
  ]);
  // Each partner gets at most one flag, and Tellmark matches no case. Vlo is appended after the
  // flags are set, so both of its values stay undefined.
  expect(told).toEqual([
    ['pomar-doce', true, undefined],
    ['ultri', true, undefined],
    ['calmitov', undefined, true],
    ['calmi-quor', undefined, true],
    ['casteli', undefined, true],
    ['tellmark', undefined, undefined],
    ['vlo', undefined, undefined],
  ]);
  // Without features the switch counts as off, which leaves the six till partners.
  expect(getAllPartnersPDV(partnersPDV, undefined, partnerVloDetails)).toHaveLength(6);
});

test('each way to earn opens and closes by itself', async () => {
  await openProgramme(caetano, 'JoinZolt');
  await press('Pontos do cartão');
  // The mission step is still shown after another step was pressed, so opening one must not close
  // the rest.
  expect(screen.getByText('Todo mês, uma nova missão.')).toBeOnTheScreen();
  await press('Missão');
  expect(screen.queryByText('Todo mês, uma nova missão.')).toBeNull();
  await press('Bexo, 1 zolt a cada 1 pto');
  await arriveAt('PartnerDetail');
  expect(params()).toMatchObject({ partner: { linkUrl: 'vunn-bexo' } });
});

test('without the shops on the web the partners come from the editors', async () => {
  backend.state.settings.loyaltyFeatures = { affiliates: false };
  backend.misbehave({ operation: '/app/v3/zolt/content/app-junte-zolt', kind: 'http', status: 500 });
  await openProgramme(caetano, 'JoinZolt');
  await press('Carregar novamente');
  await press(/^Calmi Quor/);
  // Reports use partnerLabel's spelling, which turns "calmi-quor" into "calmiquor".
  expect(host.analyticsZQFunction).toHaveBeenCalledWith(
    'interaction',
    expect.objectContaining({ eventCategory: 'marcas_participantes', eventLabel: 'calmiquor' }),
  );
  await arriveAt('PartnerDetail');

  // The mock records the store link without opening anything.
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  await press('Ir para o App Calmi Quor');
  await waitFor(() => expect(open).toHaveBeenCalledWith(expect.stringContaining('apps.apple.com')));
});

// Casteli has an entry with an empty configuration, while partnerInfo has none for "vlo" or
// "novo".
test.each([
  ['casteli', 'Casteli', 'Casteli'],
  ['vlo', 'Vlo', 'Junte Zolt na Vlo'],
  ['novo', 'Marca nova', 'Ainda não há detalhes deste parceiro'],
])('the page of "%s" offers no app of its own', async (linkUrl, title, text) => {
  await openProgramme(caetano, 'PartnerDetail', { partner: { linkUrl, title } });
  expect(await screen.findByText(text)).toBeOnTheScreen();
  expect(screen.queryByText(/Ir para o App/)).toBeNull();
});
