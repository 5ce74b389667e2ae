import type { HostInstance, MeasureLayoutOnSuccessCallback } from 'react-native';
import type { ProductDetail } from '../ProductDetail';
import { ProductScroll } from './ProductScroll';

jest.mock('~/platform/attribution', () => ({ logEvent: jest.fn() }));
const { logEvent } = jest.requireMock('~/platform/attribution');
const settle = () => new Promise(resolve => setTimeout(resolve, 0));

/** A page 700 points high, whose ways to buy begin at 500. */
function open(buttons: { y: number; height: number }[], height: number, pbm?: { isApplied: boolean }) {
  const scroll = new ProductScroll(() => ({ pbm }) as ProductDetail);
  scroll.buyBox.current = {} as HostInstance;
  for (const { y, height } of buttons) {
    const measureLayout = (_: unknown, tell: MeasureLayoutOnSuccessCallback) => tell(0, y, 358, height);
    scroll.followBuyButton({ measureLayout } as HostInstance);
  }
  scroll.handlePageLayout(700);
  scroll.handleHeadLayout(500);
  scroll.handleBuyBoxLayout(height);
  return scroll;
}
const first = { y: 100, height: 50 };
const second = { y: 300, height: 50 };
const downAndUp = [0, 600, 601, 800, 801, 860, 800, 600, 0, -100];

test.each<[string, Parameters<typeof open>, number[]]>([
  ['its only button is not whole in sight', [[first], 160], [601, 800, 801, 860, 800]],
  ['one is still below the fold', [[{ y: 160, height: 50 }], 220], [0, 800, 801, 860, 800, 0, -100]],
  ['neither of two is', [[first, second], 360], [801, 860]],
  ["the customer has been past a laboratory's price", [[first, second], 360, { isApplied: false }], [860]],
  ["a laboratory's price holds anyway", [[first], 160, { isApplied: true }], [601, 800, 801, 860, 800]],
])('the footer stands in where %s', (_case, page, expected) => {
  const scroll = open(...page);
  const needed = downAndUp.filter(y => {
    scroll.handleScroll(y, '');
    return scroll.state.isFooterNeeded;
  });
  expect(needed).toEqual(expected);
});

test('the list of related products is reported once, cut to its limit', async () => {
  const scroll = new ProductScroll(() => undefined);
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
