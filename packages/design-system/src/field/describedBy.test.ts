import { Platform } from 'react-native';
import { fieldDescribedBy } from './describedBy';

afterEach(() => jest.restoreAllMocks());

const accessibilityLabel = 'Número do cartão';
const note = 'Campo obrigatório';

test.each([
  ['a text', { value: '4111' }, 'Número do cartão. Campo obrigatório'],
  ['a blank placeholder', { value: '', placeholder: ' ' }, 'Número do cartão. Campo obrigatório'],
  ['its name as a placeholder', { value: '', placeholder: accessibilityLabel }, note],
  ['nothing', { value: '', placeholder: '' }, note],
  ['a hidden password', { value: '123', secureTextEntry: true }, note],
])("on Android a field that holds %s says its name where it isn't heard otherwise", (_case, field, hint) => {
  jest.replaceProperty(Platform, 'OS', 'android');
  expect(fieldDescribedBy('', note, { accessibilityLabel, ...field })).toEqual({ accessibilityHint: hint });
});

test("without a note the name's hint differs from the label, or Android wouldn't read it", () => {
  const field = { accessibilityLabel, value: '4111' };
  expect(fieldDescribedBy('', undefined, field)).toEqual({});
  jest.replaceProperty(Platform, 'OS', 'android');
  expect(fieldDescribedBy('', undefined, field)).toEqual({ accessibilityHint: 'Número do cartão.' });
});
