import { act, screen } from '@testing-library/react-native';
import { renderComponent } from '~/testing/renderComponent';
import { StatusTrackingBar } from './StatusTrackingBar';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** The label in medium weight is that of the step reached. */
const currentStep = () =>
  ['Preparação', 'Transporte', 'Entrega'].find(label =>
    JSON.stringify(screen.getByText(label).props.style).includes('"fontWeight":"500"'),
  );

test('the steps are reached one after the other', async () => {
  await renderComponent(<StatusTrackingBar progress={3} testID="bar" />);
  const wait = (time: number) => act(async () => jest.advanceTimersByTime(time));
  await wait(0);
  expect(currentStep()).toBe('Preparação');
  await wait(849);
  expect(currentStep()).toBe('Preparação');
  await wait(1);
  expect(currentStep()).toBe('Transporte');
  await wait(625);
  expect(currentStep()).toBe('Entrega');
});
