import { backend, startApp } from '~/testing';
import { Container } from '../container';
import { GraphQLMutationProvider } from './GraphQLMutationProvider';
import { GraphQLQueryProvider } from './GraphQLQueryProvider';

beforeEach(async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  await startApp();
});

test('a query runner keeps its hooks to itself, and shows data only while there are some', async () => {
  const [runner, other] = [Container.get(GraphQLQueryProvider), Container.get(GraphQLQueryProvider)];
  const [heard, failed, overheard] = [jest.fn(), jest.fn(), jest.fn()];
  runner.onSuccess(heard);
  runner.onError(failed);
  other.onSuccess(overheard);
  const ask = () => runner.query('address-by-zipcode', { zipCode: '01310100' }, { fetchPolicy: 'no-cache' });
  expect(runner.canShowData()).toBe(false);
  await ask();
  expect(heard.mock.calls).toEqual([
    [{ addressByZipCode: expect.objectContaining({ street: 'Avenida Paulista' }) }],
  ]);
  expect(runner.canShowData()).toBe(true);
  expect(runner.state.networkStatus).toBe(7);

  backend.misbehave({ operation: 'address-by-zipcode', kind: 'http' });
  await ask();
  expect(failed).toHaveBeenCalledWith(expect.objectContaining({ statusCode: 503 }));
  expect(runner.canShowData()).toBe(false);
  expect(overheard).not.toHaveBeenCalled();
});

test('the mutation runner is one for all, and forgets a hook when it is told to', async () => {
  const runner = Container.get(GraphQLMutationProvider);
  expect(Container.get(GraphQLMutationProvider)).toBe(runner);
  const failed = jest.fn();
  runner.onError(failed);
  const logIn = () => runner.mutate('login', { username: '52998224725', password: 'errada', rcToken: '' });
  await logIn();
  expect(runner.state).toMatchObject({ called: true, loading: false, error: expect.any(Error) });
  runner.unsetOnError();
  await logIn();
  expect(failed).toHaveBeenCalledTimes(1);
});
