import type { AccountNavigation } from '@zq-bc/ports';
import type { PaymentCardSelectionNavigation } from '@zq-bc-account/business-impl/contracts';
import type { OnboardingPrimeController } from '@zq-bc-prime/business-impl/contracts';

/** Takes the card that the customer chooses in their account to the club. */
export class AccountNavigationImpl implements AccountNavigation {
  constructor(
    private readonly club: OnboardingPrimeController,
    private readonly cards: PaymentCardSelectionNavigation,
  ) {}

  navigateToAccount(): void {
    this.cards.navigate(card => this.club.goToSignatureConfirmation(card));
  }

  navigateToAccountUpdateCard(): void {
    this.cards.navigate(card => this.club.goToSignatureConfirmationUpdateCard(card, true));
  }
}
