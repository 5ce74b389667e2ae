import type { DIContainerImpl } from '@zq-bc/ports';
import { captureException } from '~/app/core/logging';
import type { PackageLoader } from './ModuleLibFactory';
import type { AbstractModuleWrappersProvider } from './wrappers/AbstractModuleWrappersProvider';

export class ModuleLoader {
  constructor(private readonly container: DIContainerImpl) {}

  /** Registers the packages in their order. One that fails keeps the later ones out; the app goes on with those before it. */
  async loadModules(loaders: Map<string, PackageLoader>): Promise<void> {
    try {
      for (const [name, load] of loaders) {
        console.log(`loading ${name}`);
        const { default: main } = await load();
        main(this.container);
      }
    } catch (error) {
      console.log(`Error => ModuleLoader.loadModules: ${error}\n\n`);
      captureException(error);
    }
  }

  async loadWrappers(providers: AbstractModuleWrappersProvider[]): Promise<void> {
    for (const provider of providers) await provider.provideDependencies(this.container);
  }
}
