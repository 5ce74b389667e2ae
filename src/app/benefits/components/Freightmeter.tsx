import { Announced, InFrontContext, ProgressToast } from '@zq-bc/design-system';
import { use, useEffect, useEffectEvent, useRef, useState } from 'react';
import { View } from 'react-native';
import { CartProvider, type CartRecord } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { formatMoney } from '~/app/core/format';
import { Navigation } from '~/app/core/navigation';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { BenviraProvider } from '../state/BenviraProvider';
import { getCurrentFreightmeterProgress, ownProducts, worthOf } from '../state/freightMeter';

const SHOWN_FOR = 9000;

type Products = CartRecord['products'];
const countOf = (products: readonly { qty: number }[]) => products.reduce((sum, { qty }) => sum + qty, 0);

/** What the cart holds of the own stores, asked for anew with each change of its quantities. */
function useOwnProducts() {
  const total = useContainer(CartProvider, ({ simpleProductList }) => countOf(simpleProductList));
  const [own, setOwn] = useState<Products>([]);
  const [isShown, setShown] = useState(false);
  const seen = useRef({ total, own: 0 });

  const refresh = useEffectEvent(async () => {
    const hasGrown = total > seen.current.total;
    seen.current.total = total;
    if (!hasGrown) setShown(false);
    const cart = await Container.get(CartProvider).queryCart();
    // A later change asks for itself.
    if (!cart || seen.current.total !== total) return;
    const products = ownProducts(cart.products);
    const count = countOf(products);
    if (hasGrown) setShown(count > seen.current.own);
    seen.current.own = count;
    setOwn(products);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each new quantity asks anew
  useEffect(() => void refresh(), [total]);

  useEffect(() => {
    if (!isShown) return;
    const timer = setTimeout(() => setShown(false), SHOWN_FOR);
    return () => clearTimeout(timer);
  }, [isShown]);
  return { own, isShown };
}

function Meter({ basketValue }: { basketValue: number }) {
  const { own, isShown } = useOwnProducts();
  const { benefit, buttonLabel, promotionalMechanics } = Localized.strings.freightmeter;
  if (!isShown || !own.length) return null;
  return (
    <Announced isChange>
      <ProgressBarContainer>
        <ProgressToast
          addedItems={countOf(own)}
          percentage={getCurrentFreightmeterProgress(own, basketValue)}
          missingValueToBenefit={formatMoney(Math.max(0, basketValue - worthOf(own)))}
          benefit={benefit}
          promotionalMechanics={promotionalMechanics}
          ActionsButton={{ label: buttonLabel, onPress: () => Navigation.push('CartPage') }}
          testID="progress-bar"
        />
      </ProgressBarContainer>
    </Announced>
  );
}

/** Tells holders of a care card, whenever they add something, how far the cart is from free delivery. */
export function Freightmeter() {
  const isInFront = use(InFrontContext);
  const basketValue = useContainer(BenviraProvider, ({ activeCard }) => {
    if (!activeCard) return undefined;
    const card = Container.get(BenviraProvider).getActiveBenefitInfo(activeCard.clientId);
    return card.isBenviraCare ? card.basketValue : undefined;
  });
  return isInFront && basketValue ? <Meter basketValue={basketValue} /> : null;
}

const ProgressBarContainer = styled(View)({
  position: 'absolute',
  top: 10,
  left: 8,
  right: 8,
  zIndex: 1,
});
