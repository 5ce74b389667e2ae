/*
 * Draws the second of four booking steps, where the customer picks a day, looks for stores and
 * chooses one. The day feeds the store search, so another day asks the question again, while a
 * text and a position replace each other as the place to search around. The search hook holds the
 * chosen store, and the continue button stays disabled until there is one. The button and the map
 * both lead to step 3 with the same kind of parameters.
 */
import { formatCity } from '@zq-bc-healthhub/business-impl/contracts';
import { type ComponentRef, useRef, useState } from 'react';
import { Keyboard, type TextInput, View } from 'react-native';
import { Button } from '~/app/components/button';
import { Form, Validators } from '~/app/components/form';
import { Root, Scroll } from '~/app/components/layout';
import { PickerField } from '~/app/components/picker-field';
import { Shimmer } from '~/app/components/shimmer';
import { addTestId, formatDate } from '~/app/core/format';
import type { DeviceLocation } from '~/app/core/location';
import { Navigation } from '~/app/core/navigation';
import type { PageParams, PageProps } from '~/app/core/page';
import { Localized } from '~/app/core/texts';
import { distanceText } from '~/app/stores/shared';
import {
  AnimatedCircleHeader,
  ButtonContainer,
  LeaveFlow,
  ScheduleEmptyInformation,
  useStepVisit,
} from '../../components';
import { HeaderTitle } from '../../dashboard/HeaderTitle';
import { formatAddressToCard } from '../../details/bookingTexts';
import type { ScheduleStore } from '../../state/records';
import { singleBookingEvents, singleBookingSteps } from '../singleBookingEvents';
import { RequestLocationCard } from './RequestLocationCard';
import { SearchBar } from './SearchBar';
import { StoreDetailCardOption } from './StoreDetailCardOption';
import { useBookableDays } from './useBookableDays';
import { useStoreSearch } from './useStoreSearch';

/** Of the field with the dates, which takes its place while they load */
const DATE_HEIGHT = 86;

/** Chooses the store, and the day that the customer has in mind. */
export function ScheduleRegisterStep2Page({ route: { params } }: PageProps<'ScheduleRegisterStep2Page'>) {
  // The check sits outside `StoreStep` so that the hooks there can count on a service and run in
  // the same order on each render.
  return params?.service === undefined ? <LeaveFlow /> : <StoreStep {...params} />;
}

function StoreStep(params: PageParams<'ScheduleRegisterStep2Page'>) {
  const { service, cardType, analyticsScheduleType } = params;
  // `day` is undefined while no day can be booked, and then the search asks nothing.
  const { day, ...dates } = useBookableDays();
  const search = useStoreSearch({ serviceId: service.id, cardType, day });
  // What stands in the field, not what was searched for. Typing alone starts no search.
  const [text, setText] = useState('');
  const field = useRef<ComponentRef<typeof TextInput>>(null);
  useStepVisit(singleBookingSteps.store(analyticsScheduleType));

  // An empty text is a valid wish: it drops the earlier text or position, and the search falls
  // back to the zip code of the customer's address.
  const handleSearchSubmit = (wanted: string) => {
    search.searchText(wanted);
    singleBookingEvents.storesSearched(analyticsScheduleType);
  };
  const handleLocation = (location: NonNullable<DeviceLocation['location']>) => {
    search.searchNear(location);
    // Clears the field directly rather than through the search bar's handler. That handler would
    // take the change to empty for a new search and replace the position just set.
    setText('');
    field.current?.blur();
    Keyboard.dismiss();
    singleBookingEvents.positionUsed(analyticsScheduleType);
  };
  const radioSelection = (store: ScheduleStore) => {
    singleBookingEvents.storeChosen(analyticsScheduleType, store.name);
    search.choose(store);
  };
  // Step 3 gets empty strings rather than undefined when no day is known. `minDate` is the first
  // day that can be booked, which may be earlier than the one chosen.
  const nextStep = (store: ScheduleStore) => ({
    ...params,
    store,
    datePreSelected: day ?? '',
    minDate: dates.days[0] ?? '',
  });
  const navigateToNextStep = () => {
    // The button is disabled without a store, but the check also narrows the type for the lines
    // below.
    if (!search.store) return;
    singleBookingEvents.storeConfirmed(analyticsScheduleType, search.store.name);
    Navigation.push('ScheduleRegisterStep3Page', nextStep(search.store));
  };
  // The map gets the list as it was when it opened, and `cardIndex` is a position in that same
  // list.
  const navigateToMap = (stores: readonly ScheduleStore[], cardIndex: number) =>
    Navigation.push('ScheduleRegisterMapPage', {
      stores,
      cardIndex,
      analyticsScheduleType,
      topBar: params.topBar,
      onStoreSelect({ id }) {
        // The map reports only an id, which is looked up in the list it was given. An id that
        // isn't there changes nothing.
        const store = stores.find(other => other.id === id);
        if (!store) return;
        // Choosing first means the store is still marked when the customer comes back to this
        // page.
        search.choose(store);
        // Replaces the map instead of stacking on it, so going back from step 3 leads here.
        Navigation.replace('ScheduleRegisterStep3Page', nextStep(store));
      },
    });

  const { schedule, form, general, automationTestId } = Localized.strings;
  const testIds = automationTestId.scheduling;
  return (
    <Root>
      <Scroll>
        <AnimatedCircleHeader
          title={Localized.strings.schedule.registerStep2.title}
          stepNumber={2}
          numberOfSteps={4}
        />
        <View style={{ margin: 16 }}>
          {dates.days.length > 0 ? (
            <Form.Field
              name="dates"
              label={schedule.registerStep3.calendar.dateSubtitle}
              value={day}
              validators={[Validators.Required(form.schedule.date.required)]}
            >
              <PickerField
                {...addTestId(testIds.stepTwo.buttonSelectDate)}
                items={dates.days.map(value => ({ value, label: formatDate(value) }))}
                onValueChange={value => dates.chooseDay(String(value))}
              />
            </Form.Field>
          ) : dates.isLoading ? (
            <Shimmer style={{ minHeight: DATE_HEIGHT }}>
              <Shimmer.Separator />
              <Shimmer.Separator />
              <Shimmer.Text width={100} />
            </Shimmer>
          ) : (
            <ScheduleEmptyInformation
              info={Localized.strings.schedule.registerStep2.daysFailed}
              onRetry={dates.retry}
            />
          )}
        </View>
        <SearchBar
          {...addTestId(testIds.stepTwo.searchStoreInput)}
          placeholder={schedule.registerStep2.searchBar.placeholder}
          textInputRef={field}
          value={text}
          onValueChange={value => {
            setText(value);
            // Only a change from some text to none searches again: 'a' to '' does, '' to ''
            // doesn't. `text` is still the value from before this change.
            if (!value && text) handleSearchSubmit('');
          }}
          onSubmitEditing={value => value && handleSearchSubmit(value)}
        />
        <RequestLocationCard {...addTestId(testIds.stepTwo.buttonUseMyLocation)} onPress={handleLocation} />
        <HeaderTitle isInset>{schedule.registerStep2.subtitle1}</HeaderTitle>
        <StoreOptions
          search={search}
          isWaiting={dates.isLoading}
          onChoose={radioSelection}
          onMapPress={navigateToMap}
        />
      </Scroll>
      <ButtonContainer>
        <Button.Pure
          expanded
          text={schedule.dashboard.unavailableRegionSchedule.continue}
          disabled={!search.store}
          onTap={navigateToNextStep}
          {...addTestId(testIds.buttonStepsSchedule(general.continue))}
        />
      </ButtonContainer>
    </Root>
  );
}

interface StoreOptionsProps {
  search: ReturnType<typeof useStoreSearch>;
  /** The search begins when it is known which days can be booked. */
  isWaiting: boolean;
  onChoose: (store: ScheduleStore) => void;
  /**
   * `index` is the store's place in `stores`, so the two must be passed on together.
   */
  onMapPress: (stores: readonly ScheduleStore[], index: number) => void;
}

/**
 * Shows one state at a time, and the order of the checks matters: nothing to search by, still
 * loading, failed, empty, and then the list.
 */
function StoreOptions({ search, isWaiting, onChoose, onMapPress }: StoreOptionsProps) {
  const { stores, isLoading, position } = search;
  if (search.isLost) return <ScheduleEmptyInformation info={Localized.strings.schedule.registerStep2.hint} />;
  // While the days load there is no question yet, so the search alone may not count as loading.
  // Without `isWaiting` the list would be blank for that time.
  if (isLoading || isWaiting) {
    return (
      <Shimmer style={{ gap: 16, padding: 16 }}>
        <Shimmer.Text />
        <Shimmer.Text />
        <Shimmer.Text />
      </Shimmer>
    );
  }
  if (search.hasFailed)
    return (
      <ScheduleEmptyInformation
        info={Localized.strings.schedule.registerStep2.storesFailed}
        onRetry={search.retry}
      />
    );
  // Only an answer without stores counts as empty. When nothing was asked `stores` is undefined,
  // and nothing is drawn.
  if (stores?.length === 0)
    return <ScheduleEmptyInformation info={Localized.strings.schedule.registerStep2.noStores} />;
  // Joins address and distance with a bullet. An empty part is filtered out first, so no bullet is
  // left hanging.
  return stores?.map((store, index) => (
    <StoreDetailCardOption
      key={store.id}
      address={[formatAddressToCard(store.address), distanceText(position, store.location)]
        .filter(Boolean)
        .join(' • ')}
      city={formatCity(store.address)}
      name={store.name}
      selected={store.id === search.store?.id}
      onPressRadio={() => onChoose(store)}
      onMapPress={() => onMapPress(stores, index)}
    />
  ));
}
