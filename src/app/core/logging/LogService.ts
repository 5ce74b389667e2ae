import { Platform } from 'react-native';
import { appVersion } from '~/platform/device';
import * as monitoring from '~/platform/monitoring';
import { captureException } from './CrashlyticsService';
import { maskSecrets, maskText } from './maskSecrets';

type OperationKind = 'query' | 'mutation' | 'rest';

interface CustomEvent {
  action?: string;
  event?: string;
  description?: string;
  context?: object;
}

interface ViewSource {
  getCurrentRoute(): { name: string } | undefined;
  addListener(event: 'state', listener: () => void): unknown;
}

/**
 * The monitoring service. Nobody waits for it. It knows whose visit it is, so it gets no secrets, and nothing that was
 * searched or lies in the cart.
 */
export class LogService {
  private readonly running = new Map<string, string[]>();
  private started = 0;

  startResource(kind: OperationKind, name: string, variables?: object): void {
    this.started += 1;
    const key = `${kind}-${name}-${this.started}`;
    const call = `${kind}-${name}`;
    this.running.set(call, [...(this.running.get(call) ?? []), key]);
    monitoring.startResource(key, kind, name, { variables: maskSecrets(variables) });
  }

  /** Ends the longest running call of that name. Of a success its size says enough: whole answers would cost the customer's data. */
  stopResource(kind: OperationKind, name: string, status: number, payload?: object): void {
    const call = `${kind}-${name}`;
    const [key, ...others] = this.running.get(call) ?? [];
    if (!key) return;
    if (others.length > 0) this.running.set(call, others);
    else this.running.delete(call);
    const isSuccess = status === 200;
    monitoring.stopResource(
      key,
      status,
      isSuccess ? { size: JSON.stringify(payload ?? '').length } : { payload: maskSecrets(payload) },
    );
  }

  /** Records an operation from its start to its answer or its failure. */
  async recordResource<Data>(
    kind: OperationKind,
    name: string,
    variables: object,
    run: () => Promise<Data>,
  ): Promise<Data> {
    this.startResource(kind, name, variables);
    try {
      const data = await run();
      this.stopResource(kind, name, 200, { data });
      return data;
    } catch (error) {
      const { message, statusCode = 0 } = error as Error & { statusCode?: number };
      captureException(error);
      this.stopResource(kind, name, statusCode, { message, error });
      throw error;
    }
  }

  eventCustom(event: CustomEvent): void {
    monitoring.addAction({ ...event, context: maskSecrets(event.context) });
  }

  logError(message: string, source = '', context: object = {}): void {
    monitoring.logError(maskText(message), source, maskSecrets(context));
  }

  /** The name under which taps on a control are counted. */
  getActionName({ action, event }: { action: string; event?: string }): string {
    return event ? `${event}: ${action}` : action;
  }

  countTap(actionName: string): void {
    monitoring.addAction({ type: 'tap', name: actionName });
  }

  /** Records each screen that the navigator shows from now on. */
  startTrackingViews(navigator: ViewSource): void {
    let shown: string | undefined;
    const track = () => {
      const name = navigator.getCurrentRoute()?.name;
      if (!name || name === shown) return;
      shown = name;
      monitoring.startView(name);
    };
    track();
    navigator.addListener('state', track);
  }

  setUser(user: { id: string; name: string; email: string }): void {
    monitoring.setUser(user);
  }

  updateCart({ length }: readonly object[]): void {
    monitoring.setAttributes({ cart: { count: length } });
  }

  async setDebugAttributes(): Promise<void> {
    monitoring.setAttributes({ debug: true, appVersion, system: `${Platform.OS} ${Platform.Version}` });
  }
}
