import { useEffect } from 'react';
import { View } from 'react-native';
import { Touchable } from '~/app/components/touchable';
import { Body, BodyBold } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { EnvironmentService } from '~/app/core/environment';
import { Navigation, openAppLink, usePageKey } from '~/app/core/navigation';
import { useContainer } from '~/app/core/StateContainer';
import { type QuickFilterEntry, SearchProvider } from '~/app/core/search';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { resultsEvents } from '../list-analytics';

function openEntry({ name, link }: QuickFilterEntry, pageKey = ''): void {
  resultsEvents.quickFilterTapped(name);
  if (!link?.includes(Container.get(EnvironmentService).getString('DEEPLINK_URL_NAME'))) return;
  void Navigation.openInPlaceOf(pageKey, () => openAppLink(link));
}

/** Ready-made refinements that the search service proposes for the current results. */
export function QuickFilter() {
  const entries = useContainer(SearchProvider, state => state.quickFilter);
  const pageKey = usePageKey();
  const isOn = useContainer(SearchProvider, state => state.enableQuickFilter);
  useEffect(() => {
    void Container.get(SearchProvider).getEnableLinxQuickFilter();
  }, []);
  if (!isOn || entries.length === 0) return null;
  return (
    <Block>
      <BodyBold>{Localized.strings.catalogue.filters.quick}</BodyBold>
      <Entries>
        {entries.map(entry => (
          <Entry key={entry.name} onPress={() => openEntry(entry, pageKey)}>
            <Body>{entry.name}</Body>
          </Entry>
        ))}
      </Entries>
    </Block>
  );
}

const Block = styled(View)(theme => ({ gap: theme.spacing.regular, padding: theme.spacing.gutter }));
const Entries = styled(View)(theme => ({ flexDirection: 'row', flexWrap: 'wrap', gap: theme.spacing.small }));
const Entry = styled(Touchable)(theme => ({
  maxWidth: '100%',
  minHeight: 44,
  justifyContent: 'center',
  paddingVertical: theme.spacing.xSmall,
  paddingHorizontal: theme.spacing.medium,
  borderWidth: 1,
  borderColor: theme.color.primary,
  borderRadius: 22,
  backgroundColor: theme.color.white,
}));
