import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { Button } from '~/app/components/button';
import { LoadingView, PaginatedLoading } from '~/app/components/loading';
import { LoadingState } from '~/app/components/loading-state';
import { LongList } from '~/app/components/long-list';
import { Placeholder } from '~/app/components/placeholder';
import { Shimmer } from '~/app/components/shimmer';
import { Body } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { Navigation, TAB_BAR } from '~/app/core/navigation';
import { AppPageComponent } from '~/app/core/page';
import { useOnReturn } from '~/app/core/query';
import { useContainer } from '~/app/core/StateContainer';
import { AuthProvider, useCustomer } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { styled, useTheme } from '~/app/core/theme';
import type { Order } from '../state/Order';
import { OrderListItem } from './OrderListItem';
import { askForOrders, OrderListStore } from './OrderListStore';

/** Stands where the next orders would. */
const MissingPage = ({ onRetry }: { onRetry: () => void }) => (
  <View style={{ gap: 8, paddingVertical: 24 }}>
    <Body center>{Localized.strings.orderList.missingPage}</Body>
    <Button.Secondary expanded text={Localized.strings.orderList.retry} onTap={onRetry} />
  </View>
);

/** The customer's orders, the newest first. */
export class OrderListPage extends AppPageComponent {
  static readonly prepare = askForOrders;

  override render() {
    return <OrdersOrLogin />;
  }
}

function OrdersOrLogin() {
  const customer = useCustomer();
  const { title, login } = Localized.strings.orderList.loggedOut;
  return (
    <Page>
      {customer === undefined ? (
        <LoadingView />
      ) : customer ? (
        <Orders key={customer.id} />
      ) : (
        <Placeholder
          type={Placeholder.Type.EmptyOrder}
          title={title}
          buttonText={login}
          onTap={() => Container.get(AuthProvider).navigateToLogin()}
        />
      )}
    </Page>
  );
}

const openCategories = () => Navigation.navigate(TAB_BAR, { screen: 'CategoryPage' });
const Gap = () => <View style={{ height: 16 }} />;

function Orders() {
  const [store] = useState(() => new OrderListStore());
  const { orders, error, isLoading, isRefreshing } = useContainer(store, state => state);
  const { spacing } = useTheme();
  useEffect(() => void store.refresh(), [store]);
  useOnReturn(() => store.refresh());

  return (
    <LoadingState
      loading={!orders && !error}
      error={orders ? undefined : error}
      data={orders && orders.length > 0}
    >
      <LoadingState.Shimmer>
        <Shimmer style={{ gap: 16, padding: 16 }}>
          <Shimmer.Box height={190} />
          <Shimmer.Box height={190} />
          <Shimmer.Box height={190} />
        </Shimmer>
      </LoadingState.Shimmer>
      <LoadingState.ErrorPlaceholder>
        <Placeholder type={Placeholder.Type.Generic} onTap={store.retry} />
      </LoadingState.ErrorPlaceholder>
      <LoadingState.EmptyState>
        <Placeholder
          type={Placeholder.Type.EmptyOrder}
          buttonText={Localized.strings.orderList.seeCategories}
          onTap={openCategories}
        />
      </LoadingState.EmptyState>
      <LongList<Order>
        data={orders}
        renderItem={({ item }) => <OrderListItem order={item} />}
        keyExtractor={({ idString }) => idString}
        ItemSeparatorComponent={Gap}
        ListFooterComponent={
          error ? <MissingPage onRetry={store.retry} /> : isLoading && !isRefreshing ? PaginatedLoading : Gap
        }
        contentContainerStyle={{ padding: spacing.gutter }}
        onEndReached={store.loadMore}
        refreshing={isRefreshing}
        onRefresh={() => void store.refresh(true)}
      />
    </LoadingState>
  );
}

const Page = styled(View)(({ color }) => ({ flex: 1, backgroundColor: color.global.neutral.background }));
