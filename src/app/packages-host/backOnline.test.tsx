import { act, screen, waitFor } from '@testing-library/react-native';
import { packageService } from '@zq-bc/ports';
import { Container } from '~/app/core/container';
import { NetworkStatusProvider } from '~/app/core/graphql';
import { LocationProvider } from '~/app/core/location';
import { backend, renderApp } from '~/testing';

beforeEach(() => {
  const location = { latitude: '-23.56', longitude: '-46.65' };
  jest.spyOn(LocationProvider.prototype, 'getLocation').mockResolvedValue({ location } as never);
  for (const channel of ['log', 'warn', 'error'] as const) jest.spyOn(console, channel).mockImplementation();
});

test.each([
  ['coupons', 'ListCoupons', 'coupon/home-coupon', 'Erro ao buscar cupons', /^Ver regras/],
  ['offers', 'getOfferSections', 'offer/home', 'Algo deu errado', /^Ofertas ativas/],
  ['stores', 'ListStore', 'store/store-screen', 'Não conseguimos carregar as lojas.', /loja/],
])('%s that could not be loaded come when the customer is online again', async (...row) => {
  const [, operation, route, failure, content] = row;
  await renderApp({ customer: { username: '52998224725', password: 'marina123' } });
  await waitFor(() => expect(packageService('Navigator')).toBeTruthy());
  backend.misbehave({ operation, kind: 'error' });
  await act(async () => packageService('Navigator')?.navigate(route as 'offer/home', {}));
  await screen.findAllByText(failure);
  const network = Container.get(NetworkStatusProvider);
  await act(async () => network.setState({ hasInternetConnection: false }));
  await act(async () => network.setState({ hasInternetConnection: true }));
  await waitFor(() => expect(screen.queryAllByText(failure)).toEqual([]));
  expect((await screen.findAllByLabelText(content)).length).toBeGreaterThan(0);
});
