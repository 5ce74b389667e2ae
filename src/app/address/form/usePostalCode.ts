import { UNKNOWN_PLACE } from '@zq-bc-account/business-impl/contracts';
import { type RefObject, useEffect, useEffectEvent, useState } from 'react';
import type { FormHandle } from '~/app/components/form';
import { type AddressFields, formatZipCode } from '~/app/core/format';
import { useAddressLookup } from './useAddressLookup';

/**
 * Ties a form's street, district, city and state to its postal code. Those of a given address stand until the customer
 * types another code; then they are empty until that one has been found.
 */
export function usePostalCode(form: RefObject<FormHandle | null>, given: AddressFields = {}) {
  const [code, setCode] = useState(formatZipCode(given.zipCode ?? '') ?? '');
  const [isGiven, setGiven] = useState(true);
  const { found, loading, cepProblem, onRetry } = useAddressLookup(code);

  const take = useEffectEvent(() => {
    if (!found) return;
    const { street, district, city, uf, state } = found;
    form.current?.setState({
      street: (isGiven && given.street) || street,
      district: (isGiven && given.district) || district,
      city,
      state: uf || state,
    });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each answer is taken once
  useEffect(() => take(), [found]);

  const changeCode = (next = '') => {
    if (next === code) return;
    setCode(next);
    setGiven(false);
    form.current?.setState(UNKNOWN_PLACE);
  };
  /** What the postal code says, before the customer has corrected anything. */
  const summary = {
    ...given,
    street: given.street || found?.street,
    district: given.district || found?.district,
    city: found?.city || given.city,
    uf: found?.uf || found?.state || given.uf || given.state,
  };
  return { code, changeCode, loading, cepProblem: isGiven ? undefined : cepProblem, onRetry, summary };
}
