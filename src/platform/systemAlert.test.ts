import { Alert } from 'react-native';
import { systemAlert } from './systemAlert';

test('the second tap of a double tap answers no question', () => {
  jest.useFakeTimers();
  const alert = jest.spyOn(Alert, 'alert').mockImplementation();
  const cancelBooking = jest.fn();
  const answer = () => alert.mock.lastCall?.[2]?.[0]?.onPress?.();

  systemAlert('Cancelar?', '', [{ text: 'Confirmar', onPress: cancelBooking }]);
  jest.advanceTimersByTime(400);
  answer();
  expect(cancelBooking).not.toHaveBeenCalled();

  expect(alert).toHaveBeenCalledTimes(2);
  jest.advanceTimersByTime(1000);
  answer();
  expect(cancelBooking).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
