import { Container } from '~/app/core/container';
import { StateContainer } from '~/app/core/StateContainer';
import { type AppUnavailability, AppUnavailableService } from './AppUnavailableService';

export class AppUnavailableProvider extends StateContainer<AppUnavailability> {
  state: AppUnavailability = { active: false, title: '', body: '', footer: '' };

  constructor() {
    super();
    void this.handleAppUnavailableChanges();
  }

  /** The app stays available when the document can't be read. */
  async handleAppUnavailableChanges(): Promise<void> {
    const service = Container.get(AppUnavailableService);
    const take = ({ body, footer, ...availability }: AppUnavailability) =>
      this.setState({
        ...availability,
        body: this.formatBreakLine(body),
        footer: this.formatBreakLine(footer),
      });
    try {
      const availability = await service.onAppUnavailableChange();
      take(availability);
      if (availability.active) service.followUntilAvailable(take);
    } catch (error) {
      console.warn('The availability document could not be read', error);
    }
  }

  /** The document stores a line break as a backslash and an n. */
  formatBreakLine(text = ''): string {
    return text.replaceAll('\\n', '\n');
  }
}
