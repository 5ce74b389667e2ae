import * as crashReporting from '~/platform/crashReporting';
import * as monitoring from '~/platform/monitoring';
import { CrashlyticsService, logException } from './CrashlyticsService';
import { LogService } from './LogService';

jest.mock('~/platform/crashReporting');
jest.mock('~/platform/monitoring');

beforeEach(() => jest.clearAllMocks());

test('monitoring sees operations without their secrets and files, at any depth', () => {
  const log = new LogService();
  log.startResource('mutation', 'login', { input: { username: 'ana', password: 'segredo' }, token: null });
  log.stopResource('mutation', 'login', 200, {
    data: { login: { user: { name: 'Ana' }, tokens: [{ zoltToken: 'segredo' }], retoken: 'segredo' } },
  });
  log.startResource('mutation', 'create-order', {
    payments: [{ creditCardCode: 'segredo', installments: 2 }],
    check: { code: '123456', device: 'sms' },
    prescription: { picture: 'segredo'.repeat(2000) },
  });
  const seen = JSON.stringify([
    jest.mocked(monitoring.startResource).mock.calls,
    jest.mocked(monitoring.stopResource).mock.calls,
  ]);
  expect(seen).not.toMatch(/segredo|123456/);
  expect(seen).toContain('"installments":2');
});

test('monitoring learns how a call went, but neither about whom nor what they look for', () => {
  const given = {
    page: 2,
    subscriber: true,
    errors: [{ message: 'O CPF 529.982.247-25 e ana@exemplo.com já têm conta', path: ['createUser'] }],
    address: { street: 'Rua das Flores', number: '12', zipCode: '01310-100', city: 'São Paulo' },
    term: 'fluoxetina',
    products: [{ sku: 101001, name: 'Fluoxetina', qty: 2 }],
    // Nobody has named this field yet.
    treatment: 'Fluoxetina',
  };
  const log = new LogService();
  log.eventCustom({ context: given });
  log.updateCart(given.products);
  log.logError('Fale com ana@exemplo.com');
  const [action] = jest.mocked(monitoring.addAction).mock.lastCall ?? [];
  expect(action).toMatchObject({
    context: {
      page: 2,
      subscriber: true,
      errors: [{ message: 'O CPF *** e *** já têm conta', path: ['createUser'] }],
      address: { city: 'São Paulo' },
      products: [{ qty: 2 }],
    },
  });
  const seen = JSON.stringify([
    action,
    jest.mocked(monitoring.setAttributes).mock.calls,
    jest.mocked(monitoring.logError).mock.calls,
  ]);
  expect(seen).not.toMatch(/Flores|01310|529|exemplo|fluoxetina|101001/i);
});

test('the crash service hears of no customer by name', () => {
  const service = new CrashlyticsService();
  service.recordError(new Error('O e-mail ana@exemplo.com já tem conta'));
  service.logError('CPF 52998224725 inválido');
  const seen = JSON.stringify([
    jest.mocked(crashReporting.recordError).mock.calls,
    jest.mocked(crashReporting.log).mock.calls,
  ]);
  expect(seen).toContain('O e-mail *** já tem conta');
  expect(seen).not.toMatch(/exemplo|5299/);
});

test('calls of one name that overlap are ended one by one', () => {
  const log = new LogService();
  log.startResource('query', 'cart');
  log.startResource('query', 'cart');
  log.stopResource('query', 'cart', 200);
  log.stopResource('query', 'cart', 503);
  log.stopResource('query', 'cart', 0);
  const started = jest.mocked(monitoring.startResource).mock.calls.map(([key]) => key);
  const stopped = jest.mocked(monitoring.stopResource).mock.calls.map(([key, status]) => [key, status]);
  expect(stopped).toEqual([
    [started[0], 200],
    [started[1], 503],
  ]);
});

test('crash-log lines name their kind; data that refers to itself leaves the error name', () => {
  const service = new CrashlyticsService();
  service.logApiCall('add-cart-products');
  service.logError('sem aspas');
  const circle: { self?: object } = {};
  circle.self = circle;
  logException({ errorName: 'busca', data: circle });
  expect(jest.mocked(crashReporting.log).mock.calls.flat()).toEqual([
    '[API]: "add-cart-products"',
    '[ERROR]: sem aspas',
    '[ERROR]: {"error":"busca"}',
  ]);
});
