import { registerPressKeys } from './pressKeys.web';

test.each([
  ['DIV', 'checkbox', ' ', 1],
  ['DIV', 'link', 'Enter', 1],
  ['DIV', 'link', ' ', 0],
  // These the browser or the toolkit presses already.
  ['A', 'link', 'Enter', 0],
  ['DIV', 'button', ' ', 0],
])('%s with role %s and key "%s"', (tagName, role, key, presses) => {
  const click = jest.fn();
  const addEventListener = jest.fn();
  Object.assign(globalThis, { document: { addEventListener } });
  registerPressKeys();
  Reflect.deleteProperty(globalThis, 'document');
  const target = { tagName, click, getAttribute: () => role };
  addEventListener.mock.calls[0][1]({ key, target, preventDefault: () => undefined });
  expect(click).toHaveBeenCalledTimes(presses);
});
