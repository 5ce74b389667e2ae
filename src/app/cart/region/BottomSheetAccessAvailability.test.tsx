import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { BackHandler, Platform } from 'react-native';
import { AnalyticsService } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { renderApp } from '~/testing';
import { AccessAvailabilityProvider } from '.';

const products = [{ skuString: '101123', accessAvailability: true }];
const region = () => Container.get(AccessAvailabilityProvider);
const title = 'Como você prefere receber sua compra?';

async function open() {
  const setZipcodeShipping = jest.fn();
  await renderApp();
  await act(async () => {
    await region().setZipcode('01310-100');
    await region().setDeliveryAtHome(true);
    Navigation.showOverlay('BottomSheetAccessAvailability', { products, setZipcodeShipping });
  });
  await screen.findByText(title);
  const sendEvent = jest.spyOn(Container.get(AnalyticsService), 'sendEvent');
  const isClosed = async () => {
    await waitFor(() => expect(screen.queryByText(title)).toBeNull());
    expect(setZipcodeShipping.mock.calls).toEqual([['01310-100']]);
  };
  return {
    isClosed,
    labels: () => sendEvent.mock.calls.map(([, params]) => (params as { eventLabel: string }).eventLabel),
  };
}

test.each([
  ['Retirar na loja', false, 'buy_and_pickup'],
  ['Receber em casa', true, 'delivery_at_home'],
])('"%s" is kept before shipping is quoted', async (text, isAtHome, label) => {
  const { isClosed, labels } = await open();
  await fireEvent.press(screen.getByText(text));
  await isClosed();
  expect(region().state).toMatchObject({ deliveryAtHome: isAtHome, shouldValidateCart: isAtHome });
  expect(labels()).toContain(label);
});

test("Android's back button closes the sheet without a choice", async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const handlers: Parameters<typeof BackHandler.addEventListener>[1][] = [];
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_name, handler) => {
    handlers.push(handler);
    return { remove: () => {} };
  });
  const { isClosed, labels } = await open();
  await act(async () => handlers.at(-1)?.({} as never));
  await isClosed();
  expect(region().state.deliveryAtHome).toBe(true);
  expect(labels()).toEqual([]);
  jest.restoreAllMocks();
});
