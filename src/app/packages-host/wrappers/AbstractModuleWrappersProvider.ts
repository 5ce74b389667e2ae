import type { DIContainerImpl } from '@zq-bc/ports';

/** Registers what the host does for the packages, once all of them have registered their own. */
export abstract class AbstractModuleWrappersProvider {
  abstract provideDependencies(container: DIContainerImpl): void | Promise<void>;
}
