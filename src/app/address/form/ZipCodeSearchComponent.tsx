import { useEffect, useEffectEvent, useState } from 'react';
import { CepInput } from '~/app/components/cep-input';
import type { QueryData } from '~/app/core/graphql';
import { Localized } from '~/app/core/texts';
import { useAddressLookup } from './useAddressLookup';

export type FoundAddress = NonNullable<QueryData<'address-by-zipcode'>['addressByZipCode']>;

interface ZipCodeSearchProps {
  /** Hears the address of each complete postal code, and of nothing as long as there is none. */
  onzipcodesearchresult: (address?: FoundAddress) => void;
  /** Hears of each answer whether there is no such code. */
  cberror?: (hasError: boolean) => void;
  /** For callers that give it; the field itself shows nothing else meanwhile. */
  cbloading?: (isLoading: boolean) => void;
}

/** Takes a postal code, and finds its address as soon as it is complete. */
export function ZipCodeSearchComponent({ onzipcodesearchresult, cberror }: ZipCodeSearchProps) {
  const [code, setCode] = useState('');
  const { found, isComplete, cepProblem, onRetry } = useAddressLookup(code);
  const { label } = Localized.strings.form.address.zipCode;
  const address = isComplete ? (found ?? undefined) : undefined;
  const tell = useEffectEvent(onzipcodesearchresult);
  useEffect(() => tell(address), [address]);
  const hasError = address ? false : cepProblem && true;
  const tellError = useEffectEvent((answer: boolean) => cberror?.(answer));
  useEffect(() => {
    if (hasError !== undefined) tellError(hasError);
  }, [hasError]);
  return (
    <CepInput
      label={label}
      accessibilityLabel={label}
      isEditing={!isComplete}
      {...{ cepProblem, onRetry }}
      onValueChange={setCode}
    />
  );
}
