import { useRef, useState } from 'react';
import { partnerInitials } from '../../../core/settings';
import { useAnalytics } from '../../../providers/AnalyticsProvider';
import { useGeolocation } from '../../../providers/GeolocationProvider';
import { useLocations } from '../../../providers/LocationsProvider';
import { useParams } from '../../../providers/ParamsProvider';
import { pointsOf } from '../../../providers/VoucherProvider';
import type { Wanted } from './useWayToBag';

type Place = [postalCode: string, latitude?: number, longitude?: number];

/** Looks for a store near the member before a reward that has to be fetched there goes into the bag. */
export function useStoreCheck(isInFront: () => boolean, goToBag: (wanted: Wanted) => void) {
  const { partner, userLatitude, userLongitude } = useParams();
  const { latitude, longitude, cep, setCEP } = useGeolocation();
  const { locations, getLocations } = useLocations();
  const { trackScreenView } = useAnalytics();
  const [isAsking, setIsAsking] = useState(false);
  const [isChecking, setIsChecking] = useState(false);
  const [refusal, setRefusal] = useState<{ isShown: boolean; hasError: boolean; wanted?: Wanted }>({
    isShown: false,
    hasError: false,
  });
  /** The stores that are held are those for this SKU alone. */
  const foundFor = useRef<string>(undefined);
  const asked = useRef<Wanted>(undefined);

  const lookAt = async ({ sku }: Wanted, place: Place) => {
    const result = await getLocations(place[0], place[1], place[2], sku.partnerCode, sku.repositoryId);
    foundFor.current = result === 'found' ? sku.repositoryId : undefined;
    // The postal code may have been mistyped, so the next tap asks for it again.
    if (place[0] && result === 'not found') setCEP('');
    return result;
  };

  const places = (): Place[] => {
    const typed: Place[] = cep ? [[cep]] : [];
    if (partner === partnerInitials.ZOLT) return latitude ? [['', latitude, longitude]] : typed;
    return userLatitude ? [['', userLatitude, userLongitude], ...typed] : typed;
  };

  const getLocation = async (wanted: Wanted, [first, ...others]: Place[]): Promise<void> => {
    if (!first || isChecking) return;
    setIsChecking(true);
    let result = await lookAt(wanted, first);
    for (const place of others) if (result !== 'found') result = await lookAt(wanted, place);
    setIsChecking(false);
    if (!isInFront()) return;
    if (result === 'found') return goToBag(wanted);
    void trackScreenView('page-view', 'disponibilidade-nao-disponivel');
    setRefusal({ isShown: true, hasError: result === 'error', wanted });
  };

  const ask = (wanted: Wanted) => {
    if (pointsOf({ salePrices: wanted.sku.salePrices }) > 0)
      void trackScreenView('page-view', 'disponibilidade');
    asked.current = wanted;
    setIsAsking(true);
  };
  const close = () => {
    asked.current = undefined;
    setIsAsking(false);
  };

  return {
    isChecking,
    check(wanted: Wanted): void {
      const known = places();
      if (locations.length > 0 && foundFor.current === wanted.sku.repositoryId) goToBag(wanted);
      else if (known.length > 0) void getLocation(wanted, known);
      else ask(wanted);
    },

    /** For the window that asks for a postal code */
    question: {
      visible: isAsking,
      handleVisible: (isShown: boolean) => (isShown ? setIsAsking(true) : close()),
      async handleVerifyCep(postalCode: string): Promise<void> {
        const wanted = asked.current;
        if (!wanted) return;
        setCEP(postalCode);
        const result = await lookAt(wanted, [postalCode]);
        if (asked.current !== wanted || !isInFront()) return;
        close();
        if (result === 'found') return goToBag(wanted);
        setRefusal({ isShown: true, hasError: result === 'error', wanted });
      },
    },

    /** For the window that tells of no store */
    refusal: {
      visible: refusal.isShown,
      hasError: refusal.hasError,
      ...refusal.wanted,
      handleVisible: () => setRefusal(held => ({ ...held, isShown: false })),
    },
  };
}
