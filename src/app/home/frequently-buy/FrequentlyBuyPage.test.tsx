import { act, screen } from '@testing-library/react-native';
import { Navigation } from '~/app/core/navigation';
import { backend, renderApp, startApp } from '~/testing';

const banner = /^banner publicitário/;
const product = /^Alerzina 10 mg/;

test('a campaign that comes late moves no product, and is there when the customer is back', async () => {
  jest.spyOn(console, 'log').mockImplementation();
  await startApp({ customer: { username: 'marina@exemplo.com', password: 'marina123' } });
  await renderApp({ keepStorage: true });
  backend.misbehave({ operation: '/campaigns', kind: 'late', delay: 2500 });
  await act(async () => Navigation.navigate('FrequentlyBuyPage'));
  expect((await screen.findAllByText(product, {}, { timeout: 5000 })).length).toBeGreaterThan(0);
  const late = { timeout: 5000 };
  expect(await screen.findByLabelText(banner, { includeHiddenElements: true }, late)).toBeTruthy();
  expect(screen.queryByLabelText(banner)).toBeNull();
  await act(async () => Navigation.showModal('ProductDetailPage', { sku: 106000 }));
  await act(async () => Navigation.pop());
  expect(await screen.findByLabelText(banner)).toBeTruthy();
});
