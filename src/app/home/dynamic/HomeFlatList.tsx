import { memo } from 'react';
import { LazyScrollView, LazySection } from '~/app/components/lazy-section';
import type { HomeSection } from './homeContent';
import { homeSections } from './homeSections';
import { SectionBoundary } from './SectionBoundary';

/** So many sections stand on the first screen. */
const FIRST = 4;

/** By type; lists may name types that this version does not know. */
const parts = new Map(Object.entries(homeSections));

export interface HomeFlatListProps {
  dataRefresh: readonly HomeSection[];
}

/** The home page's sections. One that fails takes only itself away. */
export const HomeFlatList = memo(function HomeFlatList({ dataRefresh }: HomeFlatListProps) {
  return (
    <LazyScrollView contentContainerStyle={{ paddingBottom: 24 }}>
      {dataRefresh.map(({ id, type }, position) => {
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
      })}
    </LazyScrollView>
  );
});
