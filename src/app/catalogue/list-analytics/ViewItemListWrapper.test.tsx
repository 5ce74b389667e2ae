/*
 * Checks which products of a rendered ViewItemListWrapper reach logEvent, when, and with what
 * index. observe gives the wrapper a child that draws nothing and only hands over its viewability
 * callback, so that show can play a scrolling list by calling it with positions. Fake timers stand
 * for the pause after scrolling, and seen reads the logged items back as pairs of id and index.
 */
import { act } from '@testing-library/react-native';
import { setTagifyOptions } from '~/app/core/analytics';
import * as analytics from '~/platform/analytics';
import { renderComponent } from '~/testing/renderComponent';
import { ViewItemListWrapper } from './ViewItemListWrapper';

type Handler = (change: { viewableItems: { index: number }[] }) => void;

const ad = (slot: string) => ({ isSponsored: true, slot });
const product = (skuString: string) => ({
  __typename: 'Product',
  skuString,
  name: `Produto ${skuString}`,
  price: { value: 7.5 },
  oldPrice: { value: 10 },
});
const rows = [ad('/1'), ad('/2'), ...['1', '2', '3', '4'].map(product)];

async function observe(name: string) {
  jest.useFakeTimers();
  const logged = jest.spyOn(analytics, 'logEvent').mockClear();
  // A Set counts a callback that keeps its identity over renders once; the first test relies on
  // this when it expects a size of 1 after a rerender with a new array.
  const handlers = new Set<Handler>();
  const element = (data: readonly object[] = [...rows]) => (
    <ViewItemListWrapper data={data} item_list_name={name} item_list_id="vitrine">
      {({ onViewableItemsChanged }) => {
        handlers.add(onViewableItemsChanged);
        return null;
      }}
    </ViewItemListWrapper>
  );
  const { rerender } = await renderComponent(element());
  await rerender(element());
  const show = async (positions: number[], pause = 500) => {
    for (const handler of handlers) handler({ viewableItems: positions.map(index => ({ index })) });
    await act(() => jest.advanceTimersByTime(pause));
  };
  const seen = () =>
    logged.mock.calls.map(([, params]) =>
      (params as { items: { item_id: string; index: number }[] }).items.map(item => [
        item.item_id,
        item.index,
      ]),
    );
  const replace = async (data: readonly object[]) => {
    await rerender(element(data));
    await act(() => jest.advanceTimersByTime(500));
  };
  return { show, seen, handlers, logged, replace };
}

afterEach(() => jest.useRealTimers());

test('products are told once, when scrolling pauses, counted without the ads', async () => {
  setTagifyOptions({ eventScreen: '/search/' });
  const { show, seen, handlers, logged } = await observe('busca - dipirona');
  expect(handlers.size).toBe(1);
  // 400 ms is too short a pause, so this view is never reported and the ad at position 0 isn't
  // counted yet. Product '1' at position 2 therefore gets 2 + 1 - 1 = 2.
  await show([0, 1, 2], 400);
  expect(seen()).toEqual([]);
  await show([1, 2, 3]);
  await show([4, 5]);
  await show([0, 1, 2, 3]);
  expect(seen()).toEqual([
    [
      ['1', 2],
      ['2', 3],
    ],
    [
      ['3', 4],
      ['4', 5],
    ],
  ]);
  // The discount is 10 - 7.5. The empty object holds the second item's place, as toMatchObject
  // wants arrays of equal length.
  expect(logged.mock.calls[0]?.[1]).toMatchObject({
    item_list_name: 'busca - dipirona',
    items: [{ item_list_name: 'busca - dipirona', coupon: 'nao disponivel', discount: 2.5 }, {}],
  });
});

test('the products that take the places of ads that did not come are told too', async () => {
  const { show, seen, replace } = await observe('busca - dipirona');
  await show([0, 1, 2, 3]);
  // With both ads gone, product '3' stands at position 2 and gets 2 + 1 - 0 = 3.
  await replace(rows.slice(2));
  await show([0, 1, 2, 3]);
  expect(seen().flat()).toEqual([
    ['1', 1],
    ['2', 2],
    ['3', 3],
    ['4', 4],
  ]);
});

test('a list without a name tells nothing', async () => {
  const { show, seen } = await observe('');
  await show([2, 3]);
  expect(seen()).toEqual([]);
});
