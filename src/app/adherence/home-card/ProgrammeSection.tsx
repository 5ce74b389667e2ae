import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { Container } from '~/app/core/container';
import { onComeback } from '~/app/core/graphql';
import { useContainer } from '~/app/core/StateContainer';
import { useCustomer } from '~/app/core/session';
import { AdherenceProvider } from '../state/AdherenceProvider';
import { HomeAdherenceCard } from './HomeAdherenceCard';

/** The programme on the home page, for customers in the cities that it covers. */
export function ProgrammeSection() {
  const customer = useCustomer();
  const isCovered = useContainer(AdherenceProvider, state => state.isCustomerInCitiesCoverages);
  const id = customer?.id;
  useFocusEffect(
    useCallback(() => {
      if (id === undefined) return;
      const programme = Container.get(AdherenceProvider);
      const check = () => {
        // Also after a "no", which may come of a failure or hold for the old address.
        if (!programme.state.isCustomerInCitiesCoverages) void programme.checkCustomerIsInCitiesCoverages();
      };
      check();
      return onComeback(check);
    }, [id]),
  );
  return customer && isCovered ? <HomeAdherenceCard /> : null;
}
