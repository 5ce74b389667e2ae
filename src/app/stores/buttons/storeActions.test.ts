import { waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { AnalyticsService } from '~/app/core/analytics';
import { FlashMessageService } from '~/app/core/messages';
import * as alerts from '~/platform/systemAlert';
import { callStore, showRoute, writeToNumber, writeToPickUpStore, writeToStore } from './storeActions';

const openURL = jest.spyOn(Linking, 'openURL');
const sendEvent = jest.spyOn(AnalyticsService.prototype, 'sendEvent').mockReturnValue();
const show = jest.spyOn(FlashMessageService, 'show').mockReturnValue();

beforeEach(() => {
  jest.clearAllMocks();
  openURL.mockResolvedValue();
});

it.each([
  ['a call', () => callStore('0xx (11) 3003-7074'), 'tel:1130037074'],
  ['a call whose zero belongs to the number', () => callStore('0800 002-3030'), 'tel:08000023030'],
  [
    'a message from the buttons',
    () => writeToStore({ mobilePhone: ['11 93003-7074'] }),
    'whatsapp://send?text=&phone=5511930037074',
  ],
  [
    'a message from the contact list',
    () => writeToNumber('11 93003-7074'),
    'whatsapp://send?text=&phone=+5511%2093003-7074',
  ],
])('opens %s, and says so when there is no app for it', async (_, act, address) => {
  await act();
  expect(openURL).toHaveBeenCalledWith(address);
  expect(sendEvent).toHaveBeenCalledTimes(1);

  openURL.mockRejectedValueOnce(new Error('No app'));
  await act();
  expect(show).toHaveBeenCalledWith({ message: 'Aplicativo não encontrado.', type: 'error' });
  expect(sendEvent).toHaveBeenCalledTimes(1);
});

it('shows the way to a place that is written with a decimal comma', async () => {
  const ask = jest.spyOn(alerts, 'systemAlert').mockReturnValue();
  showRoute({ location: { latitude: '-23,5614', longitude: '-46,6559' } });
  await waitFor(() => expect(ask).toHaveBeenCalled());
  ask.mock.lastCall?.[2]?.[0]?.onPress?.();
  expect(openURL).toHaveBeenCalledWith(expect.stringContaining('-23.5614,-46.6559'));
});

it('counts the press on a pick-up card whether WhatsApp opens or not', () => {
  openURL.mockRejectedValueOnce(new Error('No app'));
  writeToPickUpStore({ mobilePhone: ['11 93003-7074'] });
  expect(sendEvent).toHaveBeenCalledWith('lojas_lista_whatsapp');
});
