import type { DIContainerImpl, RouteName } from '@zq-bc/ports';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { onOtherCustomer, UserProvider } from '~/app/core/session';
import { ScheduleProvider } from '~/app/scheduling';
import { AbstractModuleWrappersProvider } from '../AbstractModuleWrappersProvider';

const flow: RouteName[] = [
  'healthhub/service-selector',
  'healthhub/new-appointment-quantity',
  'healthhub/new-appointment-date',
  'healthhub/appointment-details',
  'healthhub/address-map',
  'healthhub/new-appointment-personal-data',
  'healthhub/appointment-legal-data-form',
  'healthhub/privacy-warning',
  'healthhub/appointment-summary',
];

/**
 * The booking that is being made goes with its customer. One whose session has ended finds it again after the login, as
 * their pages wait for them, too.
 */
export class HealthHubWrappersProvider extends AbstractModuleWrappersProvider {
  provideDependencies(container: DIContainerImpl): void {
    container.single('BookingGuard', () => Container.get(ScheduleProvider).guard);
    const session = Container.get(UserProvider);
    const forget = () => container.inject('AppointmentRepository')?.clearAppointment();
    session.onLogout(() => {
      if (!session.state.hasExpired) forget();
    });
    onOtherCustomer(() => {
      forget();
      container.inject('Navigator').endFlow(Navigation.keyOf(flow), flow, 'healthhub/healthhub-home');
    });
  }
}
