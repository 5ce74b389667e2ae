import { getItem } from 'expo-secure-store';
import { readSecret } from './keychain';

jest.mock('expo-secure-store', () => ({ getItem: jest.fn() }));
const find = jest.mocked(getItem);
const fail = () => {
  throw new Error('Could not decrypt the value');
};

test('a secret is read once, in spite of a passing failure, and its absence is not remembered', () => {
  find.mockReturnValueOnce(null);
  expect(readSecret('key')).toBeUndefined();
  find.mockImplementationOnce(fail).mockReturnValueOnce('secret');
  expect(readSecret('key')).toBe('secret');
  find.mockImplementation(fail);
  expect(readSecret('key')).toBe('secret');
  expect(() => readSecret('another')).toThrow('Could not decrypt');
});
