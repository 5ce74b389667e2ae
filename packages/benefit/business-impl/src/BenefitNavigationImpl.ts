import type { DIContainerImpl } from '@zq-bc/ports';
import type { BenefitCard, BenefitNavigation } from '../contracts';

export class BenefitNavigationImpl implements BenefitNavigation {
  constructor(private readonly container: DIContainerImpl) {}

  private get navigator() {
    return this.container.inject('Navigator');
  }

  goToBenefitHome(): void {
    this.navigator.navigate('benefit/home');
  }

  navigateToBenefitDetail(benefit: BenefitCard): void {
    this.navigator.navigate('benefit/detail', { benefit });
  }

  navigateToBenefitActivate(benefit: BenefitCard, hasError: boolean): void {
    this.navigator.navigate('benefit/activate', { hasError, benefit });
  }

  navigateToFaq(step: number): void {
    this.navigator.navigate('benefit/faq', { step });
  }

  navigateToBenefitDisableConfirmation(benefit: BenefitCard): void {
    this.navigator.addToStack('benefit/disable', { onConfirmation: true, benefit });
  }

  navigateToBenefitDisableFeedback(benefit: BenefitCard, hasError: boolean): void {
    this.navigator.endFlow(
      this.navigator.topKey(),
      ['benefit/activate', 'benefit/detail', 'benefit/disable'],
      'benefit/disable',
      {
        hasError,
        onConfirmation: false,
        benefit,
      },
    );
  }

  navigateToBenefitOnboarding(step: number): void {
    this.navigator.addToStack('benefit/onboarding', { step });
  }

  goToBenefitGenericError(props?: { title?: string; subtitle?: string; buttonText?: string }): void {
    this.navigator.addToStack('benefit/genericerror', { props });
  }

  async goToHome(): Promise<void> {
    await this.container.inject('CacheStore').set('@adherence:from', 'home');
    await this.container.inject('HomeController').goToHome();
  }
}
