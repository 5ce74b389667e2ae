import { POST } from './pageScript';

/** Has a page post a text, where it finds such objects. */
const runPage = (window: object, parent?: object) =>
  new Function('window', 'ReactNativeWebView', 'parent', `${POST} post('oi');`)(
    window,
    (window as { ReactNativeWebView?: object }).ReactNativeWebView,
    parent,
  );

test('a page reaches the app on phones, where Android takes nothing but the text, and in a browser', () => {
  const received: unknown[] = [];
  const postMessage = (...all: unknown[]) => {
    received.push(all);
  };
  runPage({ ReactNativeWebView: { postMessage } });
  runPage({}, { postMessage });
  expect(received).toEqual([['oi'], ['oi', '*']]);
});
