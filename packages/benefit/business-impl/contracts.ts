export interface BenefitsRepository {
  /** The customer's benefit cards. */
  getBenefits(): Promise<unknown>;
  getBenefitDetail(clientId: string, cardNumber: string): Promise<unknown>;
  activate(clientId: string): Promise<unknown>;
  disable(clientId: string): Promise<unknown>;
}

declare module '@zq-bc/ports' {
  interface Registrations {
    BenefitNavigation: { goToBenefitHome(): void };
    BenefitsRepository: BenefitsRepository;
  }
}
