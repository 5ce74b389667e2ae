export interface OnboardingPrimeController {
  onStart(): Promise<void>;
  isPrime(): Promise<boolean>;
  isAvailable(): Promise<boolean>;
  goToSignatureConfirmation(creditCard: object): void;
  goToSignatureConfirmationUpdateCard(creditCard: object, isChangeProcess: boolean): void;
}

declare module '@zq-bc/ports' {
  interface Registrations {
    OnboardingPrimeController: OnboardingPrimeController;
    /** The host's registration has no operations. */
    PrimeController: { goToMyPrime?(): void };
  }
}
