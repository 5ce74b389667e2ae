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

test.each([
  ['a telephone number', 'tel:0800 002-3030', 'tel:0800002-3030'],
  ['one that an iPhone asks about first', ' telprompt:0800 002-3030', 'telprompt:0800002-3030'],
  [
    'a mail with its subject',
    'mailto:sac@loja.example?subject=Não chegou <2>',
    'mailto:sac@loja.example?subject=N%C3%A3o%20chegou%20%3C2%3E',
  ],
  [
    'one that is coded',
    'https://loja.example/?q=p%C3%B3+de+arroz&a=[1]#b',
    'https://loja.example/?q=p%C3%B3+de+arroz&a=[1]#b',
  ],
])('%s opens as it is written for people', (_case, written, address) => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue();
  openAddress(written);
  expect(openURL).toHaveBeenLastCalledWith(address);
});
