import { BrandText, useRefInject } from '@zq-bc/ports';
import type { Offer, OfferSection } from '@zq-bc-offer/business-impl/contracts';
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type ScrollViewInstance,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { testIds } from '../components/identifiers';
import { OfferSectionContentFactoryComponent } from './OfferSectionContentFactoryComponent';
import { ROW_HEIGHT } from './OfferSectionListItemComponent';

export interface SectionListHandle {
  scrollToSection(index: number): void;
}

interface OfferSectionListProps {
  data: OfferSection[];
  isLoggedIn: boolean;
  /** The one to begin with. */
  sectionIndex: number;
  handleSection: (index: number) => void;
  handleActivateOffer: (offer: Offer) => Promise<void>;
  onScroll: (event: NativeScrollEvent) => void;
  ref: Ref<SectionListHandle>;
}

const NEAR = 8;
/** How far the customer scrolls on before the tabs follow again. */
const MOVED = 40;

export function OfferSectionListComponent({ data, sectionIndex, ref, ...props }: OfferSectionListProps) {
  const theme = useRefInject('Theme');
  const LazyScrollView = useRefInject('LazyScrollView');
  const { height } = useWindowDimensions();
  const scroller = useRef<ScrollViewInstance>(null);
  const tops = useRef<number[]>([]);
  /** Where a pressed tab leads to, and once there, how far down that is. */
  const target = useRef<{ index: number; restsAt?: number }>(undefined);
  /** While the finger moves the list, no tab changes under it. */
  const isDragged = useRef(false);
  const isPlaced = useRef(sectionIndex === 0);
  /** Rows are drawn when they come near, and stay. */
  const [drawn, setDrawn] = useState(() => Math.ceil(height / ROW_HEIGHT));

  useImperativeHandle(ref, () => ({
    scrollToSection(index) {
      target.current = { index };
      scroller.current?.scrollTo({ y: tops.current[index] ?? 0, animated: true });
    },
  }));

  const follow = ({ contentOffset: { y }, contentSize, layoutMeasurement }: NativeScrollEvent) => {
    if (isDragged.current) return;
    const inView = Math.max(
      tops.current.findLastIndex(top => top <= y + NEAR),
      0,
    );
    const aim = target.current;
    const isAtEnd = y >= contentSize.height - layoutMeasurement.height - NEAR;
    if (aim && inView === aim.index) aim.restsAt ??= y;
    // The end moves with the height that the list gets.
    if (aim && isAtEnd) aim.restsAt = y;
    if (aim && Math.abs(y - (aim.restsAt ?? y)) < MOVED) return;
    target.current = undefined;
    props.handleSection(inView);
  };

  const begin = () => {
    const top = tops.current[sectionIndex];
    if (isPlaced.current || top === undefined) return;
    isPlaced.current = true;
    target.current = { index: sectionIndex };
    scroller.current?.scrollTo({ y: top, animated: false });
  };

  let rowsBefore = 0;
  return (
    <LazyScrollView
      ref={scroller}
      style={styles.list}
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={16}
      onContentSizeChange={begin}
      onScrollBeginDrag={() => {
        isDragged.current = true;
      }}
      onScrollEndDrag={({ nativeEvent }) => {
        isDragged.current = false;
        follow(nativeEvent);
      }}
      onScroll={({ nativeEvent }) => {
        const near = Math.ceil((nativeEvent.contentOffset.y + 2 * height) / ROW_HEIGHT);
        if (near > drawn) setDrawn(near);
        follow(nativeEvent);
        props.onScroll(nativeEvent);
      }}
    >
      {data.map((section, index) => {
        const { title, subtitle, offers } = section;
        const rows = Math.max(drawn - rowsBefore, 0);
        rowsBefore += Math.ceil(offers.length / 2);
        return (
          <View
            key={title}
            onLayout={({ nativeEvent: { layout } }) => {
              tops.current[index] = layout.y;
            }}
          >
            <View style={styles.heading}>
              <BrandText isHeading size={20} testID={testIds.home.offer.section.title(title)}>
                {title}
              </BrandText>
              {subtitle ? (
                <BrandText size={16} testID={testIds.home.offer.section.subtitle(title)}>
                  {subtitle}
                </BrandText>
              ) : null}
            </View>
            <OfferSectionContentFactoryComponent
              item={section}
              rows={rows}
              isLoggedIn={props.isLoggedIn}
              handleActivateOffer={props.handleActivateOffer}
            />
          </View>
        );
      })}
      <View style={[styles.footer, { backgroundColor: theme.get('colors.globalBackground100') }]}>
        <BrandText size={12} color="colors.globalContent700">
          Promoção válida apenas enquanto durarem os estoques. Os descontos não são cumulativos.
        </BrandText>
      </View>
    </LazyScrollView>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  heading: { gap: 4, paddingHorizontal: 16, paddingVertical: 12 },
  footer: { marginTop: 8, padding: 16, paddingBottom: 32 },
});
