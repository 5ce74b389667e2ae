import { useQuestion } from '~/app/core/question';

const COMPLETE_CODE = '00000-000'.length;

/** Finds the address of a postal code, once that is complete. One that can't be looked up counts as unknown. */
export function useAddressLookup(code: string) {
  const isComplete = code.length === COMPLETE_CODE;
  const { data, loading } = useQuestion(
    'address-by-zipcode',
    isComplete ? { zipCode: code.replace('-', '') } : null,
    { fetchPolicy: 'no-cache' },
  );
  const found = data?.addressByZipCode;
  return { found, loading, isComplete, isUnknown: isComplete && !loading && !found };
}
