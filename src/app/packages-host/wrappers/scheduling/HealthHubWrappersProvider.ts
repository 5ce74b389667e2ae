import type { DIContainerImpl } from '@zq-bc/ports';
import { Container } from '~/app/core/container';
import { UserProvider } from '~/app/core/session';
import { AbstractModuleWrappersProvider } from '../AbstractModuleWrappersProvider';

/**
 * The booking that is being made goes with its customer. One whose session has ended finds it again after the login, as
 * their pages wait for them, too.
 */
export class HealthHubWrappersProvider extends AbstractModuleWrappersProvider {
  provideDependencies(container: DIContainerImpl): void {
    const session = Container.get(UserProvider);
    const forget = () => container.inject('AppointmentRepository')?.clearAppointment();
    let owner = session.getCustomerId();
    session.subscribe(() => {
      const customer = session.getCustomerId();
      if (customer === undefined || customer === owner) return;
      owner = customer;
      forget();
    });
    session.onLogout(() => {
      if (!session.state.hasExpired) forget();
    });
  }
}
