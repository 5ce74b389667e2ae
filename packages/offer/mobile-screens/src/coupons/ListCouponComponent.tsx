/*
 * Shows the coupons as a horizontal strip, with a skeleton until the first answer and nothing at
 * all when there are none to show. On focus it subscribes to the coupon controller and loads, and
 * the answers become the state that is drawn. Each card also gets a function that scrolls the
 * strip back to its start.
 */
import { useRefInject } from '@zq-bc/ports';
import type { OfferCouponState } from '@zq-bc-offer/business-impl/contracts';
import { useRef, useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { Skeleton } from '../components/Skeleton';
import { useHomeOffer } from '../home/HomeOfferProvider';
import { CouponCardComponent, CouponCardPrimeComponent } from './CouponCard';

type Coupon = OfferCouponState['coupons'][number];

/** The customer's coupons, side by side above the offers. */
export function ListCouponComponent() {
  const controller = useRefInject('OfferCouponController');
  const { notify } = useHomeOffer();
  const list = useRef<FlatList<Coupon>>(null);
  const [state, setState] = useState<Pick<OfferCouponState, 'coupons' | 'showCoupon'>>();

  // A ref, because the subscriber outlives the render that made it and would see that render's
  // state for good.
  const hasCards = useRef(false);

  // Subscribes before it loads, so that no answer is missed, and returns what ends the
  // subscription when the focus goes.
  const follow = () => {
    const stop = controller.subscribe(({ loading, errorMessage, ...next }) => {
      if (loading) return;
      // What went wrong leaves the cards as they are.
      if (errorMessage) {
        // Fills the state only if it is still unset, which takes the skeleton away even when the
        // first load fails.
        setState(held => held ?? next);
        // Without cards on the screen a failure passes in silence.
        if (hasCards.current) notify(errorMessage);
        return;
      }
      hasCards.current = next.showCoupon && next.coupons.length > 0;
      setState(next);
    });
    void controller.onLoad();
    return stop;
  };
  useRefInject('ScreenNavHook').useFocusEffect(follow, []);

  if (!state) return <Skeleton height={128} style={styles.placeholder} />;
  if (!state.showCoupon || state.coupons.length === 0) return null;
  const startScroll = () => list.current?.scrollToOffset({ offset: 0, animated: true });
  // The place in the key keeps two coupons of the same type and code apart.
  return (
    <FlatList
      ref={list}
      horizontal
      testID="ListCartCoupon"
      data={state.coupons}
      keyExtractor={({ type, cds }, place) => `${type}_${cds}_${place}`}
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.cards}
      renderItem={({ item }) => {
        const Card = item.dsFator?.toUpperCase() === 'C' ? CouponCardPrimeComponent : CouponCardComponent;
        return <Card data={item} startScroll={startScroll} />;
      }}
    />
  );
}

const styles = StyleSheet.create({
  placeholder: { marginHorizontal: 16 },
  strip: { flexGrow: 0 },
  cards: { gap: 8, paddingHorizontal: 16 },
});
