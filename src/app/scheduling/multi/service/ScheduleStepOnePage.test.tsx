import { act, fireEvent, screen } from '@testing-library/react-native';
import { Navigation } from '~/app/core/navigation';
import { backend, renderApp } from '~/testing';

const openLink = async (serviceId: string) =>
  act(async () => Navigation.push('ScheduleStepOnePage', { cardType: 'vacine', serviceId }));
const goOn = async () => fireEvent.press(await screen.findByRole('button', { name: 'Continuar' }));

test('a link books no service that is not offered, however quickly somebody goes on', async () => {
  for (const method of ['warn', 'log'] as const) jest.spyOn(console, method).mockImplementation();
  await renderApp({ customer: { username: 'marina@exemplo.com', password: 'marina123' } });
  backend.misbehave({ operation: 'schedule-get-services', kind: 'late', delay: 200, times: 2 });
  await openLink('0815');
  await goOn();
  expect(Navigation.ref?.getCurrentRoute()?.name).toBe('ScheduleStepOnePage');
  expect(await screen.findAllByRole('radio')).not.toHaveLength(0);
  await goOn();
  expect(Navigation.ref?.getCurrentRoute()?.name).toBe('ScheduleStepOnePage');

  await openLink('1');
  expect(await screen.findByRole('radio', { checked: true })).toBeOnTheScreen();
  await goOn();
  expect(Navigation.ref?.getCurrentRoute()?.name).toBe('ScheduleStepTwoPage');
});
