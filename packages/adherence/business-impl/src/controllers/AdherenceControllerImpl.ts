import type { DIContainerImpl } from '@zq-bc/ports';
import type { AdherenceController, AdherenceLink } from '../../contracts';

const LINK = 'deeplink';

export class AdherenceControllerImpl implements AdherenceController {
  constructor(private readonly container: DIContainerImpl) {}

  async navigate(from: string): Promise<void> {
    this.rememberOrigin(from);
    this.container.inject('Navigator').navigate('adherence/home-adherence');
  }

  async start(from: string, route?: AdherenceLink, isAwaited = () => true): Promise<void> {
    const logger = this.container.inject('Logger');
    const users = this.container.inject('UserRepository');
    const members = this.container.inject('OptinRepository');
    if (!(await users.isUserLoggedIn())) return logger.log('user is not logged in');
    const user = await users.getCurrentUser();
    if (!(await members.isUserEligible(user))) return logger.log('user is not eligible');
    const isMember = await members.isUserRegistered(user);
    if (!isAwaited()) return;
    const isLink = from === LINK;
    this.rememberOrigin(isLink ? 'home' : from);
    const navigator = this.container.inject('Navigator');
    if (isMember) navigator.navigate((isLink && route) || 'adherence/home-adherence');
    else navigator.navigate('adherence/onboarding-information', { canNavigateToOtp: isLink });
  }

  private rememberOrigin(from: string): void {
    const logger = this.container.inject('Logger');
    const cache = this.container.inject('CacheStore');
    cache.set('@adherence:from', from).catch(error => logger.error('@adherence:from', error));
  }
}
