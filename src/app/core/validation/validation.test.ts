import { Linking, Platform } from 'react-native';
import * as alerts from '~/platform/systemAlert';
import { showSettingsAlert, validateObj, validNumber, validString } from '.';

test.each([
  [{ value: 'Analgésico Forte' }, 'analgesico forte'],
  [{ value: ' Meus Pedidos ', isScreenName: true }, 'meuspedidos'],
  [{ value: 'a'.repeat(100) }, 'a'.repeat(100)],
  [{ value: 'a'.repeat(101) }, 'nao disponivel'],
  [{ value: 'a'.repeat(101), length: 200 }, 'a'.repeat(101)],
  [{ value: 'a'.repeat(420), length: 5, isScreenName: true }, 'a'.repeat(420)],
  [{ value: 'undefined' }, 'nao disponivel'],
  [{ value: 12 }, 'nao disponivel'],
  [{ value: '300x250', validate: [300, 250] }, '300x250'],
  [{ value: '300xundefined', validate: [300, undefined] }, 'nao disponivel'],
])('the text of %j is sent as %j', (check, sent) => {
  expect(validString(check)).toBe(sent);
});

test.each([
  ['10', 10],
  ['12.5', 12.5],
  [1.005, 1],
  ['12,5', 0],
  ['abc', 0],
  [undefined, 0],
  [Number.POSITIVE_INFINITY, 0],
])('the number %j is sent as %j', (value, sent) => {
  expect(validNumber({ value })).toBe(sent);
});

test('a record is complete when every named member says something', () => {
  const record = { id: '0', name: 'Dipirona', list: [], price: 0, brand: 'nao disponivel' };
  expect(validateObj(record, ['id', 'name'])).toBe(true);
  expect(validateObj(record, [])).toBe(true);
  for (const name of ['list', 'price', 'brand', 'absent']) expect(validateObj(record, [name])).toBe(false);
});

test('the settings open from the alert, which can also be closed', () => {
  const alert = jest.spyOn(alerts, 'systemAlert').mockImplementation();
  const open = jest.spyOn(Linking, 'openSettings').mockResolvedValue();
  const platform = jest.replaceProperty(Platform, 'OS', 'android');
  const onOpened = jest.fn();
  showSettingsAlert('Ative as notificações', 'Ativar', undefined, onOpened);

  const [title, message, [cancel, confirm] = []] = alert.mock.calls[0] ?? [];
  expect([title, message, cancel?.text, confirm?.text]).toEqual([
    '',
    'Ative as notificações',
    'Cancelar',
    'Ativar',
  ]);
  cancel?.onPress?.();
  expect(open).not.toHaveBeenCalled();
  confirm?.onPress?.();
  expect(open).toHaveBeenCalledTimes(1);
  expect(onOpened).toHaveBeenCalledTimes(1);
  platform.restore();
});
