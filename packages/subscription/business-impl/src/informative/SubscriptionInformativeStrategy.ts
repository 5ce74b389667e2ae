import { BRAND_TOKENS } from '@zq-bc/design-system';
import type { EnvironmentConfig, FeatureFlag } from '@zq-bc/ports';
import type { Informative, ISubscriptionInformativeStrategy } from '../../flowContracts';
import { Helper } from '../../helper';
import { INFORMATIVE_CONSTANTS as TEXTS } from './informativeConstants';

const { colorFeedbackPositive500: positive, fontWeightMedium: medium } = BRAND_TOKENS;

type Twin = Extract<keyof typeof TEXTS, `${string}_ACCESSIBILITY`>;
type WithTwin = Twin extends `${infer Key}_ACCESSIBILITY` ? Key & keyof typeof TEXTS : never;

/** A line and what screen readers say for it. */
const lineOf = (key: WithTwin, values: unknown[] = [], spokenValues = values) => ({
  content: [Helper.replaceSpecial(TEXTS[key], values)],
  accessibleContent: [Helper.replaceSpecial(TEXTS[`${key}_ACCESSIBILITY`], spokenValues)],
});

/** What other screens tell about subscriptions. */
export class SubscriptionInformativeStrategy implements ISubscriptionInformativeStrategy {
  private readonly brand: string;

  constructor(
    private readonly featureFlag: FeatureFlag,
    environment: EnvironmentConfig,
  ) {
    this.brand = Helper.isQuorContext(environment) ? 'Quor' : 'Calmitov';
  }

  getProductInCartInfo(): Informative {
    return { ...lineOf('PDP_PRODUCT_IN_CART'), icon: 'BoxCheckmarkIcon' };
  }

  getCheckoutBuyAndPickup(): Informative {
    return { ...lineOf('CHECKOUT_BUY_AND_PICKUP_CONTENT', [positive], []), icon: 'StoreCheckMarkIcon' };
  }

  getCheckoutAddress(): Informative {
    return { ...lineOf('CHECKOUT_ADDRESS_CONTENT', [positive], []), icon: 'BoxCheckmarkIcon' };
  }

  getCheckoutPayment(): Informative {
    return { ...lineOf('CHECKOUT_PAYMENT_CONTENT'), icon: 'CreditCardCheckMarkIcon' };
  }

  getCheckoutUnavailablePayment(kind: string): Informative {
    const isPix = kind === 'pix';
    return lineOf(`CHECKOUT_UNAVAILABLE_PAYMENT_CONTENT_${isPix ? 'PIX' : 'BILLET'}`, [this.brand]);
  }

  getBenefitInfo(benefit: string, discount?: number): Informative {
    const shipping = this.getFreeShippingText(discount);
    const laboratory = this.getLaboratoryBenefitText(benefit);
    const reduction = lineOf('PRICE_REDUCTION_LABEL', [positive, medium, laboratory], [laboratory]);
    const isReduced = benefit !== 'default';
    const title = Helper.replaceSpecial(TEXTS.TITLE_SUBSCRIPTION, [this.brand]);
    return {
      content: [shipping.content, ...(isReduced ? reduction.content : []), TEXTS.WITHOUT_TAX],
      accessibleContent: [
        shipping.accessibility,
        ...(isReduced ? reduction.accessibleContent : []),
        TEXTS.WITHOUT_TAX,
      ],
      title,
      accessibleTitle: title,
      icon: 'CalendarBoxIcon',
    };
  }

  getOrderSuccessBuyAndPickup(): Informative {
    return {
      ...lineOf('NEXT_DELIVERY'),
      title: TEXTS.WITHDRAW_FIRST_ORDER_TITLE,
      accessibleTitle: TEXTS.WITHDRAW_FIRST_ORDER_TITLE_ACCESSIBILITY,
      icon: 'StoreCheckMarkIcon',
    };
  }

  getOrderSuccess(): Informative {
    return { ...lineOf('SUBSCRIPTION_CREATED_AFTER_ORDER_CONFIRMED', [this.brand]), icon: 'InfoIcon' };
  }

  getCartBuyAndPickup(): Informative {
    return lineOf('WITHDRAW_FREE');
  }

  getCartDeliveryInfo(value: string): Informative {
    return { ...lineOf('CART_DELIVERY_INFO', [value]), icon: 'CalendarIcon' };
  }

  getLaboratoryBenefitText(benefit: string): string {
    if (benefit === 'pbm') return TEXTS.PBM_TEXT;
    return benefit === 'benvira' ? TEXTS.BENVIRA_TEXT : '';
  }

  getFreeShippingText(discount?: number): { content: string; accessibility: string } {
    if (discount && this.isOn('enable_pdp_subscription_discount')) {
      return this.toFreeShipping('CHECKOUT_DISCOUNT_SUBSCRIPTION', discount);
    }
    if (this.isOn('enable_subscription_buy_and_pick')) return this.toFreeShipping('CHECKOUT_FREE_SHIPPING');
    const content = Helper.replaceSpecial(TEXTS.CHECKOUT_FREE_SHIPPING_RECURRENCE, [positive, medium]);
    return { content, accessibility: content };
  }

  private toFreeShipping(key: WithTwin, ...values: unknown[]) {
    const { content, accessibleContent } = lineOf(key, [positive, medium, ...values], values);
    return { content: content.join(), accessibility: accessibleContent.join() };
  }

  private isOn(key: string): boolean {
    return this.featureFlag.get(key).asBoolean;
  }
}
