import { type ReactNode, useEffect, useRef, useState } from 'react';
import type { NativeScrollEvent, ScrollViewInstance } from 'react-native';
import { View } from 'react-native';
import { LazyScrollView, LazySection, Spared } from '~/app/components/lazy-section';
import { styled } from '~/app/core/theme';
import { offerEvents } from '../offerEvents';
import type { FormattedZivoSection, ZivoCardRow } from '../state/offerSections';
import { SectionListHeader } from './SectionListHeader';
import { TabBar } from './TabBar';

/** Where the customer is in the list: so many points below a section's beginning. */
export interface ListPlace {
  title?: string;
  offset: number;
}

interface NewZivoSectionListProps {
  sections: readonly FormattedZivoSection[];
  renderItem: (row: ZivoCardRow, section: FormattedZivoSection, position: number) => ReactNode;
  isBlackFriday?: boolean;
  /** Where the list begins. It is kept up to date, so that a list drawn anew goes on there. */
  place: { current: ListPlace };
  /** What stands above the list may show, or has to make room. */
  showExternal: () => void;
  hideExternal: () => void;
  footer: ReactNode;
}

const ROW_HEIGHT = 340;
/** Rows that are drawn at once. */
const FIRST = 2;
/** What stands above the list goes below the first offset, and comes back above the second. */
const HIDE_FROM = 150;
const SHOW_TO = 100;
/** A list that is hardly higher than the screen would jump. */
const LEAST_HIDDEN = 500;
const GAP = 8;
const NEAR = 8;
const MOVED = 40;

/** The sections under their tab bar. A tab brings its section into view; the section in view lights its tab. */
export function NewZivoSectionList({ sections, place, ...props }: NewZivoSectionListProps) {
  const { renderItem, isBlackFriday, showExternal, hideExternal, footer } = props;
  const startAt = Math.max(
    // A link names the section by its title or by its place.
    sections.findIndex(({ title }, index) => [title, String(index)].includes(place.current.title)),
    0,
  );
  const [currentIndex, setCurrentIndex] = useState(startAt);
  const scroller = useRef<ScrollViewInstance>(null);
  const heights = useRef(new Map<number, number>());
  /**
   * Where the list is led to: so many points below a section's beginning, and once there, how far down that is. The
   * section's tab stays lit until the customer scrolls on.
   */
  const target = useRef<{ index: number; offset: number; restsAt?: number }>(undefined);
  const isPlaced = useRef(!place.current.title);
  useEffect(() => {
    if (!place.current.title) place.current = { title: sections[0]?.title, offset: 0 };
  }, [place, sections]);

  const topOf = (index: number) => {
    let top = 0;
    for (let above = 0; above < index; above++) top += (heights.current.get(above) ?? 0) + GAP;
    return top;
  };

  const select = (index: number) => {
    if (index === currentIndex) return;
    setCurrentIndex(index);
    offerEvents.sectionShown(sections[index]);
  };

  const goTo = (index: number) => {
    target.current = { index, offset: 0 };
    select(index);
    scroller.current?.scrollTo({ y: topOf(index), animated: true });
  };

  const follow = ({ contentOffset: { y }, contentSize, layoutMeasurement }: NativeScrollEvent) => {
    const room = contentSize.height - layoutMeasurement.height;
    if (y > HIDE_FROM && room > LEAST_HIDDEN) hideExternal();
    else if (y < SHOW_TO) showExternal();

    const isAtEnd = y >= room - NEAR;
    const inView = sections.findLastIndex((_, index) => topOf(index) <= y + NEAR);
    const aim = target.current;
    if (aim && (inView === aim.index || isAtEnd)) aim.restsAt ??= y;
    const isUnderWay = aim && Math.abs(y - (aim.restsAt ?? y)) < MOVED;
    if (!isUnderWay) target.current = undefined;

    const index = isAtEnd ? sections.length - 1 : Math.max(inView, 0);
    const current = isUnderWay ? aim.index : index;
    place.current = { title: sections[current]?.title, offset: y - topOf(current) };
    if (!isUnderWay) select(current);
  };

  /** Brings a list that is drawn anew back to where the last one was. */
  const begin = () => {
    if (isPlaced.current || heights.current.size < sections.length) return;
    isPlaced.current = true;
    const { offset } = place.current;
    const y = topOf(startAt) + offset;
    target.current = { index: startAt, offset, restsAt: y };
    scroller.current?.scrollTo({ y, animated: false });
  };

  /** Rows that are drawn on the way get their own height, which moves the sections below them. */
  const measure = (index: number, height: number) => {
    heights.current.set(index, height);
    const aim = target.current;
    if (!aim || index >= aim.index) return;
    const y = topOf(aim.index) + aim.offset;
    const animated = aim.restsAt === undefined;
    if (!animated) aim.restsAt = y;
    scroller.current?.scrollTo({ y, animated });
  };

  return (
    <View style={{ flex: 1 }}>
      <TabBar {...{ sections, currentIndex, isBlackFriday }} onPress={goTo} />
      <LazyScrollView
        ref={scroller}
        style={{ flex: 1 }}
        onScroll={({ nativeEvent }) => follow(nativeEvent)}
        onContentSizeChange={begin}
        onScrollBeginDrag={() => {
          target.current = undefined;
        }}
      >
        {sections.map((section, index) => (
          <Section
            key={section.index}
            onLayout={({ nativeEvent: { layout } }) => measure(index, layout.height)}
          >
            <SectionListHeader {...{ section, isBlackFriday }} />
            {section.data.map((row, position) => (
              <LazySection
                key={row.items.map(({ code }) => code).join()}
                height={ROW_HEIGHT}
                atOnce={index === 0 && position < FIRST}
              >
                <Spared>{renderItem(row, section, position)}</Spared>
              </LazySection>
            ))}
          </Section>
        ))}
        {footer}
      </LazyScrollView>
    </View>
  );
}

const Section = styled(View)(({ color }) => ({ marginBottom: GAP, backgroundColor: color.white }));
