import { type ReactElement, useEffect, useEffectEvent, useRef, useState } from 'react';
import { type FlatList, View } from 'react-native';
import { RowList } from '~/app/components/row-list';
import { Navigation } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';
import {
  AnimatedCircleHeader,
  ScheduleEmptyInformation,
  ScheduleFooterSpacing,
  ScheduleHeaderTitle,
  ScheduleShimmer,
} from '../../components';
import type { ScheduleStore } from '../../state/records';
import type { ChosenDay } from '../MultiBookingParams';
import { ComponentMethodSearch } from './ComponentMethodSearch';
import { ComponentRenderSlots } from './ComponentRenderSlots';
import { ScheduleDateDisplay } from './ScheduleDateDisplay';
import { ScheduleLocationAddress } from './ScheduleLocationAddress';
import { ScheduleSearchMethod } from './ScheduleSearchMethod';
import { StoreSearchFields } from './StoreSearchFields';
import type { Hours } from './useHours';
import type { SearchMethod, StoreSearch } from './useStoreSearch';

/** Until rows that have come near are measured */
const MEASURING = 100;

interface ScheduleStoreSearchProps {
  /** The booking so far */
  params: ChosenDay;
  search: StoreSearch;
  hours: Hours;
}

/** The ways to a store, those that were found, and the hours of the chosen one. */
export function ScheduleStoreSearch({ params, search, hours }: ScheduleStoreSearchProps) {
  const { numberOfSchedule, dateSelected, serviceName } = params;
  const texts = Localized.strings.scheduleFlow.stepFour;
  // A store that was chosen on the map comes first.
  const [onMap, setOnMap] = useState<ScheduleStore>();
  const isFound = onMap && search.stores?.includes(onMap);
  const stores = isFound ? [onMap, ...(search.stores ?? []).filter(store => store !== onMap)] : search.stores;
  const list = useRef<FlatList<ScheduleStore>>(null);
  const showHours = useEffectEvent((id: string | undefined) => {
    const index = stores?.findIndex(store => store.id === id) ?? -1;
    if (index >= 0) list.current?.scrollToIndex({ index });
  });
  // They stand below the store, where small screens don't reach.
  useEffect(() => showHours(hours.storeId), [hours.storeId]);

  const select = (method: SearchMethod) => {
    hours.choose();
    void search.handleSelectMethod(method);
  };
  const searchText = (text: string) => {
    hours.choose();
    search.searchText(text);
  };
  const openMap = ({ id }: ScheduleStore) => {
    if (!stores) return;
    Navigation.push('ScheduleRegisterMapPage', {
      stores,
      cardIndex: stores.findIndex(store => store.id === id),
      analyticsScheduleType: serviceName,
      topBar: params.topBar,
      onStoreSelect: ({ id: chosen }) => {
        hours.choose(chosen);
        setOnMap(stores.find(store => store.id === chosen));
        list.current?.scrollToIndex({ index: 0, animated: false });
        Navigation.navigate('ScheduleStepFourPage', params);
      },
    });
  };

  let placeholder: ReactElement | undefined;
  if (!search.method) placeholder = <ScheduleLocationAddress onReport={search.begin} />;
  else if (search.isLoading) placeholder = <ScheduleShimmer />;
  else if (search.hasFailed)
    placeholder = <ScheduleEmptyInformation info={texts.storesFailed} onRetry={search.retry} />;
  else if (search.isPositionLost)
    placeholder = (
      <ScheduleEmptyInformation
        info={texts.noPosition}
        action={{ text: texts.activateLocation, onTap: search.activateLocation }}
      />
    );
  else if (search.isLost) placeholder = <ScheduleEmptyInformation info={texts.noPlace} />;
  else if (stores)
    placeholder = (
      <ScheduleEmptyInformation info={search.method === 'recent' ? texts.noRecentStores : texts.noStores} />
    );

  return (
    <RowList
      ref={list}
      data={stores}
      initialNumToRender={4}
      keyExtractor={({ id }) => id}
      keyboardShouldPersistTaps="handled"
      automaticallyAdjustKeyboardInsets
      onScrollToIndexFailed={({ index, averageItemLength }) => {
        // Rows are measured once they are near.
        list.current?.scrollToOffset({ offset: index * averageItemLength, animated: false });
        const store = stores?.[index];
        setTimeout(() => store && list.current?.scrollToItem({ item: store }), MEASURING);
      }}
      ListHeaderComponent={
        <>
          <AnimatedCircleHeader title={texts.circleHeaderTitle} numberOfSteps={5} stepNumber={4} />
          <View style={{ padding: 16, gap: 16 }}>
            <ScheduleDateDisplay date={texts.date} label={dateSelected.dateFormat} />
            <ScheduleSearchMethod title={texts.title} />
          </View>
          <ComponentMethodSearch method={search.method} onSelect={select} />
          {search.method === 'search' && (
            <StoreSearchFields serviceId={params.service} onSearch={searchText} />
          )}
          {stores?.length ? (
            <View style={{ padding: 16 }}>
              <ScheduleHeaderTitle content={texts.storesTitle} />
            </View>
          ) : null}
        </>
      }
      ListEmptyComponent={placeholder}
      ListFooterComponent={ScheduleFooterSpacing}
      renderItem={({ item }) => (
        <ComponentRenderSlots
          store={item}
          numberOfSchedule={numberOfSchedule}
          hours={hours}
          position={search.position}
          onMapPress={() => openMap(item)}
        />
      )}
    />
  );
}
