import type { DIContainerImpl } from '@zq-bc/ports';
import type { DosesToRing } from '@zq-bc-adherence/business-impl/contracts';
import { AdherenceProvider } from '~/app/adherence/shared';
import { Container } from '~/app/core/container';
import { AbstractModuleWrappersProvider } from '../AbstractModuleWrappersProvider';

/** The app's own list of doses. The package asks for it from its home, where the customer may be asked for what it takes. */
function lendDoses(): DosesToRing {
  const { doses } = Container.get(AdherenceProvider);
  return {
    ask() {
      const ring = doses.ask();
      return async list => {
        await ring(list);
        await doses.askToRing();
      };
    },
    change: (isGone, next) => doses.change(isGone, next),
    renew: () => doses.renew(),
    silence: () => doses.silence(),
  };
}

export class AdherenceWrappersProvider extends AbstractModuleWrappersProvider {
  provideDependencies(container: DIContainerImpl): void {
    container.single('DosesToRing', lendDoses);
  }
}
