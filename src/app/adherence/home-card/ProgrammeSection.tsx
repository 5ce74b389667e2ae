import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { Shimmer } from '~/app/components/shimmer';
import { Container } from '~/app/core/container';
import { onReturnOrOnline } from '~/app/core/graphql';
import { useContainer } from '~/app/core/StateContainer';
import { useCustomer } from '~/app/core/session';
import { AdherenceProvider } from '../state/AdherenceProvider';
import { HomeAdherenceCard } from './HomeAdherenceCard';

/** Keeps the card's place until it is known whether it shows. */
const ProgrammeRoom = () => (
  <Shimmer style={{ height: 406, padding: 16 }}>
    <Shimmer.Box height="100%" />
  </Shimmer>
);

/** The programme on the home page, for customers in the cities that it covers. */
export function ProgrammeSection() {
  const customer = useCustomer();
  const isCovered = useContainer(AdherenceProvider, state => state.isCustomerInCitiesCoverages);
  const [isKnown, setKnown] = useState(isCovered);
  const id = customer?.id;
  useFocusEffect(
    useCallback(() => {
      if (id === undefined) return;
      const programme = Container.get(AdherenceProvider);
      const check = () => {
        // Also after a "no", which may come of a failure or hold for the old address.
        if (programme.state.isCustomerInCitiesCoverages) return;
        void programme.checkCustomerIsInCitiesCoverages().finally(() => setKnown(true));
      };
      check();
      return onReturnOrOnline(check);
    }, [id]),
  );
  if (!customer) return null;
  if (isCovered) return <HomeAdherenceCard />;
  return isKnown ? null : <ProgrammeRoom />;
}
