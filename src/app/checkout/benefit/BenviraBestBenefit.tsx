import { Icon, Snackbar, Tag } from '@zq-bc/design-system';
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { BenviraProvider, type BestBenefitCard } from '~/app/benefits';
import { setIntervalImmediately } from '~/app/benefits/shared';
import { Touchable } from '~/app/components/touchable';
import { Body, Bold } from '~/app/components/typography';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { formatMoney } from '~/app/core/format';
import { captureException } from '~/app/core/logging';
import { Navigation } from '~/app/core/navigation';
import { useVisitEffect } from '~/app/core/page';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { CheckoutPageProvider } from '../page/CheckoutPageProvider';
import { bestBenefitEvents } from './bestBenefitEvents';

const MOST_ATTEMPTS = 3;
const PAUSE = 2500;
const ALERT_SHOWN_FOR = 4000;

/** Looks for the card that saves most, a few times: the benefits may still be loading. */
function useBestBenefit(onFound: (best: BestBenefitCard) => void): void {
  const lookUp = useEffectEvent(async (): Promise<boolean> => {
    const products = Container.get(CartProvider).state.cart?.products ?? [];
    const answer = await Container.get(BenviraProvider).verifyBestCard(products);
    if (answer) onFound(answer.bestBenefit);
    return Boolean(answer);
  });
  useEffect(() => {
    let attempts = 0;
    const stop = () => clearInterval(timer);
    const timer = setIntervalImmediately(() => {
      attempts += 1;
      if (attempts === MOST_ATTEMPTS) stop();
      lookUp()
        .then(isFound => isFound && stop())
        .catch(captureException);
    }, PAUSE);
    return stop;
  }, []);
}

interface AlertProps {
  outcome: 'success' | 'error';
  best: BestBenefitCard;
  onClose: () => void;
}

/** Tells for a moment what came of an activation. */
function BenviraBestBenefitAlert({ outcome, best, onClose }: AlertProps) {
  const { successActivateBenefit, errorActivateBenefit } = Localized.strings.benvira.activateBenefitCheckout;
  const { firstPartMessage, valueDiscount, lastPartMessage } = successActivateBenefit;
  const close = useEffectEvent(onClose);
  const tell = useEffectEvent(() => {
    if (outcome === 'success') bestBenefitEvents.successShown(best.companyName);
  });
  useEffect(() => {
    tell();
    const timer = setTimeout(() => close(), ALERT_SHOWN_FOR);
    return () => clearTimeout(timer);
  }, []);
  const saving = valueDiscount(formatMoney(best.valueDiscount));
  const message = [firstPartMessage, saving, lastPartMessage].map(part => part.trim()).join(' ');
  return outcome === 'success' ? (
    <Snackbar type="positive" message={message} />
  ) : (
    <Snackbar type="negative" message={errorActivateBenefit.message} />
  );
}

/** Offers the benefit card that would make this purchase cheapest. */
export function BenviraBestBenefit() {
  const [best, setBest] = useState<BestBenefitCard>();
  const [outcome, setOutcome] = useState<AlertProps['outcome']>();
  const [isActive, setActive] = useState(false);
  const [isOffered, setOffered] = useState(false);

  function openBottomSheet({ valueDiscount, valueFrom, valueTo, cardCode: _, ...card }: BestBenefitCard) {
    Navigation.showOverlay('ActivateBenefitBottomSheet', {
      ...card,
      discountValue: valueDiscount,
      discountFrom: valueFrom,
      discountTo: valueTo,
      onActivationSuccess: () => {
        setActive(true);
        setOutcome('success');
        void Container.get(CheckoutPageProvider).reloadCart();
      },
      onActivationError: () => setOutcome('error'),
    });
  }
  useBestBenefit(setBest);
  const offer = () => {
    if (!best || isOffered) return;
    setOffered(true);
    openBottomSheet(best);
    bestBenefitEvents.offered();
  };
  // The question for the address comes first, and with it whatever page it leads to.
  useVisitEffect(offer, [best]);
  if (!best) return null;
  const { title, tag } = Localized.strings.benvira.benviraCheckoutSection;
  const tap = () => {
    bestBenefitEvents.opened();
    openBottomSheet(best);
  };
  return (
    <View>
      {outcome && <BenviraBestBenefitAlert {...{ outcome, best }} onClose={() => setOutcome(undefined)} />}
      {!isActive && (
        <Row accessibilityRole="button" onPress={tap}>
          <Body style={{ flex: 1 }}>
            {title[0]}
            <Bold>{best.companyName}</Bold>
            {title[1]}
          </Body>
          <Tag colorType="brand" variant="secondary" label={tag(formatMoney(best.valueDiscount))} />
          <Icon symbol="zqicon-chevron-right" size="medium" colorName="colorBackground700" />
        </Row>
      )}
    </View>
  );
}

const Row = styled(Touchable)(({ border, color, spacing }) => ({
  minHeight: 56,
  flexDirection: 'row',
  alignItems: 'center',
  columnGap: 8,
  paddingHorizontal: spacing.gutter,
  paddingVertical: spacing.small,
  borderTopWidth: border.width,
  borderTopColor: color.grayLight,
  backgroundColor: color.white,
}));
