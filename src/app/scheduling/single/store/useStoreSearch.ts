import { useEffect, useEffectEvent, useState } from 'react';
import { Container } from '~/app/core/container';
import type { DeviceLocation } from '~/app/core/location';
import { AN_EXPLANATION, showError } from '~/app/core/messages';
import { useRetryOnReturn } from '~/app/core/query';
import { useContainer } from '~/app/core/StateContainer';
import { UserProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { AddressProvider } from '../../state/AddressProvider';
import type { ScheduleStore, ScheduleStoreFilter } from '../../state/records';
import { ScheduleProvider } from '../../state/ScheduleProvider';

function handleEmptyStoreSearch(cardType: string): void {
  showError(Localized.strings.schedule.registerStep2.noneNear(cardType), {
    messageDuration: AN_EXPLANATION,
    offsetHeight: 80,
  });
}

/** What the customer wants to search by; without either it is their address. */
interface Wish {
  text?: string;
  position?: DeviceLocation['location'];
  /** Each search counts, also one for the same. */
  count: number;
}

function placeOf({ text, position }: Wish, zipCode?: string | null): ScheduleStoreFilter | undefined {
  if (text) return { textStore: text };
  if (position) return { lat: Number(position.latitude), lon: Number(position.longitude) };
  return zipCode ? { userCep: zipCode } : undefined;
}

interface SearchedService {
  serviceId: string;
  cardType: string;
  /** Nothing is looked for while none can be booked. */
  day?: string;
}

/** The stores that do a service on a day. A chosen one stays for the same place, on any day that has it. */
export function useStoreSearch({ serviceId, cardType, day }: SearchedService) {
  const [wish, setWish] = useState<Wish>({ count: 0 });
  const [isAddressKnown, setAddressKnown] = useState(false);
  const [asked, setAsked] = useState<string>();
  const [choice, setChoice] = useState<{ id: string; place?: string }>();
  const zipCode = useContainer(UserProvider, state => state.defaultAddress?.zipCode);
  const answer = useContainer(ScheduleProvider, state => state.listStoresByFilter);
  const isAsking = useContainer(ScheduleProvider, state => state.isLoadinglistStoresByFilter);

  const findAddress = () =>
    void Container.get(AddressProvider)
      .getAddressDefault(true)
      .finally(() => setAddressKnown(true));
  useEffect(findAddress, []);

  const place = placeOf(wish, zipCode);
  // It may have failed, or been registered meanwhile.
  useRetryOnReturn(isAddressKnown && !place && findAddress);
  const filter = day && place && (isAddressKnown || !place.userCep) && { date: day, serviceId, ...place };
  const search = filter ? JSON.stringify([filter, wish.count]) : undefined;

  const fetchListStoresByFilter = useEffectEvent(async () => {
    if (!filter) return;
    setAsked(search);
    const provider = Container.get(ScheduleProvider);
    await provider.fetchListStoreByFilter({ filter });
    if (provider.state.listStoresByFilter?.listStoresByFilter.length === 0) handleEmptyStoreSearch(cardType);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another search is another question
  useEffect(() => void fetchListStoresByFilter(), [search]);

  const placeText = JSON.stringify(place);
  const isAnswered = search !== undefined && asked === search && !isAsking;
  /** Missing when nothing was asked, or the last question failed */
  const stores = isAnswered ? answer?.listStoresByFilter : undefined;
  return {
    stores,
    isLoading: search !== undefined ? !isAnswered : !isAddressKnown,
    hasFailed: isAnswered && !answer,
    /** There is nothing to search by. */
    isLost: isAddressKnown && !place,
    position: wish.position,
    store: choice?.place === placeText ? stores?.find(({ id }) => id === choice?.id) : undefined,
    choose: ({ id }: ScheduleStore) => setChoice({ id, place: placeText }),
    searchText: (text: string) =>
      setWish(({ count }) => ({ text: text.trim().replace(/\s+/g, ' '), count: count + 1 })),
    searchNear: (position: Wish['position']) => setWish(({ count }) => ({ position, count: count + 1 })),
    retry: () => setWish(last => ({ ...last, count: last.count + 1 })),
  };
}
