import { captureException, type DIContainerImpl } from '@zq-bc/ports';
import type {
  OnboardingInformationController,
  PharmaceuticalSupportController,
  RegulationController,
} from '../../contracts';
import type { OnboardingInformation, RegulationState } from '../model';
import { AbstractController } from './AbstractController';

export class OnboardingInformationControllerImpl
  extends AbstractController
  implements OnboardingInformationController
{
  getItems(): OnboardingInformation[] {
    return this.container.inject('OnboardingInformationRepository').getInformations();
  }

  goToHomeAdhrence(): void {
    this.returnHome();
  }

  goToOtpAdherence(): void {
    this.open('adherence/otp-support');
  }
}

export class PharmaceuticalSupportControllerImpl implements PharmaceuticalSupportController {
  constructor(private readonly container: DIContainerImpl) {}

  async getSupport(): Promise<string> {
    return (await this.container.inject('PharmaceuticalSupportRepository').getSupport()).content;
  }
}

export class RegulationControllerImpl
  extends AbstractController<RegulationState>
  implements RegulationController
{
  constructor(container: DIContainerImpl) {
    super(container, { loading: false, errorMessage: '', results: null });
  }

  getFlagName(): string {
    return this.container.inject('EnvironmentConfig').getFlagName().toUpperCase();
  }

  async getRegulation(): Promise<void> {
    this.show({ loading: true });
    try {
      this.show({ results: await this.container.inject('RegulationRepository').getRegulation() });
    } catch (error) {
      captureException(error);
      const errorMessage =
        'Desculpe-nos, ocorreu um erro e não foi possível atender sua solicitação. Por favor, tente novamente mais tarde.';
      this.show({ errorMessage });
    }
  }

  goBack(): void {
    this.container.inject('Navigator').goBack();
  }
}
