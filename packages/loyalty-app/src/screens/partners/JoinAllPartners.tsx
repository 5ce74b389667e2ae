import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { ScrollView, type ScrollViewInstance, View } from 'react-native';
import { goBack, knowsRoute } from '../../core/navigation';
import { BrandCard } from '../../kit/BrandCard';
import { ErrorApi } from '../../kit/ErrorApi';
import { Header } from '../../kit/Header';
import { HeaderFilter } from '../../kit/HeaderFilter';
import { Loading } from '../../kit/Loading';
import { PaginationItems } from '../../kit/PaginationItems';
import { Text } from '../../kit/Text';
import { useThemeContext } from '../../kit/theme';
import { useFilter } from '../../providers/FilterProvider';
import type { OnlineBrand } from '../../providers/InstitutionalProvider';
import { useProductOptions } from '../../providers/ProductOptionsProvider';
import { useSort } from '../../providers/SortProvider';
import type { ScreenProps } from '../../routes/family';

const PAGE_SIZE = 12;

/** The shops on the web where purchases bring points, or those that the screen is opened with. */
export function JoinAllPartners({ route, navigation }: ScreenProps<{ brands?: OnlineBrand[] } | undefined>) {
  const given = route.params?.brands;
  const { brandOptions, loadingBrand, getBrandOptions } = useProductOptions();
  const { filters } = useFilter();
  const { sortType } = useSort();
  const { backgrounds } = useThemeContext().theme.colorsZolt;
  const [page, setPage] = useState(1);
  const [hasAsked, setHasAsked] = useState(false);
  const { scroller, noteScrolling } = useScrollMemory();

  const load = useCallback(() => void getBrandOptions().then(() => setHasAsked(true)), [getBrandOptions]);
  useEffect(() => {
    if (!given) load();
  }, [given, load]);

  const brands = given ?? brandOptions?.zoltParceiro.partner;
  const shown = given ?? brands?.slice(0, page * PAGE_SIZE) ?? [];

  const open = ({ text, imageUrl, zolt, colorBrand, linkUrl, commissionGroup }: OnlineBrand) =>
    navigation.navigate('JoinPartner', {
      partner: {
        name: text,
        logoUrl: imageUrl,
        currency: zolt,
        predominantColor: colorBrand,
        url: linkUrl,
        commissionGroup: String(commissionGroup),
      },
    });
  // Filters and order are the rewards', and change nothing here.
  const openRewards = () => navigation.navigate('Catalog');

  return (
    <View style={{ flex: 1, backgroundColor: backgrounds.lightDefault }}>
      <Header
        titleCenter="Navegue na Loja Zolt"
        iconLeft={{ iconSource: 'chevron-left', onPress: goBack }}
        iconRight={
          knowsRoute('Search')
            ? { iconSource: 'search', onPress: () => navigation.navigate('Search') }
            : undefined
        }
      />
      <ScrollView ref={scroller} scrollEventThrottle={100} onScroll={noteScrolling}>
        <HeaderFilter
          filter={filters.length > 0 ? `Filtrado (${filters.length})` : undefined}
          orderBy={sortType.value ? sortType.name : undefined}
          filterOnPress={openRewards}
          orderByOnPress={openRewards}
        />
        {loadingBrand ? (
          <View style={{ padding: 48 }}>
            <Loading />
          </View>
        ) : brands ? (
          <View style={{ gap: 16, paddingVertical: 16 }}>
            <Text type="body2" colorName="grey5" align="center">
              {`Foram encontrados ${brands.length} prêmios para sua busca.`}
            </Text>
            <View style={{ flexDirection: 'row', flexWrap: 'wrap', rowGap: 12, paddingHorizontal: 8 }}>
              {shown.map(brand => (
                <View key={brand.text} style={{ width: '50%', alignItems: 'center' }}>
                  <BrandCard
                    name={brand.text}
                    imageUrl={brand.imageUrl}
                    zoltConversionValue={brand.zolt}
                    onPress={() => open(brand)}
                  />
                </View>
              ))}
            </View>
            <PaginationItems
              viewedItems={shown.length}
              totalItems={brands.length}
              disabled={shown.length >= brands.length}
              onPress={() => setPage(page + 1)}
            />
          </View>
        ) : (
          hasAsked && <ErrorApi hasButton buttonAction={load} />
        )}
      </ScrollView>
    </View>
  );
}

/** Leads whoever comes back to where they were. */
function useScrollMemory() {
  const scroller = useRef<ScrollViewInstance>(null);
  const kept = useRef(0);
  useFocusEffect(
    useCallback(() => {
      const timer = setTimeout(() => {
        if (kept.current > 0) scroller.current?.scrollTo({ y: kept.current, animated: false });
      }, 100);
      return () => clearTimeout(timer);
    }, []),
  );
  return {
    scroller,
    noteScrolling({ nativeEvent: { contentOffset } }: { nativeEvent: { contentOffset: { y: number } } }) {
      // A list that is hidden tells of 0.
      if (contentOffset.y !== 0 || kept.current <= 100) kept.current = contentOffset.y;
    },
  };
}
