import type { FeatureFlag } from '@zq-bc/ports';
import type { BenefitsRepository } from '@zq-bc-benefit/business-impl/contracts';
import type { SubscriptionCustomizeEvent } from '../../analyticsContracts';
import type { ISubscriptionRepository } from '../../contracts';
import type {
  IPBMDiscountController,
  ISubscriptionCartController,
  ISubscriptionCustomizeController,
  PbmActivation,
  PbmAuthorization,
  SubscriptionCallback,
  SubscriptionFlowData,
  SubscriptionItem,
  SubscriptionOrigin,
} from '../../flowContracts';
import { Helper } from '../../helper';
import { SubscriptionFlagKeys } from '../flags';

type Choice = Parameters<ISubscriptionCustomizeController['validateSubmit']>[0];

/** The rules of the screen on which a product's deliveries are chosen. */
export class SubscriptionCustomizeController implements ISubscriptionCustomizeController {
  customizeFlags = { pbmFlag: false, benviraFlag: false };

  constructor(
    private readonly cart: ISubscriptionCartController,
    private readonly repository: Pick<ISubscriptionRepository, 'pbmAuthorizationsForSubscription'>,
    private readonly benefits: Pick<BenefitsRepository, 'getBenefits'>,
    private readonly discount: IPBMDiscountController,
    private readonly featureFlag: FeatureFlag,
  ) {}

  onPageInit(): void {
    this.customizeFlags = {
      pbmFlag: this.featureFlag.get(SubscriptionFlagKeys.PBM_CHECKOUT).asBoolean,
      benviraFlag: this.featureFlag.get(SubscriptionFlagKeys.BENVIRA_CHECKOUT).asBoolean,
    };
  }

  validateSubmit({ sku, period, frequency, cpfPbm, isPbm }: Choice): boolean {
    const isCpfValid = Helper.isCPF(cpfPbm);
    const item = this.cart.getItem(sku);
    if (!item) return Boolean(period && frequency) && (!isPbm || isCpfValid);
    const isChanged = item.frequency !== frequency || item.period !== period;
    return isChanged || (item.isPbm && isCpfValid && item.cpfPbm !== cpfPbm);
  }

  async pbmAuthorizationForSubscription(sku: string | number): Promise<PbmAuthorization | undefined> {
    const authorizations = await this.repository.pbmAuthorizationsForSubscription();
    return authorizations.find(authorization => authorization.sku === String(sku));
  }

  async getBenefitName(): Promise<string | undefined> {
    // biome-ignore lint/plugin: the name only adorns a text
    const benefits = await this.benefits.getBenefits().catch(() => undefined);
    return benefits?.cards?.find(({ cardDefault }) => cardDefault)?.companyName ?? undefined;
  }

  async addSubscriptionCart(item: SubscriptionItem, callback: SubscriptionCallback): Promise<void> {
    await this.cart.add(item);
    callback({ ok: true, message: 'Cadastrado com sucesso' });
  }

  isDiscountForCPFAuthorized(data: SubscriptionFlowData, authorization?: PbmAuthorization): boolean {
    return data.isPbm && Boolean(data.activeBenefit) && !authorization;
  }

  checkCPFforPBMApproval(input: PbmActivation): boolean {
    const item = this.cart.getItem(input.sku);
    const isDue = Boolean(input.cpf) || (item?.isPbm && item.cpfPbm !== input.cpf);
    if (isDue) this.discount.activatePbm(input);
    return Boolean(isDue);
  }

  getScreenViewOpenScreen(data: SubscriptionFlowData): SubscriptionCustomizeEvent {
    return `customizeOpen${this.getVariant(data)}`;
  }

  getScreenViewConfirm(data: SubscriptionFlowData, origin: SubscriptionOrigin): SubscriptionCustomizeEvent {
    return origin === 'CART' ? `customizeOriginCart${this.getVariant(data)}` : 'customizeOriginPdp';
  }

  getScreenViewAddToCart(data: SubscriptionFlowData): SubscriptionCustomizeEvent {
    return `customizeAddToCart${this.getVariant(data)}`;
  }

  private getVariant({ isPbm, isBenvira }: SubscriptionFlowData) {
    if (this.customizeFlags.pbmFlag && isPbm) return 'Pbm';
    return this.customizeFlags.benviraFlag && isBenvira ? 'Benvira' : '';
  }
}
