import { DIContainerImpl } from '@zq-bc/ports';
import type { BenefitsRepository } from '@zq-bc-benefit/business-impl/contracts';
import { AbstractModuleWrappersProvider } from '../AbstractModuleWrappersProvider';
import { BenefitRepositoryDecorator } from './BenefitRepositoryDecorator';

export class BenefitsWrappersProvider extends AbstractModuleWrappersProvider {
  /** The package's own registration, before the host's takes its name. */
  private readonly registration = DIContainerImpl.getDefault().get('BenefitsRepository');

  provideDependencies(container: DIContainerImpl): void {
    container.single('BenefitsRepository', () => this.provideBenefitsRepository());
  }

  provideBenefitsRepository(): BenefitsRepository {
    if (!this.registration) throw new Error('Not found BenefitsRepository');
    return new BenefitRepositoryDecorator(this.registration.create());
  }
}
