import { useEffect } from 'react';
import { type BenviraCard, BenviraProvider } from '~/app/benefits';
import { Container } from '~/app/core/container';
import { PaymentType } from '~/app/core/enums';
import { Navigation } from '~/app/core/navigation';
import { ZoltProvider } from '~/app/loyalty';
import { BenviraCardDiscount } from './BenviraCardDiscount';
import type { CheckoutSuccessParams } from './CheckoutSuccessPage';
import { successEvents } from './successEvents';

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
  successEvents.benefitOpened();
}

/** Leads from an order that a benefit made cheaper to that benefit. */
export function BenefitDiscount(props: CheckoutSuccessParams) {
  const card = findUsedCard(props);
  const isShown = Boolean(card);
  useEffect(() => {
    if (isShown) successEvents.benefitShown();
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
