import type { HostInstance } from 'react-native';
import type { ProductDetail } from '../ProductDetail';
import { ProductScroll } from './ProductScroll';

jest.mock('~/platform/attribution', () => ({ logEvent: jest.fn() }));
const { logEvent } = jest.requireMock('~/platform/attribution');
const settle = () => new Promise(resolve => setTimeout(resolve, 0));

const laidOut = (top: number, height: number) => {
  const place = { top, height };
  const getBoundingClientRect = () => ({ ...place, bottom: place.top + place.height });
  return { place, view: { getBoundingClientRect, offsetHeight: height } as HostInstance };
};

/** A page that shows 700 points at once, and whose ways to buy begin at 500. */
function open(buttons: { y: number; height: number }[], height: number, pbm?: { isApplied: boolean }) {
  const scroll = new ProductScroll(() => ({ pbm }) as ProductDetail);
  const places = buttons.map(({ y, height }) => laidOut(500 + y, height));
  for (const { view } of places) scroll.followBuyButton(view);
  scroll.frame.current = laidOut(0, 700).view;
  scroll.head.current = laidOut(0, 500).view;
  scroll.buyBox.current = laidOut(500, height).view;
  scroll.handleLayout();
  return { scroll, places: places.map(({ place }) => place) };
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
  const { scroll } = open(...page);
  const needed = downAndUp.filter(y => {
    scroll.handleScroll(y, '');
    return scroll.state.isFooterNeeded;
  });
  expect(needed).toEqual(expected);
});

test('what moves by itself takes no button from under a finger', () => {
  const { scroll, places } = open([{ y: 150, height: 50 }], 300);
  const button = places[0] as { top: number };
  const isNeededAt = (top: number) => {
    button.top = top;
    scroll.handleLayout();
    return scroll.state.isFooterNeeded;
  };
  expect([650, 690, 700, 650].map(isNeededAt)).toEqual([false, false, true, true]);
  scroll.handleScroll(0, '');
  expect(scroll.state.isFooterNeeded).toBe(false);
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
