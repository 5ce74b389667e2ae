import { act, screen } from '@testing-library/react-native';
import { Navigation } from '~/app/core/navigation';
import { renderApp } from '~/testing';
import type { ScheduleService } from '../../state/records';

test('the end of a booking names its service, also when it began at the dashboard', async () => {
  const person = { name: 'Marina Teles', cpf: '52998224725', email: '', phone: '' };
  const cardData = [{ id: '3', name: 'HPV nonavalente' } as ScheduleService];
  await renderApp({ customer: { username: 'marina@exemplo.com', password: 'marina123' } });
  await act(async () =>
    Navigation.push('ScheduleRegisterMultiSuccessPage', {
      cardType: 'vacine',
      cardData,
      service: '3',
      serviceName: 'hpv',
      maxMulti: 4,
      numberOfSchedule: 1,
      dateSelected: { date: '2027-01-06', dateFormat: '06/01/2027' },
      storeId: '1',
      slots: [],
      schedules: [{ ...person, hour: { hour: '11:20', mainHour: '11:00' } }],
      infoPersonResponsible: person,
      saveScheduling: { success: true, message: null },
    }),
  );
  expect(await screen.findByText(/HPV nonavalente/)).toBeOnTheScreen();
});
