import { fireEvent, screen } from '@testing-library/react-native';
import { Localized } from '~/app/core/texts';
import { startApp } from '~/testing';
import { renderComponent } from '~/testing/renderComponent';
import { CheckAvailability } from './CheckAvailability';

test('what was found wrong with a postal code stays until another one is typed', async () => {
  await startApp();
  const { error } = Localized.strings.form.address.zipCode;
  await renderComponent(<CheckAvailability standing="needsZipCode" handleReload={async () => {}} />);
  const field = screen.getByLabelText(/^Insira o CEP/);
  await fireEvent.changeText(field, '00000000');
  await fireEvent.press(screen.getByRole('button'));
  expect(await screen.findByText(error.verify)).toBeOnTheScreen();
  await fireEvent(field, 'blur');
  expect(screen.getByText(error.verify)).toBeOnTheScreen();

  await fireEvent.changeText(field, '0131010');
  expect(screen.queryByText(error.verify)).toBeNull();
  await fireEvent(field, 'blur');
  expect(screen.getByText(error.incomplete)).toBeOnTheScreen();
});
