import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { type ComponentProps, type Ref, useEffect, useEffectEvent, useImperativeHandle } from 'react';
import { Linking } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { apiClient } from '../../core/clients';
import { navigate, navigationRef } from '../../core/navigation';
import { useAuth } from '../../providers/AuthProvider';
import { useParams } from '../../providers/ParamsProvider';
import {
  backend,
  caetano,
  openProgramme,
  pressBack,
  renderInProgramme,
  requests,
} from '../../testing/programme';
import { toPoints } from './InfoBox';
import { JoinPartner } from './JoinPartner';
import { toColor } from './onlineBrand';

const openScreens = () => navigationRef.getRootState()?.routes.map(({ name }) => name);
const press = async (name: string | RegExp) => fireEvent.press(await screen.findByRole('button', { name }));
const asked = () => requests.filter(request => request.asked === 'POST create-partner-redirect');
const redirect = '/app/v3/zolt/create-partner-redirect';

let openURL: jest.SpyInstance;
beforeEach(() => {
  openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  openURL.mockClear();
});
afterEach(() => jest.restoreAllMocks());

test('a member goes on from the list of brands to a shop, and finds the home when they return', async () => {
  await openProgramme(caetano, 'JoinAllPartners');
  expect(await screen.findByText('12 de 27 produtos')).toBeOnTheScreen();
  await press('Carregar mais');
  await press('Carregar mais');
  expect(screen.getByText('27 de 27 produtos')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Carregar mais' })).toBeDisabled();

  await press(/Estante Azul/);
  await press('Ir para o Estante Azul');
  await waitFor(() => expect(openURL).toHaveBeenCalledWith(expect.stringContaining('Estante%20Azul')));
  await waitFor(() => expect(openScreens()).toEqual(['Home']));
  expect(asked()).toHaveLength(1);
});

test('what a member has to know of a shop leads there too', async () => {
  await openProgramme(caetano, 'JoinPartner', { partner: brand('Vendro') });
  const links = await screen.findAllByRole('link', { name: 'deste link' });
  expect(links).toHaveLength(2);
  if (links[1]) await fireEvent.press(links[1]);
  await waitFor(() => expect(openURL).toHaveBeenCalledWith(expect.stringContaining('Vendro')));
});

test('a question about a shop opens with its answer', async () => {
  await openProgramme(caetano, 'JoinPartner', { partner: brand('Vendro') });
  await press('Quando os zolt chegam?');
  expect(await screen.findByText(/^Em até 60 dias depois da compra/)).toBeOnTheScreen();
});

const brand = (name: string) => ({ name, currency: '2', commissionGroup: '1', predominantColor: '#ffffff' });

test('after six requests without a link the member reads so', async () => {
  backend.misbehave({ operation: redirect, kind: 'http', status: 500, times: 10 });
  await openProgramme(caetano, 'JoinRedirect', { partner: brand('Vendro') });
  expect(
    await screen.findByText('Não foi possível ativar seu ganho de zolt. Tente novamente mais tarde.'),
  ).toBeOnTheScreen();
  expect(asked()).toHaveLength(6);
});

test('a link that comes after its visit opens nothing', async () => {
  backend.misbehave({ operation: redirect, kind: 'late', delay: 200 });
  await openProgramme(caetano, 'Home');
  await screen.findByText(/12\.480/);
  await act(async () => navigate('JoinRedirect', { partner: brand('Vendro') }));
  await screen.findByText(/para o site da Vendro/);
  await act(pressBack);
  await act(async () => navigate('JoinRedirect', { partner: brand('Luzela') }));
  await waitFor(() => expect(openScreens()).toEqual(['Home']));
  await act(() => new Promise(resolve => setTimeout(resolve, 250)));
  expect(openURL.mock.calls).toEqual([[expect.stringContaining('Luzela')]]);
});

test('friends who have paid out are counted and named with the day that they came', async () => {
  const contact = { ContactName: 'Iara Nunes', StartDate: '2024-03-05', FirstRedempBonusEarned_c: 300 };
  const get = apiClient.get.bind(apiClient);
  jest.spyOn(apiClient, 'get').mockImplementation(async (path, options) =>
    path.endsWith('referralsmgm')
      ? {
          status: 200,
          headers: {},
          data: {
            items: [contact, { ...contact, ContactName: 'Rui Lima' }, { FirstRedempBonusEarned_c: 0 }],
            MaxBonus_c: 10,
          } as never,
        }
      : get(path, options),
  );
  await openProgramme(caetano, 'MGM');
  expect(await screen.findByText(/1\.000 zolt$/)).toBeOnTheScreen();
  expect(screen.getByText('Suas indicações (2/10)')).toBeOnTheScreen();
  expect(screen.getAllByText('+300 em 5/03/2024')).toHaveLength(2);
});

test('what points are worth at the till follows what is typed', async () => {
  await openProgramme(caetano, 'PDV');
  expect(await screen.findByText('R$ 5,00')).toBeOnTheScreen();
  await fireEvent.changeText(screen.getByLabelText('Quantidade de zolt'), '999999');
  expect(screen.getByText('R$ 9.999,99')).toBeOnTheScreen();
  expect(screen.getByText(/Casteli, Tellmark e Vlo\.$/)).toBeOnTheScreen();
  expect(['', '05', '0', '50'].map(toPoints)).toEqual(['0', '5', '0', '50']);
});

test('a colour without its sign gets it', () => {
  expect(['ffffff', '112233', '#fff', 'red'].map(toColor)).toEqual(['#ffffff', '#112233', '#fff', 'red']);
});

const navigation = { navigate: jest.fn() };

function FakeChallenge({ ref, onVerify }: { ref: Ref<object>; onVerify(token: string): void }) {
  useImperativeHandle(ref, () => ({ open: () => onVerify('person') }));
  return null;
}

/** The screen in the programme's own app, for somebody who isn't signed in. */
function Visit() {
  const { storeParams } = useParams();
  const { setIsLogged } = useAuth();
  const begin = useEffectEvent(() => {
    storeParams({ Recaptcha: FakeChallenge as never });
    setIsLogged(false);
  });
  useEffect(() => begin(), []);
  const props = { route: { params: { partner: brand('Vendro') } }, navigation };
  const insets = { top: 0, right: 0, bottom: 0, left: 0 };
  return (
    <SafeAreaProvider initialMetrics={{ insets, frame: { x: 0, y: 0, width: 360, height: 740 } }}>
      <JoinPartner {...(props as unknown as ComponentProps<typeof JoinPartner>)} />
    </SafeAreaProvider>
  );
}

test.each([
  ['264.575.131-82', 'Falta pouco para juntar zolt'],
  ['529.982.247-25', 'Você ainda não é Zolt'],
  ['111.111.111-11', 'Não foi possível continuar'],
])('a visitor with the CPF %s reads "%s"', async (cpf, title) => {
  await renderInProgramme(<Visit />);
  await fireEvent.changeText(await screen.findByLabelText('CPF'), cpf);
  await press('Ir para o Vendro');
  expect(await screen.findByText(title)).toBeOnTheScreen();
});

test('a visitor who is a member goes on to the shop', async () => {
  await renderInProgramme(<Visit />);
  await fireEvent.changeText(await screen.findByLabelText('CPF'), '316.227.766-31');
  await press('Ir para o Vendro');
  const params = { partner: brand('Vendro'), memberNumber: '31622776631' };
  await waitFor(() => expect(navigation.navigate).toHaveBeenCalledWith('JoinRedirect', params));
});
