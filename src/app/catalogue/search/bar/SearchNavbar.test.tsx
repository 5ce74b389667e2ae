import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { headerParts } from '~/app/components/header';
import { tagifyOptions } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { SearchProvider } from '~/app/core/search';
import { renderComponent } from '~/testing/renderComponent';
import { SearchNavbar, type SearchNavbarProps } from './SearchNavbar';

const SearchVoice = () => <Text>Ouvindo</Text>;
const onValueChange = jest.fn();
const onSubmitEditing = jest.fn();
const field = () => screen.getByRole('searchbox');
const draw = (props: SearchNavbarProps = {}) =>
  renderComponent(<SearchNavbar showTrailingButton {...{ onValueChange, onSubmitEditing }} {...props} />);

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  Container.get(SearchProvider).setState({ optimizerToggle: false });
});
afterEach(() => jest.useRealTimers());

test('blanks before and between words are tidied as they are typed', async () => {
  await draw();
  await fireEvent.changeText(field(), '  vitamina   c ');
  expect(onValueChange).toHaveBeenLastCalledWith('vitamina c ');
  await fireEvent.changeText(field(), '   ');
  expect(onValueChange).toHaveBeenLastCalledWith('');
});

test('when typing is to be reported late, only what stays is reported, and clearing at once', async () => {
  Container.get(SearchProvider).setState({ optimizerToggle: true });
  await draw();
  for (const text of ['d', 'di', 'dip']) await fireEvent.changeText(field(), text);
  expect(onValueChange).not.toHaveBeenCalled();
  await act(async () => jest.advanceTimersByTime(300));
  expect(onValueChange.mock.calls).toEqual([['dip']]);

  await fireEvent.changeText(field(), 'dipi');
  await fireEvent.press(screen.getByLabelText('Limpar busca'));
  await act(async () => jest.advanceTimersByTime(1000));
  expect(onValueChange.mock.calls).toEqual([['dip'], ['']]);

  await fireEvent.changeText(field(), 'gaze');
  await fireEvent(field(), 'submitEditing');
  await act(async () => jest.advanceTimersByTime(1000));
  expect(onValueChange).toHaveBeenCalledTimes(2);
  expect(onSubmitEditing).toHaveBeenCalledWith('gaze');
});

test('the term that it starts with can be submitted, and a later one replaces it', async () => {
  const { rerender } = await draw({ defaultValue: 'Dipirona', clearOnSubmit: true });
  await fireEvent(field(), 'submitEditing');
  expect(onSubmitEditing).toHaveBeenCalledWith('Dipirona');
  expect(tagifyOptions.itemListNameEventSearch).toBe('direct search - dipirona');
  expect(field().props.value).toBe('');
  await rerender(<SearchNavbar defaultValue="gaze" />);
  expect(field().props.value).toBe('gaze');
});

test('cancelling empties the field without a report', async () => {
  const onCancel = jest.fn();
  await draw({ showCancelButton: true, onCancel });
  await fireEvent(field(), 'focus');
  await fireEvent.changeText(field(), 'gaze');
  await fireEvent.press(screen.getByText('Cancelar'));
  expect(onCancel).toHaveBeenCalledTimes(1);
  expect(onValueChange.mock.calls).toEqual([['gaze']]);
  expect(field().props.value).toBe('');
  expect(screen.queryByText('Cancelar')).toBeNull();
});

test('barcode and voice are offered while the field is idle', async () => {
  headerParts.setState({ SearchVoice });
  await draw({ hasBarCode: true });
  await fireEvent.press(screen.getByLabelText('Buscar por voz'));
  expect(screen.getByText('Ouvindo')).toBeOnTheScreen();
  await fireEvent(field(), 'focus');
  expect(screen.queryByLabelText('Buscar por voz')).toBeNull();
  expect(screen.queryByLabelText('Buscar pelo código de barras')).toBeNull();
});
