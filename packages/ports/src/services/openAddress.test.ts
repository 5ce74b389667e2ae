import { waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { reportFailuresTo } from '../failures/captureException';
import { openAddress } from './openAddress';

test.each([
  ['has nothing for', jest.fn(async () => Promise.reject(new Error('No app')))],
  [
    'takes for none',
    jest.fn(() => {
      throw new Error('Invalid URL');
    }),
  ],
])('an address that the phone %s is reported, and ends nothing', async (_case, openURL) => {
  const reports: unknown[] = [];
  reportFailuresTo(error => reports.push(error));
  jest.spyOn(Linking, 'openURL').mockImplementation(openURL);
  openAddress('');
  await waitFor(() => expect(reports).toEqual([expect.any(Error)]));
});

test('a telephone number is dialled as it is written for people', () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue();
  openAddress('tel:0800 002-3030');
  expect(openURL).toHaveBeenLastCalledWith('tel:0800002-3030');
});
