import type { Consents, ProductView } from '@zq-bc/campaign-bridge';
import { captureException } from '~/app/core/logging';
import { isOn } from '~/app/core/remote-config';
import { StateContainer } from '~/app/core/StateContainer';

type Bridge = typeof import('./bridge');

/** Tells the campaign service what the customer looks at. Nobody waits for it, nor for its code. */
export class ZqMcpProvider extends StateContainer<{ mcpEnabled: boolean }> {
  state = { mcpEnabled: false };

  constructor() {
    super();
    this.updataFeatureFlagEnableMcpBanner();
  }

  viewItem = (item: ProductView): void => this.run(({ viewItem }) => viewItem(item));

  trackActionRegisterUpdated = (): void =>
    this.runEnabled(({ trackActionRegisterUpdated }) => trackActionRegisterUpdated());

  /** An empty name stands for no page. */
  trackActionNavigateTo = (routeName: string): void =>
    this.runEnabled(({ trackActionNavigateTo }) => trackActionNavigateTo(routeName));

  /** Answers count only when all have been given. */
  trackActionLgpd = (consents: Record<keyof Consents, string | null>): void => {
    if (Object.values(consents).includes(null)) return;
    this.runEnabled(({ trackActionLgpd }) => trackActionLgpd(consents as Consents));
  };

  updataFeatureFlagEnableMcpBanner(): void {
    this.setState({ mcpEnabled: isOn('enable_mcp_banner') });
  }

  private runEnabled(action: (bridge: Bridge) => void): void {
    if (this.state.mcpEnabled) this.run(action);
  }

  private run(action: (bridge: Bridge) => void): void {
    import('./bridge').then(action).catch(captureException);
  }
}
