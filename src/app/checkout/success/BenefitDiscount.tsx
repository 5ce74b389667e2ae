import { useEffect } from 'react';
import { type BenviraCard, BenviraProvider } from '~/app/benefits';
import { ANALYTICS_STRINGS, AnalyticsService } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { PaymentType } from '~/app/core/enums';
import { Navigation } from '~/app/core/navigation';
import { ZoltProvider } from '~/app/loyalty';
import { BenviraCardDiscount } from './BenviraCardDiscount';
import type { CheckoutSuccessParams } from './CheckoutSuccessPage';

const { CONTENTS, FUNNEL_SUCCESS_CATEGORY, FUNNEL_SUCCESS_NAME, SCREEN_VIEW, SELECT_CONTENT } =
  ANALYTICS_STRINGS.BENVIRA.CHECKOUT.SUCCESS;

const suitablePayments: string[] = [
  PaymentType.creditcard,
  PaymentType.esmart_creditcard,
  PaymentType.quorcalmitov_benvira,
];

/** The active card, when its discount is in the order and nothing else stands in its place. */
function findUsedCard({ order, cartProducts }: CheckoutSuccessParams): BenviraCard | undefined {
  const benefits = Container.get(BenviraProvider);
  const loyalty = Container.get(ZoltProvider);
  if (!benefits.isBenviraBenefitDiscountCardEnabled()) return undefined;
  if (loyalty.getEnableZoltNextBuy() && !loyalty.isMember()) return undefined;
  if (!suitablePayments.includes(order.payment.type)) return undefined;
  const card = benefits.getActiveBenefitInfo();
  const isUsed =
    cartProducts.some(({ isBenvira }) => isBenvira) && !cartProducts.some(({ pbm }) => pbm?.isApplied);
  return isUsed && card.cardDefault ? (card as BenviraCard) : undefined;
}

function openDetails(card: BenviraCard): void {
  Navigation.replace('BenviraCardDetailsPage', { card, benefitButtonClickedCheck: true });
  Container.get(AnalyticsService).sendEvent(SELECT_CONTENT, {
    screen_name: FUNNEL_SUCCESS_NAME,
    ...CONTENTS,
  });
}

/** Leads from an order that a benefit made cheaper to that benefit. */
export function BenefitDiscount(props: CheckoutSuccessParams) {
  const card = findUsedCard(props);
  const isShown = Boolean(card);
  useEffect(() => {
    if (!isShown) return;
    const screen = { screen_name: FUNNEL_SUCCESS_NAME, screen_category: FUNNEL_SUCCESS_CATEGORY };
    Container.get(AnalyticsService).sendEvent(SCREEN_VIEW, screen);
  }, [isShown]);
  if (!card) return null;
  return (
    <BenviraCardDiscount
      companyName={card.companyName ?? ''}
      isBenvira={Boolean(card.isBenvira)}
      openBenefitDetails={() => openDetails(card)}
    />
  );
}
