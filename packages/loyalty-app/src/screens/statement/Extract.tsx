import { type ComponentRef, useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { goBack, knowsRoute, navigate } from '../../core/navigation';
import { Button } from '../../kit/Button';
import { ErrorApi } from '../../kit/ErrorApi';
import { Header } from '../../kit/Header';
import { LoadingSticks } from '../../kit/LoadingSticks';
import { useStatusBarColor } from '../../kit/StatusBarProvider';
import { TabBar } from '../../kit/TabBar';
import { useThemeContext, ValuePx } from '../../kit/theme';
import { useAnalytics } from '../../providers/AnalyticsProvider';
import { useTransaction } from '../../providers/TransactionProvider';
import type { ScreenProps } from '../../routes/family';
import { EmptyStatement } from './EmptyStatement';
import { MemberServices } from './MemberServices';
import { renderTransactionList } from './renderTransactionList';
import { Summary } from './Summary';

/** How many entries the first page has */
const PAGE = 12;

/** Where the member's points came from and went to, and those that are still to come */
export function Extract({ route }: ScreenProps<{ analyticsPreviousPage?: string } | undefined>) {
  const { theme } = useThemeContext();
  const { getPointsToExpire, getPointsExpired, ...points } = useTransaction();
  const { trackScreenView } = useAnalytics();
  const page = useRef<ComponentRef<typeof ScrollView>>(null);
  const [isPending, setIsPending] = useState(false);
  const previousPage = route.params?.analyticsPreviousPage;
  useStatusBarColor(theme.colorsZolt.backgrounds.lightDefault);

  const loadStatement = () => {
    points.setOffset(PAGE);
    void points.getTransaction();
  };
  const loadPending = () => {
    points.setProvisionOffset(PAGE);
    void points.getProvisions();
  };
  const begin = useEffectEvent(() => {
    loadStatement();
    loadPending();
    // The page of their validity shows these as they are.
    void getPointsToExpire();
    void getPointsExpired();
  });
  useEffect(() => begin(), []);

  useEffect(() => {
    const page = isPending ? 'extrato/pendentes' : 'extrato';
    void trackScreenView('page_view', previousPage ? `${previousPage}/${page}` : page);
  }, [trackScreenView, previousPage, isPending]);

  const tab = isPending
    ? {
        entries: points.provision,
        isLoading: points.provisionLoading,
        isLoadingMore: points.provisionLoadingGetMore,
        hasMore: points.provisionHasMore,
        load: loadPending,
        loadMore: points.loadMoreProvision,
      }
    : {
        entries: points.transaction,
        isLoading: points.loading,
        isLoadingMore: points.loadingGetMore,
        hasMore: points.hasMore,
        load: loadStatement,
        loadMore: points.getMore,
      };
  const show = (pending: boolean) => {
    setIsPending(pending);
    page.current?.scrollTo({ y: 0, animated: false });
  };
  const onShop = knowsRoute('JoinAllPartners') ? () => navigate('JoinAllPartners') : undefined;

  return (
    <View style={{ flex: 1, backgroundColor: theme.colorsZolt.backgrounds.lightDefault }}>
      <Header
        titleCenter="Histórico de atividades"
        iconLeft={{ iconSource: 'chevron-left', onPress: goBack }}
      />
      <ScrollView ref={page} stickyHeaderIndices={[1]} contentContainerStyle={{ flexGrow: 1 }}>
        <Summary />
        {/* Phones give the row that stays at the top no style of its own. */}
        <View>
          <View role="tablist" style={{ flexDirection: 'row' }}>
            <TabBar text="Extrato" active={!isPending} style={{ flex: 1 }} onPress={() => show(false)} />
            <TabBar text="Pendentes" active={isPending} style={{ flex: 1 }} onPress={() => show(true)} />
          </View>
        </View>
        {tab.isLoading ? (
          <LoadingSticks />
        ) : tab.entries === null ? (
          <ErrorApi hasButton buttonAction={tab.load} />
        ) : !isPending && tab.entries?.length === 0 ? (
          <EmptyStatement />
        ) : (
          <View role={tab.entries?.length ? 'list' : undefined}>
            {renderTransactionList({ ...points, isPending, theme, onShop })}
          </View>
        )}
        {tab.entries && tab.hasMore && !tab.isLoading && (
          <Button
            text="Carregar mais"
            loading={tab.isLoadingMore}
            style={{ width: ValuePx(160), alignSelf: 'center', marginVertical: 24 }}
            onPress={() => void tab.loadMore()}
          />
        )}
        {!isPending && tab.entries && !tab.hasMore && <MemberServices />}
      </ScrollView>
    </View>
  );
}
