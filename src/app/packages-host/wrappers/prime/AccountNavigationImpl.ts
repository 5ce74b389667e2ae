import type { AccountNavigation, Registrations } from '@zq-bc/ports';
import type { OnboardingPrimeController } from '@zq-bc-prime/business-impl/contracts';

/** Takes the card that the customer chooses in their account to the club. */
export class AccountNavigationImpl implements AccountNavigation {
  constructor(
    private readonly club: OnboardingPrimeController,
    private readonly cards: Registrations['PaymentCardSelectionNavigation'],
  ) {}

  navigateToAccount(): void {
    this.cards.navigate(card => this.club.goToSignatureConfirmation(card));
  }

  navigateToAccountUpdateCard(): void {
    this.cards.navigate(card => this.club.goToSignatureConfirmationUpdateCard(card, true));
  }
}
