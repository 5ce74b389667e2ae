import { useEffectEvent, useLayoutEffect } from 'react';
import { Container } from '~/app/core/container';
import { type DeviceLocation, LocationProvider } from '~/app/core/location';
import { captureException } from '~/app/core/logging';
import { UserProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { RequestLocationCard } from '../../single/store/RequestLocationCard';
import type { ScheduleStoreFilter } from '../../state/records';

/** What looks for stores around a place */
export const toFilter = ({ latitude, longitude }: NonNullable<DeviceLocation['location']>) => ({
  lat: Number(latitude),
  lon: Number(longitude),
});

/** Most customers want the stores around them: at their address, or else where they are. */
export function ScheduleLocationAddress({ onReport }: { onReport: (choice: ScheduleStoreFilter) => void }) {
  const { useLocation: title, permission } =
    Localized.strings.scheduleFlow.components.scheduleLocationAddress;
  const start = useEffectEvent(async () => {
    const address = Container.get(UserProvider).state.defaultAddress;
    if (address) return onReport({ userCep: address.zipCode });
    const { location } = await Container.get(LocationProvider).getLocation(true, 6);
    if (location) onReport(toFilter(location));
  });
  // Before anybody sees the card, which goes with the answer
  useLayoutEffect(() => void start().catch(captureException), []);
  return (
    <RequestLocationCard
      title={title}
      description={permission}
      onPress={location => onReport(toFilter(location))}
    />
  );
}
