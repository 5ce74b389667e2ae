/*
 * Takes a postal code, checks that it is served, and hands the address it stands for to its owner.
 * Typing clears the problem and the owner's address at once; a search then ends in either a new
 * address or a problem. A search may outlast the text it was started with, so its outcome counts
 * only while that text still stands.
 */
import { applyMask, Button, TextField } from '@zq-bc/design-system';
import { messageFor, useRefInject, useTask } from '@zq-bc/ports';
import type { DeliveryAddress } from '@zq-bc-delivery/business-impl/contracts';
import { useRef, useState } from 'react';

interface ZipCodeSearchProps {
  action: string;
  onSearch?: () => void;
  /** Gets nothing as soon as the customer types another code. */
  onFound: (address?: DeliveryAddress) => void;
}

/**
 * Drops everything but digits before masking, so "01310100" and "01310-100" both become
 * "01310-100".
 */
const toZipCode = (text: string) => applyMask(text.replace(/\D/g, ''), '99999-999');

/** Finds the place that a postal code stands for. */
export function ZipCodeSearch({ action, onSearch, onFound }: ZipCodeSearchProps) {
  const codes = useRefInject('ZipCodeAllowedController');
  const addresses = useRefInject('RetrieveAddressController');
  const [zipCode, setZipCode] = useState('');
  const [problem, setProblem] = useState<string>();
  const [isSearching, start] = useTask();
  // A ref, because a search under way keeps the zipCode of the render it began in and could not
  // see later typing through state.
  const typed = useRef('');

  const change = (text: string) => {
    typed.current = toZipCode(text);
    setZipCode(typed.current);
    setProblem(undefined);
    onFound();
  };
  const find = async () => {
    const digits = zipCode.replace('-', '');
    // Compares the latest text with the one that this search closed over.
    const isCurrent = () => typed.current === zipCode;
    try {
      const isAllowed = await codes.isZipCodeAllowed(digits);
      // A code that is not served is never looked up; found is then false and leads to the message
      // below.
      const found = isAllowed && (await addresses.getAddressByZipCode(digits));
      if (!isCurrent()) return;
      // The typed code, with its hyphen, replaces whatever code the answer holds. Name and uf are
      // filled from street and state, so "SP" in state is also "SP" in uf.
      if (found) onFound({ ...found, name: found.street, uf: found.state, zipCode });
      else setProblem('Ainda não entregamos neste CEP');
    } catch (error) {
      const message = messageFor(error, 'Não conseguimos consultar este CEP. Tente de novo.');
      // A late failure must not put a message under a code that the customer has since changed.
      if (isCurrent()) setProblem(message);
    }
  };
  const search = () => {
    // Both the button and the keyboard's submit arrive here, so an incomplete code is stopped
    // before onSearch and before any request.
    if (!/^\d{5}-\d{3}$/.test(zipCode)) {
      setProblem('Digite os 8 números do CEP');
      return;
    }
    setProblem(undefined);
    onSearch?.();
    void start(find);
  };
  return (
    <>
      <TextField
        fullWidth
        label="CEP"
        inputMode="numeric"
        autoComplete="postal-code"
        value={zipCode}
        error={Boolean(problem)}
        errorMessage={problem}
        onChangeText={change}
        onSubmitEditing={search}
      />
      <Button fullWidth label={action} loading={isSearching} onPress={search} />
    </>
  );
}
