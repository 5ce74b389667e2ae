/*
 * Draws the block above the offers and folds it away as they are scrolled. The parent hands scroll
 * events in through the ref; each is compared with the offset before it, and a change between
 * shown and hidden starts one animation of height and opacity. The height to unfold to comes from
 * the layout of the inner view, which is kept up to date even while the block is folded.
 */
import { Animate } from '@zq-bc/design-system';
import { BrandText, useRefInject } from '@zq-bc/ports';
import type { Offer } from '@zq-bc-offer/business-impl/contracts';
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  Animated,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  Pressable,
  StyleSheet,
  View,
  type ViewProps,
} from 'react-native';
import { Badge } from '../components/Badge';
import { accessibilityLabels, testIds } from '../components/identifiers';
import { ListCouponComponent } from '../coupons/ListCouponComponent';
import { ZoltComponent } from '../loyalty/ZoltComponent';

interface CounterProps {
  activatedOffers: Offer[];
  onClickNavigation: () => void;
  showActivated: boolean;
}

function CounterComponent({ activatedOffers, onClickNavigation, showActivated }: CounterProps) {
  const theme = useRefInject('Theme');
  // An empty half holds the place, so its neighbour in the row doesn't grow to the full width.
  if (!showActivated) return <View style={styles.half} />;
  const count = activatedOffers.length;
  return (
    <Pressable
      role="button"
      testID={testIds.home.header.offer.activatedOffers}
      accessibilityLabel={accessibilityLabels.home.header.offer.activatedOffers(count)}
      style={[styles.half, styles.card, { borderColor: theme.get('colors.globalBackground200') }]}
      onPress={onClickNavigation}
    >
      <Badge
        symbol="zqicon-tag"
        color={theme.get('colors.globalNeutralWhite')}
        ground={theme.get('colors.globalHighlight500')}
      />
      <View style={styles.texts}>
        <BrandText size={12}>Ofertas ativas</BrandText>
        <BrandText isStrong size={16}>
          {count}
        </BrandText>
      </View>
    </Pressable>
  );
}

/**
 * Lets the parent report scrolling without a render for each event.
 */
export interface HeaderHandle {
  onParentScroll(event: NativeScrollEvent): void;
}

interface OfferHeaderProps extends Omit<CounterProps, 'onClickNavigation'> {
  goToActivatedOffersScreen: () => void;
  ref: Ref<HeaderHandle>;
}

/** The block comes back above this offset. */
const SHOW_TO = 100;
/** A list that is hardly higher than the screen would jump. */
const LEAST_HIDDEN = 500;

/** What a customer has: points, activated offers, coupons. It makes room while the offers are scrolled. */
export function OfferHeaderComponent({ ref, goToActivatedOffersScreen, ...counter }: OfferHeaderProps) {
  // Made once, so that a running animation survives renders. The -1 means not measured yet; until
  // the first layout the style leaves the height open instead of using it.
  const [height] = useState(() => new Animated.Value(-1));
  const [opacity] = useState(() => new Animated.Value(1));
  const [isMeasured, setMeasured] = useState(false);
  const [isShown, setShown] = useState(true);
  // Refs, as a change of these two has nothing to draw by itself.
  const measured = useRef(-1);
  const lastOffset = useRef(0);

  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    // Follows changes such as coupons that arrive late. When the block is folded the new height is
    // only remembered, since setting it would open the block again.
    if (lastOffset.current < SHOW_TO && isShown) height.setValue(layout.height);
    measured.current = layout.height;
    setMeasured(true);
  };

  const onParentScroll = ({ contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent) => {
    // Pulling a list past its top can give negative offsets; as 0 they don't pass for movement.
    const offset = Math.max(contentOffset.y, 0);
    const previous = lastOffset.current;
    if (offset === previous) return;
    lastOffset.current = offset;
    // Shows on the way up and near the top only. From 140 to 90 the block comes back, from 600 to
    // 400 it stays hidden, and from 0 to 20 it goes, if there is room.
    const show = offset <= previous && offset < SHOW_TO;
    // Content of 1400 in a window of 800 leaves 600 to scroll, which is enough; content of 1200
    // leaves 400, and the block stays.
    const hasRoom = contentSize.height - layoutMeasurement.height > LEAST_HIDDEN;
    // Room matters for hiding alone; coming back is allowed in a list of any length.
    if (show === isShown || !(show || hasRoom)) return;
    setShown(show);
    // The native driver can't animate height, so both animations run without it.
    const motion = { duration: 500, useNativeDriver: false };
    Animated.parallel([
      Animate.timing(height, { ...motion, toValue: show ? measured.current : 0 }),
      Animate.timing(opacity, { ...motion, toValue: show ? 1 : 0 }),
    ]).start();
  };
  // Has no dependencies, so the handle is renewed on each render and compares with the current
  // isShown.
  useImperativeHandle(ref, () => ({ onParentScroll }));

  // Out of sight, it takes neither touches nor the focus.
  const inert = { inert: !isShown, pointerEvents: isShown ? 'auto' : 'none' } as ViewProps;
  // Without a fixed height at first, the block takes its natural size, which is what gets
  // measured.
  return (
    <Animated.View style={{ overflow: 'hidden', opacity, height: isMeasured ? height : undefined }}>
      <View aria-hidden={!isShown} {...inert} style={styles.content} onLayout={measure}>
        <View style={styles.row}>
          <ZoltComponent />
          <CounterComponent {...counter} onClickNavigation={goToActivatedOffersScreen} />
        </View>
        <ListCouponComponent />
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  content: { gap: 12, paddingTop: 12, paddingBottom: 4 },
  row: { flexDirection: 'row', gap: 12, paddingHorizontal: 16 },
  half: { flex: 1 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 62,
    padding: 8,
    borderWidth: 1,
    borderRadius: 8,
    backgroundColor: '#FFFFFF',
  },
  texts: { flex: 1 },
});
