/*
 * Shows the parts of one category and lets the member pick one of them. The category's link is
 * sent to the search, and the answer decides the path: with parts they are listed, without them
 * the category itself is chosen at once. Either choice refines the shared search and then opens
 * the filter. Until an answer comes loading bars are shown, and a failure offers another try.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { apiClient } from '../../../core/clients';
import { ErrorApi } from '../../../kit/ErrorApi';
import { LoadingSticks } from '../../../kit/LoadingSticks';
import { useAnalytics } from '../../../providers/AnalyticsProvider';
import type { NavigationGroup, Refinement, SearchAnswer } from '../../../providers/CatalogProvider';
import type { ScreenProps } from '../../../routes/family';
import { Page } from '../../../routes/Page';
import { CategoryRow, SectionTitle } from './FilterSection';
import { useRefine } from './useRefine';

interface CategoryParams {
  /** The link of the category whose parts are shown */
  url: string;
  title: string;
  /**
   * Names the category in analytics, and becomes the label of the chosen filter when the category
   * has no parts.
   */
  label: string;
}

/** One step down the tree of categories. One without parts is chosen at once. */
export function Categories({ route, navigation }: ScreenProps<CategoryParams>) {
  const { url, title, label } = route.params;
  const { trackScreenView, trackLogEvent, analyticsZQEvent } = useAnalytics();
  const refine = useRefine();
  // Undefined until an answer with parts has come. An answer without parts isn't stored, so the
  // loading bars stay up while the filter opens.
  const [groups, setGroups] = useState<NavigationGroup[]>();
  const [hasFailed, setHasFailed] = useState(false);

  // Refines before navigating, so that the search has been changed by the time the filter screen
  // is asked for.
  const select = (category: Refinement) => {
    refine(category);
    navigation.navigate('Filter', { contentEventCategory: 'categorias' });
  };

  const loadFilterNavigation = async () => {
    // Takes the error away at the start of a new try, which brings the loading bars back if no
    // groups are held.
    setHasFailed(false);
    try {
      // The link is appended as it stands, so it has to bring its own separator: a link of '?a=b'
      // asks for '/search?a=b'.
      const { data } = await apiClient.get<SearchAnswer>(`/search${url}`);
      // An answer that comes after the member has left is dropped. Without this check, a category
      // without parts would still refine the shared search and pull them to the filter.
      if (!navigation.isFocused()) return;
      // The answer may also hold groups for other dimensions, which have no place here. Missing
      // Navigations count as no parts.
      const found = (data.Navigations ?? []).filter(({ displayName }) => displayName === 'Categoria');
      if (found.length > 0) setGroups(found);
      else select({ label, link: url });
    } catch {
      setHasFailed(true);
    }
  };
  const begin = useEffectEvent(() => {
    void trackScreenView('page_view', `explorar/categorias-${label}`);
    void analyticsZQEvent('screenView', 'zolt/categorias');
    void loadFilterNavigation();
  });
  useEffect(() => begin(), []);

  // Reports the press to both analytics channels before selecting, since selecting leaves the
  // screen. Neither report is awaited, so a slow one doesn't delay the member.
  const handleCategoryClick = (category: Refinement) => {
    void analyticsZQEvent('interaction', {
      screenName: 'zolt/categorias',
      eventCategory: 'categoria',
      eventAction: 'clicou',
      eventLabel: category.label,
    });
    void trackLogEvent('categorias-filtrar', 'clique:opcao', category.label);
    select(category);
  };

  return (
    <Page title={title}>
      {hasFailed ? (
        <ErrorApi
          hasButton
          subtitle="Não foi possível carregar as categorias. Tente novamente."
          buttonTitle="Tentar novamente"
          buttonAction={() => void loadFilterNavigation()}
        />
      ) : groups ? (
        groups.map(({ displayName, refinements }) => (
          <View key={displayName} style={{ marginBottom: 32 }}>
            <SectionTitle>{displayName}</SectionTitle>
            {refinements.map(category => (
              <CategoryRow
                key={category.link}
                label={category.label}
                onPress={() => handleCategoryClick(category)}
              />
            ))}
          </View>
        ))
      ) : (
        <LoadingSticks />
      )}
    </Page>
  );
}
