import { WindowTurn, windowsAtRest, windowsSettled } from './WindowTurn';

let steps: string[] = [];
beforeEach(() => {
  jest.useFakeTimers();
  steps = [];
});
afterEach(() => {
  jest.runAllTimers();
  jest.useRealTimers();
});

const create = (name: string, outer: WindowTurn | null = null) =>
  new WindowTurn(outer, isVisible => steps.push(`${isVisible ? 'opens' : 'closes'} ${name}`));

function open(name: string, outer?: WindowTurn) {
  const window = create(name, outer);
  window.want(true);
  window.hasOpened();
  steps = [];
  return window;
}

test('a window opens when the one before has gone', () => {
  const first = open('first');
  const second = create('second');
  second.want(true);
  first.want(false);
  expect(steps).toEqual(['closes first']);
  first.hasClosed();
  expect(steps).toEqual(['closes first', 'opens second']);
  second.hasOpened();
  second.want(false);
  second.hasClosed();
});

test('a browser waits for the window that its link stood in', async () => {
  const window = open('it');
  let isAtRest = false;
  void windowsAtRest().then(() => {
    isAtRest = true;
  });
  window.want(false);
  await jest.advanceTimersByTimeAsync(400);
  expect(isAtRest).toBe(false);
  window.hasClosed();
  await jest.advanceTimersByTimeAsync(50);
  expect(isAtRest).toBe(true);
});

test('whoever takes pages away waits for the window that opens in them', async () => {
  const window = create('it');
  window.want(true);
  let isSettled = false;
  void windowsSettled().then(() => {
    isSettled = true;
  });
  await jest.advanceTimersByTimeAsync(400);
  expect(isSettled).toBe(false);
  window.hasOpened();
  await jest.advanceTimersByTimeAsync(50);
  expect(isSettled).toBe(true);
  window.leave();
});

test('one that is wanted again while it closes opens anew', () => {
  const window = open('it');
  window.want(false);
  window.want(true);
  window.want(false);
  window.want(true);
  expect(steps).toEqual(['closes it']);
  window.hasClosed();
  expect(steps).toEqual(['closes it', 'opens it']);
  // It isn't closed before it is open.
  window.want(false);
  expect(steps).toHaveLength(2);
  window.hasOpened();
  expect(steps).toEqual(['closes it', 'opens it', 'closes it']);
  window.hasClosed();
});

test('an outer one closes after the one that stands in it', () => {
  const outer = open('outer');
  const inner = open('inner', outer);
  outer.want(false);
  expect(steps).toEqual(['closes inner']);
  inner.hasClosed();
  expect(steps).toEqual(['closes inner', 'closes outer']);
  outer.hasClosed();
  inner.leave();
  outer.leave();
});

test('one that was removed, or never shown, keeps nobody waiting for long', () => {
  const removed = open('removed');
  const unseen = create('unseen');
  const last = create('last');
  removed.leave();
  unseen.want(true);
  last.want(true);
  expect(steps).toEqual([]);
  jest.advanceTimersByTime(700);
  expect(steps).toEqual(['opens unseen']);
  unseen.want(false);
  jest.advanceTimersByTime(5700);
  expect(steps).toEqual(['opens unseen', 'closes unseen', 'opens last']);
  last.leave();
});

test('one that the system kept from opening tries again, and lets others go first', () => {
  const covered = create('covered');
  const other = create('other');
  covered.want(true);
  other.want(true);
  jest.advanceTimersByTime(5700);
  expect(steps).toEqual(['opens covered', 'closes covered', 'opens other']);
  other.hasOpened();
  other.want(false);
  other.hasClosed();
  expect(steps.slice(3)).toEqual(['closes other', 'opens covered']);
  covered.hasOpened();
  jest.advanceTimersByTime(5000);
  expect(steps).toHaveLength(5);
  covered.leave();
});
