/*
 * Lets the member narrow the search by category, price and partner, and loads the rewards when
 * they apply it. The search url is shared through the catalogue provider; each change here sets it
 * and asks the filter provider for the choices that fit the new url. The chosen filters stand at
 * the top and can be removed one by one, with the sections of further choices below. The rewards
 * themselves aren't requested until the member presses "Aplicar".
 */
import { useEffectEvent, useLayoutEffect, useState } from 'react';
import { View } from 'react-native';
import { Button } from '../../../kit/Button';
import { ErrorApi } from '../../../kit/ErrorApi';
import { FilterButton } from '../../../kit/FilterButton';
import { LoadingSticks } from '../../../kit/LoadingSticks';
import { Text } from '../../../kit/Text';
import { useAnalytics } from '../../../providers/AnalyticsProvider';
import { type NavigationGroup, type Refinement, useCatalog } from '../../../providers/CatalogProvider';
import { type Filter as Chosen, useFilter } from '../../../providers/FilterProvider';
import { useSort } from '../../../providers/SortProvider';
import type { ScreenProps } from '../../../routes/family';
import { Page } from '../../../routes/Page';
import { FilterSection } from './FilterSection';
import { PAGE_SIZE } from './FoundRewards';
import { toRefinable, toTextSearch, toUnfiltered } from './searchUrls';
import { useRefine } from './useRefine';

/** Narrows the rewards by category, price and partner. */
export function Filter({ route, navigation }: ScreenProps<{ contentEventCategory?: string } | undefined>) {
  const { searchUrl, setSearchUrl, setCatalogData, getCatalog } = useCatalog();
  const {
    filters,
    filterNavigation,
    navigationUrl,
    refinementCrumbs,
    searchTerm,
    loadingFilterSearch,
    cleanFilter,
    eraseFilter,
    search: refreshNavigation,
  } = useFilter();
  const { sortType } = useSort();
  const { trackLogEvent } = useAnalytics();
  const refine = useRefine();
  /** The sections that show more than their first entries */
  const [expanded, setExpanded] = useState<string[]>([]);
  // Holds the sections back in the first render, when the provider may still have those of an
  // earlier search and none have been requested for this one.
  const [hasBegun, setBegun] = useState(false);
  // Derived anew at each render from the shared url and term. renderSections compares it with the
  // url the held sections belong to.
  const url = toRefinable(searchUrl, searchTerm);

  // What is held may refine an earlier search. Before the first picture, which would show that.
  const begin = useEffectEvent(() => void refreshNavigation(url));
  useLayoutEffect(() => {
    begin();
    setBegun(true);
  }, []);

  // The new url is passed on directly because searchUrl keeps its old value until the next render.
  const changeSearch = (next: string) => {
    setSearchUrl(next);
    void refreshNavigation(next);
  };

  // Removes all filters at once. The default label belongs to the "Limpar" button, and the removal
  // of a single filter passes its own label. The term is given to toUnfiltered, so the new url is
  // built with what the member typed.
  const handleCleanFilter = (label = 'limpar-filtros') => {
    cleanFilter();
    void trackLogEvent('filtrar', 'clique:opcao', label);
    changeSearch(toUnfiltered(searchTerm));
  };

  const handlePressFilter = ({ label }: Chosen) => {
    const crumb = refinementCrumbs.find(one => one.label === label);
    // Removing the last filter is the same as clearing, and a filter without a crumb has no link
    // that would remove it alone. With A and B chosen and a crumb for A only, pressing A leaves B,
    // while pressing B clears both.
    if (filters.length === 1 || !crumb) return handleCleanFilter(`limpar-${label}`);
    eraseFilter(label);
    changeSearch(`search${crumb.removeActionLink}`);
  };

  const choose = ({ displayName }: NavigationGroup, refinement: Refinement) => {
    void trackLogEvent('filtrar', 'clique:opcao', `${displayName}:${refinement.label}`);
    refine(refinement);
    // Folds the sections again, because the refined search brings new groups with other entries.
    setExpanded([]);
  };

  // Opening a category doesn't refine anything yet. The next screen shows its parts, or chooses it
  // at once if it has none.
  const openCategory = ({ displayName }: NavigationGroup, { label, link }: Refinement) => {
    void trackLogEvent('filtrar', 'clique:opcao', `categorias:${label}`);
    navigation.navigate('Categories', { url: link, title: displayName, label });
  };

  const expand = ({ displayName }: NavigationGroup, isCategory: boolean) => {
    if (isCategory) {
      // Drops a missing category instead of leaving a stray slash: 'explorar' gives
      // 'explorar/filtrar', and no category gives 'filtrar'.
      const category = [route.params?.contentEventCategory, 'filtrar'].filter(Boolean).join('/');
      void trackLogEvent(category, 'clique:link', 'categoria:exibir-tudo');
    } else void trackLogEvent('filtrar', 'clique:link ', `${displayName}:exibir-tudo`);
    // A name isn't added twice, since an expanded section no longer shows the link that leads
    // here.
    setExpanded([...expanded, displayName]);
  };

  // Applies what was chosen and goes back. A typed term without filters returns to a plain text
  // search and leaves the loading to the search screen; in the other cases the rewards are loaded
  // from here.
  const generateN = () => {
    if (searchTerm && filters.length === 0) {
      // The search screen loads what has changed when it comes back.
      changeSearch(toTextSearch(searchTerm));
    } else {
      // Empties the list first, so that rewards of the former search aren't taken for the new
      // result while the first page loads.
      setCatalogData([]);
      void getCatalog(searchUrl, 0, PAGE_SIZE, sortType.value);
    }
    navigation.goBack();
  };

  const renderSections = () => {
    // Has to come before the comparison below: during a request the held url may still be the old
    // one, and the error would show while the answer is on its way.
    if (!hasBegun || loadingFilterSearch) return <LoadingSticks />;
    // Nothing is loading, yet the held sections belong to another url, so the request for this one
    // brought no result. Showing them would offer links that refine the wrong search.
    if (navigationUrl !== url)
      return (
        <ErrorApi
          hasButton
          subtitle="Não foi possível carregar os filtros. Tente novamente."
          buttonTitle="Tentar novamente"
          buttonAction={() => void refreshNavigation(url)}
        />
      );
    return filterNavigation.map(group => (
      <FilterSection
        key={group.displayName}
        group={group}
        isExpanded={expanded.includes(group.displayName)}
        onExpand={expand}
        onChoose={choose}
        onOpenCategory={openCategory}
      />
    ));
  };

  return (
    <Page
      title="Filtrar"
      foot={
        <View style={{ flexDirection: 'row', gap: 12 }}>
          <Button
            text="Limpar"
            buttonBackgroundColor="primaryLight"
            disabled={filters.length === 0}
            style={{ flex: 1 }}
            onPress={() => handleCleanFilter()}
          />
          <Button text="Aplicar" style={{ flex: 1 }} onPress={generateN} />
        </View>
      }
    >
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 12, padding: 16 }}>
        {filters.length === 0 && <Text colorName="grey5">Nenhum filtro selecionado</Text>}
        {filters.map((filter, position) => (
          <FilterButton
            // biome-ignore lint/suspicious/noArrayIndexKey: the same one may be chosen twice
            key={`${filter.label}${position}`}
            text={filter.label}
            icon="times"
            accessibilityLabel={`Remover filtro ${filter.label}`}
            onPress={() => handlePressFilter(filter)}
          />
        ))}
      </View>
      {renderSections()}
    </Page>
  );
}
