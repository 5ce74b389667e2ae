import type { AccountNavigation, Registrations } from '@zq-bc/ports';
import type { PaymentCard } from '@zq-bc-account/business-impl/contracts';
import type { OnboardingPrimeController } from '@zq-bc-prime/business-impl/contracts';

/** Takes the card that the customer chooses in their account to the club. */
export class AccountNavigationImpl implements AccountNavigation {
  constructor(
    private readonly club: OnboardingPrimeController,
    private readonly cards: Registrations['PaymentCardSelectionNavigation'],
    private readonly choice: Registrations['CallbackNavigationStrategyPaymentCard'],
  ) {}

  navigateToAccount(): void {
    this.choose(card => this.club.goToSignatureConfirmation(card));
  }

  navigateToAccountUpdateCard(): void {
    this.choose(card => this.club.goToSignatureConfirmationUpdateCard(card, true));
  }

  private choose(confirm: (card: PaymentCard) => void): void {
    const take = (card: PaymentCard) => {
      // The list stays open beneath, for whoever comes back and chooses another one.
      this.choice.add(take);
      confirm(card);
    };
    this.cards.navigate(take);
  }
}
