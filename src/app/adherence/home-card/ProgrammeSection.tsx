import { useEffect } from 'react';
import { Container } from '~/app/core/container';
import { useContainer } from '~/app/core/StateContainer';
import { useCustomer } from '~/app/core/session';
import { AdherenceProvider } from '../state/AdherenceProvider';
import { HomeAdherenceCard } from './HomeAdherenceCard';

/** The programme on the home page, for customers in the cities that it covers. */
export function ProgrammeSection() {
  const customer = useCustomer();
  const isCovered = useContainer(AdherenceProvider, state => state.isCustomerInCitiesCoverages);
  const id = customer?.id;
  useEffect(() => {
    if (id !== undefined) void Container.get(AdherenceProvider).checkCustomerIsInCitiesCoverages();
  }, [id]);
  return customer && isCovered ? <HomeAdherenceCard /> : null;
}
