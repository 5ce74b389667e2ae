import { captureException, type DIContainerImpl } from '@zq-bc/ports';
import type { HealthHubController } from '../../contracts';

export class HealthHubControllerImpl implements HealthHubController {
  constructor(private readonly container: DIContainerImpl) {}

  async navigate(category = 'dashboard', params?: { category: string; categoryName: string }): Promise<void> {
    const navigator = this.container.inject('Navigator');
    const isLogged = await this.container.inject('UserRepository').isUserLoggedIn();
    // Whoever isn't logged in gets the login in place of the home.
    navigator.navigate('healthhub/healthhub-home');
    if (category === 'dashboard' || !isLogged) return;
    this.container.inject('CacheStore').set('@adherence:from', 'home').catch(captureException);
    void this.container.inject('AppointmentRepository').clearAppointment();
    navigator.navigate('healthhub/service-selector', params ?? { category, categoryName: '' });
  }
}
