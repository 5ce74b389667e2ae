/*
 * Checks that adding a banner calls its callback at once, and what the queue's state holds as
 * banners leave.
 */
import { BannerQueueProvider } from './BannerQueueProvider';

test('every banner may load at once, and one whose ad never comes holds up no other', () => {
  const queue = new BannerQueueProvider();
  const [first, second] = [queue.createKey(), queue.createKey()];
  expect(first).toMatch(/^[A-Za-z0-9]{15}$/);
  const [load, loadOther] = [jest.fn(), jest.fn()];
  queue.addKey(first, load);
  queue.addKey(second, loadOther);
  expect([load, loadOther].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);

  // Removing the first moves the second out of `keys` and makes it the `activeKey`.
  queue.removeKey(first);
  expect(queue.state).toEqual({ keys: [], activeKey: second });
  queue.removeKey(second);
  expect(queue.state).toEqual({ keys: [], activeKey: null });
});
