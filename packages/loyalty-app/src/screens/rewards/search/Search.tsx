import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard, View } from 'react-native';
import { contentPage } from '../../../core/content';
import { statusOf } from '../../../core/failures';
import { BannerCarousel } from '../../../kit/BannerCarousel';
import { ErrorPrize } from '../../../kit/ErrorPrize';
import { Header } from '../../../kit/Header';
import { ProductRecommendations } from '../../../kit/ProductRecommendations';
import { SearchField } from '../../../kit/SearchField';
import { useStatusBarColor } from '../../../kit/StatusBarProvider';
import { useThemeContext } from '../../../kit/theme';
import { useAnalytics } from '../../../providers/AnalyticsProvider';
import { useCatalog } from '../../../providers/CatalogProvider';
import { useFilter } from '../../../providers/FilterProvider';
import { useParams } from '../../../providers/ParamsProvider';
import {
  type ProductCategory,
  useproductCategories as useProductCategories,
} from '../../../providers/ProductCategoriesProvider';
import { useProductOptions } from '../../../providers/ProductOptionsProvider';
import { useSort } from '../../../providers/SortProvider';
import { useSugestion } from '../../../providers/SugestionProvider';
import type { ScreenProps } from '../../../routes/family';
import { useBackButton } from '../../../routes/useBackButton';
import { useOnScreenReturn } from '../../../routes/useOnScreenReturn';
import { FoundRewards, PAGE_SIZE } from '../catalogue/FoundRewards';
import { getProductCategories } from './getProductCategories';
import { Landing } from './Landing';
import { Sugestions } from './Sugestions';
import {
  addItemToSearchabled,
  getItemsSearchabled,
  removeItemFromSearchabled,
  type SearchedTerm,
} from './searchedTerms';

interface SearchParams {
  /** Shows the rewards of this category alone. */
  rootCategory?: string;
  /** Is searched for at once. */
  searchTerm?: string;
  /** The results come first, without the keyboard. */
  setDidSearch?: boolean;
  /** The list's name in reports */
  analyticsCategory?: string;
  titlePage?: string;
}

/** Searches the rewards by a text or a category. */
export function Search(props: ScreenProps<SearchParams | undefined>) {
  return <SearchPage key={JSON.stringify(props.route.params)} {...props} />;
}

const isPending = (searchUrl: string) => searchUrl.trim() !== 'search?';

function SearchPage({ route, navigation }: ScreenProps<SearchParams | undefined>) {
  const params = route.params ?? {};
  const { rootCategory, analyticsCategory = 'resultado-busca' } = params;
  const { partner } = useParams();
  const catalog = useCatalog();
  const { searchUrl, setSearchUrl, setCatalogData, getCatalog } = catalog;
  const { filters, categories, searchTerm, setSearchTerm, cleanFilter, getCategories } = useFilter();
  const { sortType, cleanSort } = useSort();
  const { cleanSugestions } = useSugestion();
  const partnerCategories = useProductCategories();
  const { commerceBanners, productRecommendations, getCommerceContent } = useProductOptions();
  const { trackScreenView, trackLogEvent, trackAdjustEvent } = useAnalytics();
  const { brands } = useThemeContext().theme.colorsZolt;
  useStatusBarColor(brands.primary);

  const [text, setText] = useState(params.searchTerm ?? '');
  const [lastTerm, setLastTerm] = useState('');
  const [showsResults, setShowsResults] = useState(
    () => Boolean(rootCategory || params.searchTerm || params.setDidSearch) || isPending(searchUrl),
  );
  const [isRootFound, setIsRootFound] = useState(!rootCategory);
  const [terms, setTerms] = useState<SearchedTerm[]>([]);
  const [wantsKeyboard] = useState(Boolean(route.params) && !showsResults);

  const fetchStorageResearchabled = () => getItemsSearchabled().then(setTerms, () => {});

  const getCatalogWithSearch = async (term: string) => {
    setText(term);
    setLastTerm(term);
    setSearchTerm(term);
    setShowsResults(true);
    setCatalogData([]);
    if (term) {
      cleanFilter();
      cleanSort();
      setSearchUrl('search?');
      void trackLogEvent('explorar', 'interacao:busca', term);
    }
    await getCatalog(term ? 'search?' : searchUrl, 0, PAGE_SIZE, term ? '' : sortType.value, term);
    void trackScreenView('page_view', 'explorar/resultado-busca');
    void trackAdjustEvent('kq5ypd');
    await addItemToSearchabled(term).catch(() => {});
    await fetchStorageResearchabled();
  };

  const showCategory = (url: string) => {
    setIsRootFound(true);
    setLastTerm('');
    cleanFilter();
    setSearchTerm('');
    setCatalogData([]);
    setShowsResults(true);
    setSearchUrl(url);
    void getCatalog(url, 0, PAGE_SIZE, sortType.value);
  };

  const loadRootCategory = async (root: string) => {
    catalog.setIsLoadingCatalog(true);
    try {
      const { data } = await getProductCategories(root);
      if (navigation.isFocused()) showCategory(`search?N=${data.dimensionId}`);
    } catch (failure) {
      if (!navigation.isFocused()) return;
      setCatalogData([]);
      catalog.setApiCatalogStatus(statusOf(failure) ?? '');
      catalog.setIsLoadingCatalog(false);
    }
  };

  const openLanding = () => {
    catalog.setApiCatalogStatus(0);
    void partnerCategories.getProductCategories(partner);
    void fetchStorageResearchabled();
    if (categories.length === 0) void getCategories();
    if (isPending(searchUrl) && !params.searchTerm) void getCatalogWithSearch('');
  };

  const begin = useEffectEvent(() => {
    void trackScreenView('page_view', 'explorar/busca');
    void getCommerceContent();
    cleanSugestions();
    if (rootCategory) {
      setCatalogData([]);
      void loadRootCategory(rootCategory);
    } else openLanding();
    if (params.setDidSearch) Keyboard.dismiss();
    if (params.searchTerm) void getCatalogWithSearch(params.searchTerm);
  });
  useEffect(() => begin(), []);

  // Another list of rewards may have been open over this one.
  useOnScreenReturn(() => {
    if (showsResults && lastTerm && searchTerm !== lastTerm) void getCatalogWithSearch(lastTerm);
  });

  const goBackWithCondiction = () => {
    cleanFilter();
    cleanSort();
    setSearchTerm('');
    setSearchUrl('search?');
    setCatalogData([]);
    void getCatalog('search');
    navigation.goBack();
  };
  useBackButton(goBackWithCondiction);

  const typed = text.trim();
  const submit = () => {
    Keyboard.dismiss();
    void getCatalogWithSearch(typed);
  };
  const clear = () => {
    setText('');
    setLastTerm('');
    setShowsResults(false);
  };
  /** A new search begins where nothing narrows the list yet. */
  const beginTyping = () => {
    if (!text && filters.length === 0) setShowsResults(false);
  };
  const openCategory = ({ displayName, searchLink }: ProductCategory) => {
    showCategory(`search${searchLink}`);
    void trackLogEvent('explorar', 'clique:opcao:busca', displayName);
  };
  const removeTerm = (term: string) =>
    void removeItemFromSearchabled(term).then(fetchStorageResearchabled, () => {});

  const renderBody = () => {
    if (typed && typed !== lastTerm) return <Sugestions text={typed} onShowAll={submit} />;
    if (!showsResults || (lastTerm && !typed))
      return (
        <Landing
          terms={terms}
          onCategory={openCategory}
          onTerm={term => void getCatalogWithSearch(term)}
          onRemoveTerm={removeTerm}
        />
      );
    const { NOT_FOUND_EXPLORE } = contentPage;
    return (
      <FoundRewards
        category="explorar"
        action="clique:botao:resultado-busca"
        listName={analyticsCategory}
        empty={
          <>
            <ErrorPrize
              label={lastTerm ? `Nenhum prêmio encontrado para “${lastTerm}”` : 'Nenhum prêmio encontrado'}
            />
            <BannerCarousel contentPage={NOT_FOUND_EXPLORE} banners={commerceBanners.slides} />
            <ProductRecommendations contentPage={NOT_FOUND_EXPLORE} productData={productRecommendations} />
          </>
        }
        onPressFilter={() => {
          void trackLogEvent('explorar', 'clique:botao:resultado-busca', 'filtrar');
          navigation.navigate('Filter', { offset: 0, limit: PAGE_SIZE, contentEventCategory: 'explorar' });
        }}
        onRetry={rootCategory && !isRootFound ? () => void loadRootCategory(rootCategory) : undefined}
      />
    );
  };

  return (
    <View style={{ flex: 1 }}>
      <Header
        titleCenter={params.titlePage || 'Buscar prêmios'}
        iconLeft={{ iconSource: 'chevron-left', onPress: goBackWithCondiction }}
        style={{ backgroundColor: brands.primary }}
      />
      <View style={{ padding: 16, paddingTop: 0, backgroundColor: brands.primary }}>
        <SearchField
          autoFocus={wantsKeyboard}
          placeholder="O que você procura?"
          returnKeyType="search"
          value={text}
          onChangeText={setText}
          onSubmitEditing={submit}
          iconLeftPress={submit}
          iconRightHide={!text}
          onFocus={beginTyping}
          iconRightPress={clear}
        />
      </View>
      {renderBody()}
    </View>
  );
}
