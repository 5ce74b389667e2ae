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
