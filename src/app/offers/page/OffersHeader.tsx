import { Animate } from '@zq-bc/design-system';
import { useEffect, useState } from 'react';
import { Animated, useWindowDimensions, View, type ViewProps } from 'react-native';
import { useStablePlace } from '~/app/components/stable-place';
import { isOn } from '~/app/core/remote-config';
import { useContainer } from '~/app/core/StateContainer';
import { styled } from '~/app/core/theme';
import { CouponList } from '../coupons/CouponList';
import { CouponProvider } from '../coupons/CouponProvider';
import { ZivoActivatedOffersBanner } from './ZivoActivatedOffersBanner';
import { ZivoZoltBanner } from './ZivoZoltBanner';

const SHORT = 70;
const TALL = 240;

interface OffersHeaderProps {
  isShown: boolean;
  /** Called after a coupon's activation. */
  toastCallback: (isOnlyApp: boolean) => void;
}

/** What stands above a customer's offers; it makes room while the list is scrolled. */
export function OffersHeader({ isShown, toastCallback }: OffersHeaderProps) {
  const { fontScale } = useWindowDimensions();
  const coupons = useContainer(CouponProvider, state => state.coupons);
  const hasCoupons = useStablePlace(isOn('coupon_enabled') && coupons.length > 0);
  // Narrow screens need more lines.
  const [needed, setNeeded] = useState(0);
  const full = Math.max((hasCoupons ? TALL : SHORT) * Math.max(fontScale, 1), needed);
  const [height] = useState(() => new Animated.Value(full));
  const [opacity] = useState(() => new Animated.Value(1));
  // Until it first makes room, it is as tall as what it holds, so that nothing below it moves.
  const [hasMoved, setMoved] = useState(!isShown);
  if (!isShown && !hasMoved) setMoved(true);
  useEffect(() => {
    if (!hasMoved) return height.setValue(full);
    const motion = { duration: 500, useNativeDriver: false };
    Animated.parallel([
      Animate.timing(height, { ...motion, toValue: isShown ? full : 0 }),
      Animate.timing(opacity, { ...motion, toValue: isShown ? 1 : 0 }),
    ]).start();
  }, [height, opacity, isShown, full, hasMoved]);
  // Out of sight, it takes neither touches nor the focus.
  const inert = { inert: !isShown, pointerEvents: isShown ? 'auto' : 'none' } as ViewProps;
  return (
    <Animated.View
      aria-hidden={!isShown}
      {...inert}
      style={[{ overflow: 'hidden', opacity }, hasMoved ? { height } : { minHeight: full }]}
    >
      <View onLayout={({ nativeEvent: { layout } }) => setNeeded(layout.height)}>
        <Row>
          <View style={{ flex: 1 }}>
            <ZivoZoltBanner />
          </View>
          <View style={{ flex: 1 }}>
            <ZivoActivatedOffersBanner />
          </View>
        </Row>
        {hasCoupons && (
          <View style={{ marginTop: 8 }}>
            <CouponList couponType="ZIVO" coupons={coupons} toastCallback={toastCallback} />
          </View>
        )}
      </View>
    </Animated.View>
  );
}

const Row = styled(View)({ flexDirection: 'row', gap: 12, paddingTop: 8, paddingHorizontal: 15 });
