import { type ReactElement, useEffect, useEffectEvent, useRef, useState } from 'react';
import { FlatList, View } from 'react-native';
import { Root, VSeparator } from '~/app/components/layout';
import { Body } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { useContainer } from '~/app/core/StateContainer';
import {
  AnimatedCircleHeader,
  ScheduleEmptyInformation,
  ScheduleFooterSpacing,
  ScheduleHeaderTitle,
  ScheduleShimmer,
  withRecord,
} from '../../parts';
import { SearchBar } from '../../single/store/SearchBar';
import type { ScheduleStore } from '../../state/records';
import { ScheduleProvider } from '../../state/ScheduleProvider';
import type { ChosenDay } from '../MultiBookingParams';
import { leavingEvents, ScheduleStepAction } from '../ScheduleStepAction';
import { ComponentMethodSearch } from './ComponentMethodSearch';
import { ComponentRenderSlots } from './ComponentRenderSlots';
import { RegionSearch } from './RegionSearch';
import { ScheduleDateDisplay } from './ScheduleDateDisplay';
import { useHours } from './useHours';
import { type SearchMethod, useStoreSearch } from './useStoreSearch';

const leaving = leavingEvents('schedulestepfour');
/** Until rows that have come near are measured */
const MEASURING = 100;

/** Step four: in which store, and at what hour for each person. */
export const ScheduleStepFourPage = withRecord('dateSelected', function StoreStep(params: ChosenDay) {
  const { numberOfSchedule, dateSelected, serviceName } = params;
  const search = useStoreSearch(params);
  const hours = useHours(params);
  const texts = Container.get(ScheduleProvider).getScheduleStrings.stepFour;
  const { storeId, slots } = hours;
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
  useEffect(() => showHours(storeId), [storeId]);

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
  if (search.isLoading) placeholder = <ScheduleShimmer />;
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
    <Root>
      <FlatList
        ref={list}
        data={stores}
        keyExtractor={({ id }) => id}
        keyboardShouldPersistTaps="handled"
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
              <ScheduleHeaderTitle content={texts.title} />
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
      <ScheduleStepAction
        disabledNextBtn={!storeId || slots.length !== numberOfSchedule || hours.isLoading}
        onTapNext={() => {
          const store = stores?.find(({ id }) => id === storeId);
          if (storeId) Navigation.navigate('ScheduleStepFivePage', { ...params, storeId, store, slots });
        }}
        {...leaving}
      />
    </Root>
  );
});

interface StoreSearchFieldsProps {
  serviceId: string;
  onSearch: (text: string) => void;
}

/** A text, or a region where the back end knows those. */
function StoreSearchFields({ serviceId, onSearch }: StoreSearchFieldsProps) {
  const [text, setText] = useState('');
  const [isSearched, setSearched] = useState(false);
  const hasRegions = useContainer(ScheduleProvider, state => state.featureFlagNeighborhood.data);
  const texts = Container.get(ScheduleProvider).getScheduleStrings.stepFour;
  const change = (typed: string) => {
    setText(typed);
    if (typed) return;
    setSearched(false);
    onSearch('');
  };
  const submit = () => {
    if (!text.trim()) return;
    setSearched(true);
    onSearch(text);
  };
  return (
    <View style={{ marginTop: 16 }}>
      <SearchBar
        placeholder={texts.searchPlaceholder}
        value={text}
        onValueChange={change}
        onSubmitEditing={submit}
      />
      {/* What a text has found stands right below it. */}
      {hasRegions && !isSearched && (
        <>
          <VSeparator />
          <Body style={{ paddingHorizontal: 16 }}>{texts.byRegion}</Body>
          <RegionSearch serviceId={serviceId} onSearch={onSearch} />
        </>
      )}
    </View>
  );
}
