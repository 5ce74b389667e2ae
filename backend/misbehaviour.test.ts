import { backend, run } from './testing/runOperation';

beforeEach(() => backend.reset());

const ask = () => run('list-delivery.query', {});

it.each([
  [{ kind: 'error', error: { message: 'Fora do ar' } }, 'Fora do ar'],
  [{ kind: 'http', status: 502 }, 'HTTP 502'],
  [{ kind: 'lost' }, 'Network request failed'],
  [{ kind: 'expired-token' }, 'jwt expired'],
] as const)('fails as told, as often as told: %j', async (rule, message) => {
  backend.misbehave({ operation: 'list-delivery', times: 2, ...rule });
  await expect(ask()).rejects.toThrow(message);
  await expect(run('list-category.query', {})).resolves.toBeDefined();
  await expect(ask()).rejects.toThrow(message);
  await expect(ask()).resolves.toBeDefined();
});

it('answers late, so that a later question is answered first', async () => {
  backend.misbehave({ operation: 'ListDelivery', kind: 'late', delay: 50 });
  const order: string[] = [];
  await Promise.all([ask().then(() => order.push('first')), ask().then(() => order.push('second'))]);
  expect(order).toEqual(['second', 'first']);
});

it('tells of a remote document as soon as it changes', async () => {
  const watch = async (version: number) => {
    const body = JSON.stringify({ documents: { 'oauth/staging': version, 'nowhere/none': 0 } });
    return (await backend.fetch('/remote-documents/watch', { method: 'POST', body })).json();
  };
  const known = (await watch(-1)).documents['oauth/staging'];
  const news = watch(known.version);
  backend.setDocument('app-update', 'staging', { minVersion: '9.0.0' });
  backend.setDocument('oauth', 'staging', { enable_pre_login: true });
  expect(Object.values((await news).documents)).toMatchObject([{ data: { enable_pre_login: true } }]);
});

it('does twice also what a body asks for', async () => {
  backend.misbehave({ operation: '/events/', kind: 'twice' });
  await backend.fetch('/events/sampler', { method: 'POST', body: '{"name":"opened"}' });
  await expect((await backend.fetch('/events/sampler')).json()).resolves.toHaveLength(2);
});
