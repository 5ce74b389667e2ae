import type { Coupon } from '@zq-bc-coupon/business-impl/contracts';
import type { CouponSummary, MyPrimeController, PlanWithCard } from '../../contracts';
import { AbstractController } from './AbstractController';

/** Each period has at least so many coupons of the club. */
const COUPONS = 2;

export class MyPrimeControllerImpl extends AbstractController implements MyPrimeController {
  private readonly payments = this.container.inject('PaymentHistoryRepository');

  async getPrimePlanInfo(): Promise<PlanWithCard> {
    const [plan, cards] = await Promise.all([
      this.container.inject('PrimeRepository').findPrimeData(),
      this.payments.getCreditCardList(),
    ]);
    if (!plan.data) return { ...plan, data: null };
    const { cartToken } = plan.data;
    const card = cartToken ? cards.findLast(({ gatewayId }) => gatewayId === cartToken) : undefined;
    return { ...plan, data: { ...plan.data, lastCardNumber: card?.lastNumbers ?? '' } };
  }

  couponIsPrime = ({ dsFator }: Pick<Coupon, 'dsFator'>): boolean => dsFator?.toUpperCase() === 'C';

  async getCouponsPrime(): Promise<Coupon[] | undefined> {
    const answer = await this.container.inject('CouponRepositoryApi')?.getCoupons();
    return answer && (answer.coupons ?? []).filter(this.couponIsPrime);
  }

  async getCouponsAvailable(): Promise<number | undefined> {
    return (await this.getCouponsPrime())?.length;
  }

  async getCouponInfo(): Promise<CouponSummary | undefined> {
    const coupons = await this.getCouponsPrime();
    if (!coupons) return undefined;
    const total = Math.max(coupons.length, COUPONS);
    return { used: total - coupons.length, total, expirationDate: coupons.at(-1)?.endDate ?? '' };
  }

  goToCoupons = (): void => this.container.inject('Navigator').navigate('coupon/home-coupon');
  goToHome = (): void => void this.container.inject('HomeController').goToHome();
  goToZoltEmbedded = this.container.get('GetStatusFlagController')
    ? () => this.container.inject('EmbeddedNavigation').navigateToZoltEmbedded()
    : undefined;
  goToManagePrime = (userPlanInfo: PlanWithCard): void => this.open('prime/manage-prime', { userPlanInfo });
  goToHealthService = (): void => this.open('prime/health-services');
  goToFAQ = (): void => this.open('prime/faq-optin');
  goToRegulationIn = (): void => this.open('prime/reguilation-in');
  goToContactUsIn = (): void => this.open('prime/contact-us');
  goToMoreMenu = (): void => this.container.inject('MoreMenuNavigation').navigate();

  analyticsLogEventClick = (contentName: string, contentId = 'meu_prime'): void =>
    this.tellClick(contentId, contentName);
  analyticsLogEventScreenView = (): void => this.tellView('meu_prime');
}
