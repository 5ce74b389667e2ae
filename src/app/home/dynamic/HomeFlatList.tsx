import { memo } from 'react';
import { View } from 'react-native';
import { LazyScrollView, LazySection } from '~/app/components/lazy-section';
import { PageStart, usePageStart } from '~/app/components/stable-place';
import { useContainer } from '~/app/core/StateContainer';
import { OrderProvider } from '~/app/orders';
import { StoryProvider } from '../stories/StoryProvider';
import { type HomeSection, topOf } from './dynamicHome';
import { HeroShimmer } from './HomeShimmer';
import { homeSections } from './homeSections';
import { SectionBoundary } from './SectionBoundary';

/** So many sections stand on the first screen. */
const FIRST = 4;

/** By type; lists may name types that this version does not know. */
const parts = new Map(Object.entries(homeSections));

export interface HomeFlatListProps {
  dataRefresh: readonly HomeSection[];
}

function drawSection({ id, type }: HomeSection, position: number) {
  const part = parts.get(type);
  if (!part) return null;
  const { Section, height, atOnce } = part;
  return (
    <LazySection key={`${id} ${type}`} atOnce={atOnce || position < FIRST} height={height}>
      <SectionBoundary>
        <Section />
      </SectionBoundary>
    </LazySection>
  );
}

/** Whether it is known what stands at the top. */
function useKnownTop(top: readonly HomeSection[]): boolean {
  const areStoriesKnown = useContainer(StoryProvider, state => state.areStoriesKnown);
  const isOrderKnown = useContainer(OrderProvider, state => state.orderAskedFor !== undefined);
  return top.every(({ type }) => (type === 'STORIES' ? areStoriesKnown : isOrderKnown));
}

/** The home page's sections. One that fails takes only itself away. */
export const HomeFlatList = memo(function HomeFlatList({ dataRefresh }: HomeFlatListProps) {
  const top = topOf(dataRefresh);
  const isStarting = usePageStart(useKnownTop(top));
  return (
    <LazyScrollView contentContainerStyle={{ paddingBottom: 24 }}>
      <PageStart value={isStarting}>{top.map(drawSection)}</PageStart>
      {isStarting && <HeroShimmer />}
      {/* They ask for what they show meanwhile. */}
      <View style={isStarting && { display: 'none' }}>
        {dataRefresh
          .slice(top.length)
          .map((section, position) => drawSection(section, position + top.length))}
      </View>
    </LazyScrollView>
  );
});
