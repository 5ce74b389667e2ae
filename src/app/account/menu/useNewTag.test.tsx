import { act, renderHook } from '@testing-library/react-native';
import { Container } from '~/app/core/container';
import { LocalDataSource } from '~/app/core/storage';
import { useNewTag } from './useNewTag';

const HOUR = 3_600_000;
const ago = (hours: number) => String(new Date(Date.now() - hours * HOUR));

const show = async (since?: string) => {
  const store = new LocalDataSource();
  Container.set(LocalDataSource, store);
  if (since) await store.set('zolt-tag-new-since', since);
  else await store.removeKeys(['zolt-tag-new-since']);
  return renderHook(useNewTag);
};

it.each([
  ['seen for the first time', undefined, true],
  ['known for 30 days and 11 hours', ago(30 * 24 + 11), true],
  ['known for 30 days and 12 hours', ago(30 * 24 + 12), false],
])('a programme %s', async (_, since, expected) => {
  const { result } = await show(since);
  expect(result.current[0]).toBe(expected);
});

it('is no longer new after a tap, also at the next start', async () => {
  const { result } = await show();
  await act(async () => result.current[1]());
  expect(result.current[0]).toBe(false);
  const next = await renderHook(useNewTag);
  expect(next.result.current[0]).toBe(false);
});
