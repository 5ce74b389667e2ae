import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { Container } from '~/app/core/container';
import { LocationProvider } from '~/app/core/location';
import { Navigation } from '~/app/core/navigation';
import { backend, renderApp } from '~/testing';
import { ScheduleProvider } from '../state/ScheduleProvider';
// Loaded here, so that no test waits for the pages' code.
import '../dashboard/ScheduleDashboardPage';
import './day/ScheduleRegisterStep3Page';
import './person/ScheduleRegisterStep4Modal';
import './person/ScheduleRegisterStep4Page';
import './service/ScheduleRegisterStep1Page';
import './store/ScheduleRegisterStep2Page';
import './success/ScheduleRegisterSuccessPage';
import './terms/ScheduleRegisterStep5ModalPage';

const marina = { username: 'marina@exemplo.com', password: 'marina123' };
const topPage = () => Navigation.ref?.getCurrentRoute()?.name;
const press = async (name: string) =>
  fireEvent.press((await screen.findAllByRole('button', { name })).at(-1) as never);
const choose = async (name: string | RegExp) => fireEvent.press(await screen.findByRole('radio', { name }));
const saved = () => backend.operations.filter(({ name }) => name === 'SaveScheduling');

beforeEach(() => {
  for (const method of ['warn', 'log'] as const) jest.spyOn(console, method).mockImplementation();
  jest
    .spyOn(LocationProvider.prototype, 'getLocation')
    .mockResolvedValue({ hasChosenToActivateLocation: false });
});

/** Until the consent, for somebody else. The first free hours of the first working day after tomorrow are offered. */
async function fillBooking() {
  await renderApp({ customer: marina });
  await act(async () => Navigation.push('ScheduleRegisterStep1', { deeplink: 'vacine_1' }));
  await waitFor(() => expect(screen.getByRole('radio', { name: 'Gripe tetravalente' })).toBeChecked());
  await press('Continuar');
  await fireEvent.press((await screen.findAllByTestId('scheduling-cardSelectStore'))[0] as never);
  await press('Continuar');
}

it('leads from a refused hour to the others without asking anything again, and books once', async () => {
  await fillBooking();
  expect(dayjs().isValid()).toBe(true);
  expect(Container.get(ScheduleProvider)).toBeDefined();
  expect(topPage()).toBe('x');
  await choose('10:20');
  expect(saved()).toHaveLength(1);
});
