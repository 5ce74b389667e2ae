import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AccessibilityInfo, Platform } from 'react-native';
import { renderComponent } from '~/testing/renderComponent';
import { CartItemQtySelectField } from '.';

const press = (text: string) => fireEvent.press(screen.getByText(text));
const shown = () => screen.getByTestId('qty').props.accessibilityValue.text;
const isFormOpen = () => screen.queryByPlaceholderText('Somente números') !== null;

async function open(value: number, isAllowed = true, max?: number) {
  const calls = { ask: jest.fn(async () => isAllowed), report: jest.fn() };
  await renderComponent(
    <CartItemQtySelectField
      testID="qty"
      shouldAllowQtyChange={calls.ask}
      onValueChange={calls.report}
      {...{ value, max }}
    />,
  );
  await fireEvent.press(screen.getByTestId('qty'));
  return calls;
}

async function type(text: string) {
  await press('Mais de 5 unidades');
  await fireEvent.changeText(screen.getByPlaceholderText('Somente números'), text);
  await fireEvent.press(screen.getByRole('button', { name: 'Confirmar' }));
}

beforeEach(() => {
  jest.replaceProperty(Platform, 'OS', 'android');
});
afterEach(() => jest.restoreAllMocks());

test('reports an allowed choice and goes on showing what the cart holds', async () => {
  const { report } = await open(2);
  await press('5 unidades');
  expect(report.mock.calls).toEqual([[5]]);
  expect(shown()).toBe('2 unidades');
  expect(screen.queryByText('Mais de 5 unidades')).toBeNull();
});

test('a refused choice is not reported', async () => {
  const { report } = await open(2, false);
  await press('5 unidades');
  expect(report).not.toHaveBeenCalled();
});

test.each([
  ['7', [[7]], false],
  ['0', [[0]], false],
  ['', [], true],
  ['13', [], true],
])('typed %p: reports %j', async (text, reported, staysOpen) => {
  const { ask, report } = await open(7, true, 12);
  await type(text);
  expect(report.mock.calls).toEqual(reported);
  // "More" is no quantity, so nobody is asked about it.
  expect(ask.mock.calls).toEqual(reported);
  await waitFor(() => expect(isFormOpen()).toBe(staysOpen));
  expect(shown()).toBe('7 unidades');
});

test('a typed number that is refused stays in the form', async () => {
  const { report } = await open(2, false);
  await type('9');
  expect(report).not.toHaveBeenCalled();
  expect(screen.getByDisplayValue('9')).toBeTruthy();
});

test('an iPhone that reads its screen aloud offers a list, also above 5 units, and no wheel after the form', async () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  const reads = jest.spyOn(AccessibilityInfo, 'isScreenReaderEnabled').mockResolvedValue(true);
  await open(7);
  await press('Fechar');
  expect(screen.queryByText('Mais de 5 unidades')).toBeNull();

  await fireEvent.press(screen.getByTestId('qty'));
  await press('Mais de 5 unidades');
  await fireEvent.press(screen.getByLabelText('Fechar'));
  expect(isFormOpen()).toBe(false);
  expect(screen.queryByText('Quantidade')).toBeNull();

  reads.mockResolvedValue(false);
  await fireEvent.press(screen.getByTestId('qty'));
  expect(isFormOpen()).toBe(true);
});
