import { NoConnectionError, UnauthorizedError } from '@zq-bc/ports';
import axios from 'axios';
import { Container } from '~/app/core/container';
import { NetworkStatusProvider } from '~/app/core/graphql';
import { UserProvider } from '~/app/core/session';
import * as monitoring from '~/platform/monitoring';
import { AxiosAdapter } from './AxiosAdapter';

const send = jest.fn();
const state = { hasInternetConnection: true };
let adapter: AxiosAdapter;

beforeEach(() => {
  send.mockReset();
  state.hasInternetConnection = true;
  axios.defaults.adapter = send;
  Container.set(NetworkStatusProvider, { state, subscribe: () => () => {} } as never);
  adapter = new AxiosAdapter();
});

it('sends the mapped body and gives the mapped answer', async () => {
  send.mockImplementation(async config => ({ config, status: 201, data: { id: 'card-token' }, headers: {} }));
  const answer = await adapter.fetch('http://gateway/tokens', {
    method: 'POST',
    headers: { 'x-app': '1' },
    params: { key: 'abc' },
    body: { number: '4111' },
    mapRequestBody: card => ({ type: 'card', card }),
    mapResponse: ({ data, status }) => [data, status],
  });
  expect(answer).toEqual([{ id: 'card-token' }, 201]);
  const [request] = send.mock.calls[0];
  expect(request).toMatchObject({ url: 'http://gateway/tokens', method: 'post', params: { key: 'abc' } });
  expect(JSON.parse(request.data)).toEqual({ type: 'card', card: { number: '4111' } });
  expect(request.headers['x-app']).toBe('1');
});

it('sends no body with a GET, which phones would refuse', async () => {
  send.mockImplementation(async config => ({ config, status: 200, data: {}, headers: {} }));
  await adapter.fetch('http://geocode', { params: { latlng: '-8.05,-34.88' } });
  expect(send.mock.calls[0][0].data).toBeUndefined();
});

it('tells monitoring which service was asked, and nothing of what was sent or answered', async () => {
  const report = [jest.spyOn(monitoring, 'startResource'), jest.spyOn(monitoring, 'stopResource')];
  send.mockImplementation(async config => ({
    config,
    status: 200,
    data: { id: 'card-secret' },
    headers: {},
  }));
  const card = { number: '4111-secret' };
  await adapter.fetch('https://gateway.example/secret?key=secret', { method: 'POST', body: { card } });
  const told = JSON.stringify(report.map(({ mock }) => mock.calls));
  expect(told).toContain('gateway.example');
  expect(told).not.toContain('secret');
});

it('drops an answer that comes when its customer has left', async () => {
  const session = Container.get(UserProvider);
  const who = jest.spyOn(session, 'getCustomerId').mockReturnValue('1001');
  send.mockImplementation(async config => {
    who.mockReturnValue('1002');
    return { config, status: 200, data: { id: 'card-token' }, headers: {} };
  });
  await expect(adapter.fetch('http://gateway/tokens')).rejects.toThrow(UnauthorizedError);
});

it('sends nothing without a connection, and hands on what a service refuses', async () => {
  const refused = Object.assign(new Error('Request failed'), { response: { status: 500 } });
  send.mockRejectedValue(refused);
  await expect(adapter.fetch('http://geocode')).rejects.toBe(refused);
  send.mockClear();
  state.hasInternetConnection = false;
  await expect(adapter.fetch('http://geocode')).rejects.toThrow(NoConnectionError);
  expect(send).not.toHaveBeenCalled();
});
