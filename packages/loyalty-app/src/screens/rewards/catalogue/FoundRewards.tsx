import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { type ReactElement, type ReactNode, useCallback, useEffectEvent, useRef, useState } from 'react';
import {
  type FlatList,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
  View,
} from 'react-native';
import { CatalogList } from '../../../kit/CatalogList';
import { ErrorApi } from '../../../kit/ErrorApi';
import { HeaderFilter } from '../../../kit/HeaderFilter';
import { LoadingSticks } from '../../../kit/LoadingSticks';
import { OrderByModal } from '../../../kit/OrderByModal';
import { useAnalytics } from '../../../providers/AnalyticsProvider';
import { CatalogContext, type CatalogProduct, useCatalog } from '../../../providers/CatalogProvider';
import { useFilter } from '../../../providers/FilterProvider';
import { type SortType, useSort } from '../../../providers/SortProvider';
import { useOnScreenReturn } from '../../../routes/useOnScreenReturn';

/** What all screens share, as this one last saw it in front: those above it search for themselves. */
function useLastInFront<Value>(shared: Value): Value {
  const isFocused = useIsFocused();
  const [held, setHeld] = useState(shared);
  if (isFocused && held !== shared) setHeld(shared);
  return isFocused ? shared : held;
}

export const PAGE_SIZE = 12;

const withoutMark = (url: string) => url.replace(/\?$/, '');

interface FoundRewardsProps {
  /** What the screen's taps are reported as */
  category?: string;
  action: string;
  /** The list's name in reports */
  listName: string;
  /** Stands above the rewards and scrolls with them. */
  header?: ReactElement;
  /** Stands in their place when there are none. */
  empty: ReactNode;
  /** Something that stands above them is still on its way. */
  isWaiting?: boolean;
  onPressFilter: () => void;
  /** Another try after a failure; else the search in force runs again. */
  onRetry?: () => void;
}

/** The rewards that the search in force has found, with what narrows and sorts them */
export function FoundRewards({
  category,
  action,
  listName,
  header,
  empty,
  isWaiting = false,
  onPressFilter,
  onRetry,
}: FoundRewardsProps) {
  const catalog = useLastInFront(useCatalog());
  const { searchUrl, catalogUrl, catalogOrder, getCatalog, setCatalogData } = useCatalog();
  const { catalogData, isLoadingCatalog, apiCatalogStatus: status } = catalog;
  const { filters, searchTerm } = useFilter();
  const { sortType, cleanSort } = useSort();
  const { trackLogEvent } = useAnalytics();
  const [isSorting, setIsSorting] = useState(false);
  const place = usePlace(catalogData);

  const load = (orderBy?: string) => {
    setCatalogData([]);
    void getCatalog(searchUrl, 0, PAGE_SIZE, orderBy || undefined, searchTerm || undefined);
  };
  useOnScreenReturn(() => {
    const { value: orderBy = '' } = sortType;
    if (withoutMark(searchUrl) !== withoutMark(catalogUrl) || orderBy !== catalogOrder) load(orderBy);
  });

  /** What the bar names is what counts: without an order the rewards stand in the programme's own. */
  const sort = (choice?: SortType) => {
    if (!choice) cleanSort();
    load(choice?.value);
    setIsSorting(false);
  };
  const handleOnPressOrderByFilter = () => {
    setIsSorting(true);
    void trackLogEvent(category, action, 'ordenar');
  };
  const retry = () => {
    void trackLogEvent(category, action, 'tentar-novamente');
    if (onRetry) return onRetry();
    cleanSort();
    load();
  };

  const renderCatalog = () => {
    if (isLoadingCatalog) return <LoadingSticks />;
    if (status === 0) return null;
    if (status === 200) return empty;
    return (
      <ErrorApi
        hasButton
        status={status}
        title="Erro inesperado 😵"
        subtitle="Estamos com instabilidade em nossos sistemas da Zolt, tente carregar novamente."
        buttonTitle="Tentar novamente"
        buttonAction={retry}
      />
    );
  };

  return (
    <View style={{ flex: 1 }}>
      <HeaderFilter
        filter={filters.length > 0 ? `Filtrado (${filters.length})` : undefined}
        orderBy={sortType.value ? sortType.name : undefined}
        filterOnPress={onPressFilter}
        orderByOnPress={handleOnPressOrderByFilter}
      />
      {isWaiting ? (
        <LoadingSticks />
      ) : (
        <CatalogContext value={catalog}>
          <CatalogList
            {...place}
            loading={isLoadingCatalog}
            contentEventCategory={category}
            contentEventAction={action}
            analyticsCategory={listName}
            origin="explore"
            ListHeaderComponent={header}
            ListEmptyComponent={<View style={styles.inPlace}>{renderCatalog()}</View>}
            contentContainerStyle={{ flexGrow: 1 }}
          />
        </CatalogContext>
      )}
      <OrderByModal title="Ordenação" visible={isSorting} onClose={sort} />
    </View>
  );
}

/** Brings the member back to where they were in the list, as long as it is the same one. */
function usePlace([first]: CatalogProduct[]) {
  const list = useRef<FlatList<CatalogProduct>>(null);
  const last = useRef({ y: 0, first });

  const comeBack = useEffectEvent(() => {
    if (first && last.current.first === first)
      list.current?.scrollToOffset({ offset: last.current.y, animated: false });
  });
  useFocusEffect(
    useCallback(() => {
      const timer = setTimeout(() => comeBack(), 100);
      return () => clearTimeout(timer);
    }, []),
  );

  return {
    ref: list,
    scrollEventThrottle: 100,
    onScroll({ nativeEvent: { contentOffset } }: NativeSyntheticEvent<NativeScrollEvent>) {
      const { y } = contentOffset;
      // A list that is hidden or drawn anew jumps to its top by itself.
      const hasJumped = y === 0 && last.current.y > 100 && last.current.first === first;
      if (!hasJumped) last.current = { y, first };
    },
  };
}

const styles = StyleSheet.create({ inPlace: { flex: 1, width: '100%', paddingVertical: 16 } });
