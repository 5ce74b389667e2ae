import { DIContainerImpl, untilLoaded } from '@zq-bc/ports';
import { GlobalAddressProvider } from '~/app/core/address';
import { BoilerplateFlagProvider } from '~/app/core/BoilerplateFlagProvider';
import { Container } from '~/app/core/container';
import { captureException } from '~/app/core/logging';
import type { ScreenFactoryFactory } from '~/app/packages-host/navigation/ScreenFactoryFactory';
import type { ScreenGroups } from '~/app/packages-host/navigation/ScreenGroups';

export interface PackageLayer {
  container: DIContainerImpl;
  factory: ScreenFactoryFactory;
  groups: ScreenGroups;
}

/** Loads the feature packages when they are switched on. Without them, or when that fails, the host's pages work alone. */
export async function startPackageLayer(): Promise<PackageLayer | null> {
  try {
    if (!Container.get(BoilerplateFlagProvider).isEnabled) return null;
    const { AppProvider } = await untilLoaded(() => import('~/app/packages-host/AppProvider'));
    const container = DIContainerImpl.getDefault();
    await AppProvider.execute(container);
    await Container.get(GlobalAddressProvider).init(container.inject('DeliveryAddressController'));
    return {
      container,
      factory: container.inject('ScreenFactoryFactory'),
      groups: container.inject('ScreenGroups'),
    };
  } catch (error) {
    captureException(error);
    // Nobody keeps an address now.
    Container.get(GlobalAddressProvider).setState({ isGlobalAddressEnabled: false });
    return null;
  }
}
