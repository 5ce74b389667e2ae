import { waitFor } from '@testing-library/react-native';
import { Container } from '~/app/core/container';
import { backend, startApp } from '~/testing';
import { TradePosition, TradeProvider } from '.';

async function start() {
  await startApp();
  const trade = Container.get(TradeProvider);
  await waitFor(() => expect(trade.state.homeSlots).not.toHaveLength(0));
  const lookups = () => backend.operations.filter(({ name }) => name === 'ListTradeSlot').length;
  return { trade, lookups };
}

test('the slots without a page arrive as a change and are asked for again after a failure', async () => {
  backend.misbehave({ operation: 'list-trade-slot', kind: 'error' });
  await startApp();
  const trade = Container.get(TradeProvider);
  const heard = jest.fn();
  trade.subscribe(heard);
  await trade.loadHomeSlots();
  await waitFor(() => expect(backend.state.misbehaviours).toHaveLength(0));
  await waitFor(async () => {
    await trade.loadHomeSlots();
    expect(heard).toHaveBeenCalled();
  });
  const combos = trade.filterSlots(({ position }) => position === TradePosition.SQA);
  expect(trade.sortByOrder(combos).map(({ order }) => order)).toEqual([1, 2, 3]);
});

test('found slots are kept, an empty answer is not', async () => {
  const { trade, lookups } = await start();
  backend.misbehave({ operation: 'list-trade-slot', kind: 'error' });
  expect(await trade.findSponsoredProductPDP()).toEqual([]);
  const found = await trade.findSponsoredProductPDP();
  expect(found).toHaveLength(4);
  const before = lookups();
  expect(await trade.findSponsoredProductPDP()).toBe(found);
  expect(lookups()).toBe(before);
});

test('a category never shows the slots of the one before', async () => {
  const { trade } = await start();
  const sponsored = () =>
    trade.filterSlots(({ slot }) => slot.includes('produto-patrocinado')).map(({ slot }) => slot);
  backend.misbehave({ operation: 'list-trade-slot', kind: 'late', delay: 60 });
  const late = trade.findSlotByCategory(7967);
  await trade.findSlotByCategory(12400);
  await late;
  expect(sponsored()).toHaveLength(2);
  expect(sponsored().every(slot => slot.includes('categoria-12400'))).toBe(true);
  void trade.findSlotByCategory(7967);
  expect(sponsored()).toEqual([]);
});

test('a switch keeps the value that it was first read with', async () => {
  backend.setRemoteConfig({ enable_admanager_sponsored_product_pdp: false });
  const { trade } = await start();
  expect(trade.getFlagsFeaturedSponsoredProductPDP()).toEqual([false]);
  expect(trade.state.enableAdmanagerSponsoredProductPDP).toBe(false);
  expect(trade.state.enabledSQA).toBeNull();
});
