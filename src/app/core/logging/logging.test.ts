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

test('monitoring learns from a record what it is about, but not about whom', () => {
  const street = { street: 'Rua das Flores', number: '12', zipCode: '01310-100', city: 'São Paulo' };
  const order = {
    numberOrder: 'PED-77',
    products: [{ sku: 101001, name: 'Dipirona', image: 'https://img/dipirona@2x.png', ean: '7891234567895' }],
    pickUp: { store: { name: 'Loja Centro', phone: '(11) 3333-4444', address: street } },
  };
  const personal = {
    updateUser: { name: 'Ana Lima', phoneMobile: '11987654321', subscriber: true },
    customer: { document: '52998224725', name: 'Ana Lima', birthdate: '1990-03-05' },
    address: { ...street, name: 'Casa' },
    data: 'ana@exemplo.com',
    message: 'O CPF 529.982.247-25 já tem conta',
    prescription: { picture: 'R0lGOD', patient: 'Ana Lima' },
    files: [{ name: 'receita.jpg', data: 'data:image/jpeg;base64,R0lGOD' }],
  };
  const given = { order, personal };
  new LogService().eventCustom({ context: given });
  const [action] = jest.mocked(monitoring.addAction).mock.lastCall ?? [];
  const { context } = action as { context: typeof given };
  expect(context.order).toEqual(order);
  expect(context.personal).toMatchObject({
    updateUser: { subscriber: true },
    address: { city: 'São Paulo' },
    message: 'O CPF *** já tem conta',
    files: [{ name: 'receita.jpg' }],
  });
  expect(JSON.stringify(context.personal)).not.toMatch(/Ana|Casa|Flores|01310|1990|529|8765|exemplo|R0lGOD/);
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
