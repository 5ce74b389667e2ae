import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import * as ads from '~/platform/ads';
import { backend, startApp } from '~/testing';
import { renderComponent } from '~/testing/renderComponent';
import { CustomTargetingType, SearchSponsoredProduct, SearchSponsoredProductAutocomplete } from '.';

const slot = { slot: '/4000/app/produto_patrocinado/1', type: '12001' };
const requests = () => jest.mocked(ads.requestAd).mock.calls.map(([request]) => request);

beforeEach(async () => {
  jest.spyOn(ads, 'requestAd').mockClear();
  await startApp();
});

test('an ad is asked for once the term stands still, and its product opens', async () => {
  const onTap = jest.fn();
  const click = jest.spyOn(ads, 'reportAd');
  const card = (term: string) => (
    <SearchSponsoredProduct {...slot} term={term} correlatorGroup="7" onTap={onTap} />
  );
  const { rerender } = await renderComponent(card('dip'));
  await rerender(card('dipi'));
  await rerender(card('dipirona'));
  const name = await screen.findByText(/Dipirona/i, {}, { timeout: 3000 });
  expect(requests()).toEqual([
    { slot: slot.slot, templateId: '12001', targeting: { calmiquor_native: 'dipirona' }, correlator: '7' },
  ]);
  expect(screen.getByRole('link', { name: /Patrocinado/ })).toBeOnTheScreen();
  await fireEvent.press(name);
  expect(onTap.mock.calls[0][0]).toMatchObject({ __typename: 'Product', sku: expect.any(Number) });
  expect(click).toHaveBeenCalledWith('click', slot.slot);
});

test('while a product is chosen for a reminder, an advertised suggestion is one to choose', async () => {
  const onTapGoToReminder = jest.fn();
  await renderComponent(
    <SearchSponsoredProductAutocomplete
      {...slot}
      index={0}
      term="dipirona"
      onTapGoToReminder={onTapGoToReminder}
    />,
  );
  await fireEvent.press(await screen.findByRole('button', { name: /Dipirona/ }, { timeout: 3000 }));
  const chosen = { sku: expect.any(Number), name: expect.stringMatching(/^Dipirona/) };
  expect(onTapGoToReminder.mock.calls).toEqual([[chosen]]);
});

test('a category has ads of its own, and a list without term and category has none', async () => {
  const { rerender } = await renderComponent(
    <SearchSponsoredProduct
      {...slot}
      categoryId={12400}
      customTargetingType={CustomTargetingType.CATEGORY}
    />,
  );
  await waitFor(() => expect(requests()[0]?.targeting).toEqual({ calmiquor_categoria: '12400' }));
  await rerender(<SearchSponsoredProduct {...slot} />);
  await act(() => new Promise(resolve => setTimeout(resolve, 600)));
  expect(requests()).toHaveLength(1);
});

test('a place without an ad disappears and its list hears of it', async () => {
  backend.misbehave({ operation: '/ads', kind: 'http' });
  const onAddFailedToLoad = jest.fn();
  await renderComponent(
    <SearchSponsoredProduct {...slot} term="dipirona" onAddFailedToLoad={onAddFailedToLoad} />,
  );
  await waitFor(() => expect(onAddFailedToLoad).toHaveBeenCalledTimes(1));
  expect(screen.toJSON()).toBeNull();
});
