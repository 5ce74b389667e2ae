import { DeviceEventEmitter } from 'react-native';
import { verifyIsUrlSite } from './verifyIsUrlSite';

const site = 'www.calmitov.example';
const base = 'https://app.calmitov.example/';
const home = `${base}home`;
const resolve = (link: string) => verifyIsUrlSite(link, base, home, site);

const answer = jest.fn();
beforeEach(() => {
  answer.mockReset().mockRejectedValue(new Error('offline'));
  global.fetch = answer;
});

test.each([
  ['/campanhas/inverno?x=1', 'hotpage?url=/campanhas/inverno'],
  ['/busca?w=dipirona', 'searchresults?term=dipirona'],
  ['?w=dipirona', 'searchresults?term=dipirona'],
  ['/', 'home'],
])('%s is known without a request', async (path, expected) => {
  expect(await resolve(`https://${site}${path}`)).toBe(base + expected);
  expect(answer).not.toHaveBeenCalled();
});

test.each([
  [{ type: 'product', sku: '123' }, 'product?sku=123'],
  [{ type: 'category', id: 7 }, 'searchresults?categoryId=7'],
  [{ type: 'collection', id: 12 }, 'collection?id=12'],
  [{ type: 'brand', id: 1 }, 'home'],
  [null, 'home'],
])('the site says what an address shows: %j', async (routes, expected) => {
  answer.mockResolvedValue({ json: async () => ({ data: { routes } }) });
  expect(await resolve(`https://${site}/dipirona-500mg/p`)).toBe(base + expected);
  expect(JSON.parse(answer.mock.calls[0][1].body).variables).toEqual({ url: 'dipirona-500mg/p' });
});

test('an address that the site cannot explain opens the home page', async () => {
  expect(await resolve(`https://${site}/dipirona`)).toBe(home);
});

test('a link of another host goes back to the platform', async () => {
  const received = jest.fn();
  DeviceEventEmitter.addListener('url', received);
  expect(await resolve('https://other.example/x')).toBeUndefined();
  expect(received).toHaveBeenCalledWith({ url: 'https://other.example/x' });
});
