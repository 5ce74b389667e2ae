import { ProductScroll } from './ProductScroll';

jest.mock('~/platform/attribution', () => ({ logEvent: jest.fn() }));
const { logEvent } = jest.requireMock('~/platform/attribution');
const settle = () => new Promise(resolve => setTimeout(resolve, 0));

test('the footer stands in wherever the buy box is not whole on the screen', () => {
  const scroll = new ProductScroll();
  scroll.handleBuyBoxLayout({ y: 600, height: 140 });
  expect(scroll.state.showFooter).toBe(false);
  scroll.handlePageLayout(684);
  const needed = [0, 56, 300, 600, 601].map(y => {
    scroll.handleScroll(y, '');
    return scroll.state.isFooterNeeded;
  });
  expect(needed).toEqual([true, false, false, false, true]);
});

test('the list of related products is reported once, cut to its limit', async () => {
  const scroll = new ProductScroll();
  scroll.handleScroll(401, 'Saúde');
  await settle();
  expect(logEvent).not.toHaveBeenCalled();
  scroll.handleRelatedProductResult(Array.from({ length: 30 }, (_, index) => 1001 + index));
  scroll.handleRelatedProductResult([1]);
  for (const y of [400, 402, 500]) scroll.handleScroll(y, 'Saúde');
  await settle();
  expect(logEvent).toHaveBeenCalledTimes(1);
  const [, { af_content_list }] = logEvent.mock.calls[0];
  expect(af_content_list).toHaveLength(115);
  expect(af_content_list).toMatch(/^1001, 1002, .*, 1019, 1$/);
});
