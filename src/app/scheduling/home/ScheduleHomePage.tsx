import { useEffect, useState } from 'react';
import { Root, VSeparator } from '~/app/components/layout';
import { Placeholder } from '~/app/components/placeholder';
import { RowList } from '~/app/components/row-list';
import { Shimmer } from '~/app/components/shimmer';
import { Container } from '~/app/core/container';
import { useRetryOnReturn } from '~/app/core/query';
import { useContainer } from '~/app/core/StateContainer';
import { UserProvider } from '~/app/core/session';
import { useTheme } from '~/app/core/theme';
import { ScheduleProvider } from '../state/ScheduleProvider';
import { openCard } from './openCard';
import { ScheduleHomeCard } from './ScheduleHomeCard';

/** Everything that can be booked in a store, and the way to what is booked. */
export function ScheduleHomePage() {
  const cards = useContainer(ScheduleProvider, state => state.scheduleHomeBanner?.scheduleGetHomeBanner);
  const { spacing } = useTheme();
  const [isLoading, setLoading] = useState(!cards);
  const load = () => {
    setLoading(true);
    const provider = Container.get(ScheduleProvider);
    void provider.fetchFeatureFlag().then(() => provider.getHomeBanner().finally(() => setLoading(false)));
  };
  // Whoever comes from the home page has them already; a link brings others.
  // biome-ignore lint/correctness/useExhaustiveDependencies: once
  useEffect(() => {
    if (!cards) load();
  }, []);
  useRetryOnReturn(!isLoading && !cards?.length && load);

  return (
    <Root bgColor>
      <RowList
        data={cards}
        keyExtractor={({ title, url }) => `${url} ${title}`}
        removeClippedSubviews
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ flexGrow: 1, paddingHorizontal: spacing.large, paddingTop: spacing.large }}
        ItemSeparatorComponent={VSeparator}
        ListFooterComponent={<VSeparator height={spacing.medium} />}
        ListEmptyComponent={
          isLoading ? (
            <Shimmer style={{ gap: spacing.medium }}>
              <Shimmer.Box height={308} />
              <Shimmer.Box height={308} />
            </Shimmer>
          ) : (
            <Placeholder type={Placeholder.Type.Generic} onTap={load} />
          )
        }
        renderItem={({ item }) => (
          <ScheduleHomeCard
            size="large"
            title={item.title}
            description={item.description}
            image={item.imageUrl}
            color={item.color}
            onPressLabel={item.linkTitle}
            onPress={() => openCard(item, Container.get(UserProvider).isLogged())}
          />
        )}
      />
    </Root>
  );
}
