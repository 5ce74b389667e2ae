import { useState } from 'react';
import { Shimmer } from '~/app/components/shimmer';
import { Container } from '~/app/core/container';
import { useFocusEffect } from '~/app/core/page';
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
  useFocusEffect(() => {
    const programme = Container.get(AdherenceProvider);
    // Also after a "no", which may come of a failure or hold for the old address.
    if (id === undefined || programme.state.isCustomerInCitiesCoverages) return;
    void programme.checkCustomerIsInCitiesCoverages().finally(() => setKnown(true));
  }, [id]);
  if (!customer) return null;
  if (isCovered) return <HomeAdherenceCard />;
  return isKnown ? null : <ProgrammeRoom />;
}
