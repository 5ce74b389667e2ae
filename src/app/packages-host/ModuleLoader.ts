import type { DIContainerImpl } from '@zq-bc/ports';
import type { PackageLoader } from './ModuleLibFactory';
import type { AbstractModuleWrappersProvider } from './wrappers/AbstractModuleWrappersProvider';

export class ModuleLoader {
  constructor(private readonly container: DIContainerImpl) {}

  /**
   * Fetches the code of all packages together and registers them in their order. A package that fails keeps the
   * later ones out; the app goes on with those before it.
   */
  async loadModules(loaders: Map<string, PackageLoader>): Promise<void> {
    // On phones a module that can't start throws at once.
    const packages = [...loaders].map(([name, load]) => ({ name, code: (async () => load())() }));
    // A failure counts when it is the package's turn.
    for (const { code } of packages) code.catch(() => {});
    try {
      for (const { name, code } of packages) {
        console.log(`loading ${name}`);
        const { default: main } = await code;
        main(this.container);
      }
    } catch (error) {
      console.log(`Error => ModuleLoader.loadModules: ${error}\n\n`);
    }
  }

  async loadWrappers(providers: AbstractModuleWrappersProvider[]): Promise<void> {
    for (const provider of providers) await provider.provideDependencies(this.container);
  }
}
