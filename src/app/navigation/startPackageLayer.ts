import { DIContainerImpl } from '@zq-bc/ports';
import { GlobalAddressProvider } from '~/app/core/address';
import { BoilerplateFlagProvider } from '~/app/core/BoilerplateFlagProvider';
import { Container } from '~/app/core/container';
import { AppProvider } from '~/app/packages-host/AppProvider';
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
    const container = DIContainerImpl.getDefault();
    await AppProvider.execute(container);
    await Container.get(GlobalAddressProvider).init();
    return {
      container,
      factory: container.inject('ScreenFactoryFactory'),
      groups: container.inject('ScreenGroups'),
    };
  } catch (error) {
    console.warn('The feature packages could not be started', error);
    return null;
  }
}
