import { isKnownPlace } from '@zq-bc-delivery/business-impl/contracts';
import { findCepProblem } from '~/app/components/cep-input';
import { useQuery } from '~/app/core/query';

const COMPLETE_CODE = '00000-000'.length;

/** Finds the address of a postal code, once that is complete. */
export function useAddressLookup(code: string) {
  const isComplete = code.length === COMPLETE_CODE;
  const { data, error, loading, retry } = useQuery(
    'address-by-zipcode',
    isComplete ? { zipCode: code.replace('-', '') } : null,
    { fetchPolicy: 'no-cache' },
  );
  const place = data?.addressByZipCode;
  const found = isKnownPlace(place) ? place : undefined;
  const isAnswered = isComplete && !loading && Boolean(data || error);
  const cepProblem = isAnswered ? findCepProblem(data && Boolean(found)) : undefined;
  return { found, loading, isComplete, cepProblem, onRetry: () => void retry() };
}
