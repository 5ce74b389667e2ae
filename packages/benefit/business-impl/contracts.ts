import type { GetBenviraCardInfosQuery, GetBenviraUserInfosQuery } from './endpoints.generated';

export type BenefitUserInfos = NonNullable<GetBenviraUserInfosQuery['getBenviraUserInfos']>;
export type BenefitCard = BenefitUserInfos['cards'][number] & {
  /** A card of the care tier; the package's own list doesn't tell. */
  isBenviraCare?: boolean;
};
export type BenefitDiscounts = NonNullable<GetBenviraCardInfosQuery['getBenviraCardInfos']>['discounts'];
/** Per cent off by kind of product. */
export type CategoryDiscounts = NonNullable<BenefitDiscounts['PD']>[number];

export interface BenefitsRepository {
  /** The customer's benefit cards. */
  getBenefits(): Promise<BenefitUserInfos>;
  getBenefitDetail(clientId: number, cardNumber: number): Promise<BenefitDiscounts>;
  activate(clientId: number): Promise<void>;
  disable(clientId: number): Promise<void>;
}

declare module '@zq-bc/ports' {
  interface Registrations {
    BenefitNavigation: { goToBenefitHome(): void };
    BenefitsRepository: BenefitsRepository;
  }
}
