import { Animate } from '@zq-bc/design-system';
import { useMessageFloor } from '@zq-bc/ports';
import { useEffect, useState } from 'react';
import { Animated, View, type ViewProps } from 'react-native';
import { useNativeDriver } from '~/app/components/motion';
import { hues, styled } from '~/app/core/theme';
import type { ProductDetail } from '../ProductDetail';
import type { ProductDetailStore } from '../page/ProductDetailStore';
import { BuyControls } from './BuyControls';

/** How far the bar's shadow reaches above it. */
const SHADOW = 10;

interface ProductDetailFooterProps {
  store: ProductDetailStore;
  product: ProductDetail;
  /** Out of sight it keeps what it holds. */
  isVisible: boolean;
  /** It comes and goes as the customer scrolls, and else at once. */
  slides: boolean;
}

/** What a purchase takes, fixed at the foot of the screen. */
export function ProductDetailFooter({ store, product, isVisible, slides }: ProductDetailFooterProps) {
  const [height, setHeight] = useState(0);
  const [hidden] = useState(() => new Animated.Value(isVisible && !slides ? 0 : 1));
  useMessageFloor(isVisible ? height : 0);

  useEffect(() => {
    if (!height) return;
    Animate.timing(hidden, {
      toValue: isVisible ? 0 : 1,
      duration: slides ? 200 : 0,
      useNativeDriver,
    }).start();
  }, [hidden, isVisible, slides, height]);

  // Without the laboratory's discount it sells at the plain price.
  const sold = product.pbm?.isApplied ? product : { ...product, pbm: null };
  const translateY = hidden.interpolate({ inputRange: [0, 1], outputRange: [0, (height || 400) + SHADOW] });
  return (
    <Place
      aria-hidden={!isVisible}
      pointerEvents={isVisible ? 'auto' : 'none'}
      {...({ inert: !isVisible } as ViewProps)}
      style={{ transform: [{ translateY }] }}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
    >
      <Bar>
        <BuyControls store={store} product={sold} option="NOBENEFITS" footerHeight={height} />
      </Bar>
    </Place>
  );
}

const Place = styled(Animated.View)({ position: 'absolute', right: 0, bottom: 0, left: 0 });

const Bar = styled(View)(theme => ({
  paddingVertical: 12,
  paddingHorizontal: theme.spacing.gutter,
  backgroundColor: theme.color.white,
  boxShadow: `0px -2px 8px ${hues.shadow.card}`,
}));
