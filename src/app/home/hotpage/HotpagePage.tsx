import { useEffect, useEffectEvent } from 'react';
import { Root } from '~/app/components/layout';
import { LazyScrollView, LazySection } from '~/app/components/lazy-section';
import { LoadingView } from '~/app/components/loading';
import { LoadingState } from '~/app/components/loading-state';
import { Placeholder } from '~/app/components/placeholder';
import { H1 } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { useQuery } from '~/app/core/query';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { SectionBoundary } from '../dynamic/SectionBoundary';
import { DescriptionModule } from './DescriptionModule';
import { BannerHeroModule, DuploBannerModule, ShowcaseModule, TripleBannerModule } from './HotpageModules';
import { type Hotpage, HotpageProvider } from './HotpageProvider';

export const HotpageModuleType = {
  ATTACHMENTS: 'attachments',
  BANNER_HERO: 'banner_hero',
  SHOWCASE: 'showcase',
  DOUBLE_BANNER: '2_banners',
  TRIPLE_BANNER: '3_banners',
} as const;

type Module = Hotpage['modules'][number];

/** A campaign's page, put together by the back end. */
export function HotpagePage({ route }: PageProps<'HotpagePage'>) {
  const { url = '' } = route.params ?? {};
  const { data, loading, error, retry } = useQuery('find-hotpage-by-url', { url }, { keepsLast: true });
  const hotpage = data?.findHotpageByUrl;
  const showTitle = useEffectEvent(() => {
    if (hotpage) Navigation.mergeOptions({ topBar: { title: { text: hotpage.title } } });
  });
  const title = hotpage?.title;
  useEffect(() => {
    if (title) showTitle();
  }, [title]);

  const { title: over, description, button } = Localized.strings.hotpage.over;
  return (
    <LoadingState loading={loading && !hotpage} error={error} data={Boolean(hotpage)}>
      <LoadingState.Shimmer>
        <LoadingView />
      </LoadingState.Shimmer>
      <LoadingState.ErrorPlaceholder>
        <Placeholder type={Placeholder.Type.Generic} onTap={retry} />
      </LoadingState.ErrorPlaceholder>
      <LoadingState.EmptyState>
        <Placeholder
          type={Placeholder.Type.EmptySearch}
          title={over}
          description={description}
          buttonText={button}
          onTap={() => Navigation.navigate('CategoryPage')}
        />
      </LoadingState.EmptyState>
      {hotpage && <Modules hotpage={hotpage} />}
    </LoadingState>
  );
}

function Modules({ hotpage }: { hotpage: Hotpage }) {
  const modules = Container.get(HotpageProvider).sortByOrder(
    hotpage.modules.filter(({ enabled }) => enabled),
  );
  return (
    <Root bgColor>
      <LazyScrollView contentContainerStyle={{ gap: 16, paddingVertical: 16 }}>
        <Title>{hotpage.title}</Title>
        <DescriptionModule text={hotpage.description} />
        {modules.map((module, position) => (
          <LazySection key={`${module.order} ${module.type}`} atOnce={position < 2} height={300}>
            <SectionBoundary>
              <HotpageModule module={module} />
            </SectionBoundary>
          </LazySection>
        ))}
      </LazyScrollView>
    </Root>
  );
}

function HotpageModule({ module }: { module: Module }) {
  const { type, description, products, slots } = module;
  switch (type) {
    case HotpageModuleType.SHOWCASE:
      return <ShowcaseModule title={description ?? ''} products={products ?? []} />;
    case HotpageModuleType.BANNER_HERO:
      return <BannerHeroModule slots={slots ?? []} />;
    case HotpageModuleType.DOUBLE_BANNER:
      return <DuploBannerModule slots={slots ?? []} />;
    case HotpageModuleType.TRIPLE_BANNER:
      return <TripleBannerModule slots={slots ?? []} />;
    default:
      return null;
  }
}

const Title = styled(H1)(({ spacing }) => ({ paddingHorizontal: spacing.gutter }));
