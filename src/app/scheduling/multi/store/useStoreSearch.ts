import { LatestOnly } from '@zq-bc/ports';
import { useState } from 'react';
import { Container } from '~/app/core/container';
import { askForLocation, type DeviceLocation, LocationProvider } from '~/app/core/location';
import { FlashMessageLayoutType, FlashMessageService, FlashMessageType } from '~/app/core/messages';
import { useRetryOnReturn } from '~/app/core/query';
import { useContainer } from '~/app/core/StateContainer';
import { UserProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import type { ScheduleStoreFilter } from '../../state/records';
import { ScheduleProvider } from '../../state/ScheduleProvider';
import type { ChosenDay } from '../MultiBookingParams';
import { SCHEDULE_STEP_ACTION_HEIGHT } from '../ScheduleStepAction';
import { toFilter } from './ScheduleLocationAddress';

export type SearchMethod = 'registeredAddress' | 'geoLocation' | 'search' | 'recent';

type Position = NonNullable<DeviceLocation['location']>;

const inform = (message: string) =>
  FlashMessageService.show({
    type: FlashMessageType.Info,
    message,
    typeOfLayout: FlashMessageLayoutType.MODERN,
    offsetHeight: SCHEDULE_STEP_ACTION_HEIGHT,
  });

/** What a method looks for; nothing when it finds no place to begin with. */
async function findChoice(method: Exclude<SearchMethod, 'search'>): Promise<ScheduleStoreFilter | undefined> {
  if (method === 'registeredAddress') {
    const address = await Container.get(ScheduleProvider).getDefaultAddress();
    if (!address) inform(Localized.strings.scheduleFlow.stepFour.noAddress);
    return address && { userCep: address.zipCode };
  }
  if (method === 'geoLocation') {
    const { location } = await Container.get(LocationProvider).getLocation(true, 6);
    if (!location) inform(Localized.strings.scheduleFlow.stepFour.noPermission);
    return location && toFilter(location);
  }
  return { mainID: Container.get(UserProvider).getCustomerId() };
}

/** The stores that do the service, as the customer wants to find them. */
export function useStoreSearch({ service, dateSelected }: ChosenDay) {
  const [method, setMethod] = useState<SearchMethod>();
  const [choice, setChoice] = useState<ScheduleStoreFilter>();
  /** How far the search for a place to begin with is */
  const [place, setPlace] = useState<'coming' | 'none' | 'failed'>();
  const [lastMethod] = useState(() => new LatestOnly());
  const [isUnasked] = useState(() => lastMethod.join());
  const { data, loading, error } = useContainer(ScheduleProvider, state => state.listStoresByFilterMulti);

  const search = (wanted: ScheduleStoreFilter | undefined) => {
    setChoice(wanted);
    if (!wanted) return;
    const filter = { date: dateSelected.date, serviceId: service, ...wanted };
    Container.get(ScheduleProvider)
      .getStoresByFilterMulti(filter)
      .catch(() => {}); // The list says so, with another try.
  };
  const searchNear = (location: Position) => {
    setPlace(undefined);
    search(toFilter(location));
  };
  const handleSelectMethod = async (chosen: SearchMethod) => {
    const isLast = lastMethod.begin();
    setMethod(chosen);
    setChoice(undefined);
    // Its field says what is looked for.
    if (chosen === 'search') return setPlace(undefined);
    setPlace('coming');
    const found = await findChoice(chosen).catch(() => null);
    if (!isLast()) return;
    setPlace(found === null ? 'failed' : found ? undefined : 'none');
    search(found ?? undefined);
  };

  // They may have switched it on in the phone's settings.
  const findPosition = async () => {
    const isLast = lastMethod.join();
    const { location } = await Container.get(LocationProvider).getLocation(false, 6);
    if (location && isLast()) searchNear(location);
  };
  const isPositionLost = method === 'geoLocation' && place === 'none';
  useRetryOnReturn(isPositionLost && findPosition);

  return {
    method,
    /** With what was found out before a method was chosen */
    begin(found: ScheduleStoreFilter) {
      if (!isUnasked()) return;
      setMethod(found.userCep ? 'registeredAddress' : 'geoLocation');
      search(found);
    },
    handleSelectMethod,
    searchText: (text: string) => search(text.trim() ? { textStore: text.trim() } : undefined),
    retry: () => (choice || !method ? search(choice) : void handleSelectMethod(method)),
    /** Missing while nothing is looked for */
    stores: choice && !loading ? data?.listStoresByFilter : undefined,
    isLoading: place === 'coming' || (choice !== undefined && loading),
    hasFailed: place === 'failed' || (choice !== undefined && !loading && error !== undefined),
    /** The customer has been told that there is no place to begin with. */
    isLost: place === 'none',
    isPositionLost,
    async activateLocation() {
      const isLast = lastMethod.join();
      const location = await askForLocation();
      if (location && isLast()) searchNear(location);
    },
    position:
      choice?.lat && choice.lon ? { latitude: String(choice.lat), longitude: String(choice.lon) } : undefined,
  };
}

export type StoreSearch = ReturnType<typeof useStoreSearch>;
