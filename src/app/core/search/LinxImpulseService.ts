import { getDeviceId } from '~/platform/device';
import { Container } from '../container';
import { EnvironmentService } from '../environment';
import { captureException } from '../logging';
import { UserProvider } from '../session';
import { SearchProvider } from './SearchProvider';

const TIME_LIMIT = 300;

/** Tells the search service what customers look at, so that it learns to recommend. */
export class LinxImpulseService {
  private readonly environment = Container.get(EnvironmentService);
  private readonly address = this.environment.getString('LINK_URL');
  private readonly sender = {
    source: this.environment.getString('SOURCE_APP'),
    apiKey: this.environment.getString('API_KEY_LINX'),
    secretKey: this.environment.getString('SECRET_KEY_LINX'),
  };

  /** Sends one event. Nobody waits for its outcome, and it never fails. */
  async postLinx(path: string, body: object): Promise<void> {
    const id = Container.get(UserProvider).state.user?.id;
    if (!(await Container.get(SearchProvider).getEnableLinxData())) return;
    try {
      const deviceId = await this.associateDevice();
      const user = id ? { id: String(id) } : undefined;
      await fetch(this.address + path, {
        method: 'POST',
        headers: { 'content-type': 'application/json;charset=UTF-8' },
        body: JSON.stringify({ ...body, ...this.sender, deviceId, user, timeout: TIME_LIMIT }),
        signal: AbortSignal.timeout(TIME_LIMIT),
      });
    } catch {
      // An event that got lost is no concern of the customer's.
    }
  }

  /** The device's unique id; empty when the device doesn't tell it. */
  async associateDevice(): Promise<string> {
    try {
      return String(await getDeviceId());
    } catch (error) {
      captureException(error);
      return '';
    }
  }
}
