import { useEffect, useEffectEvent } from 'react';
import { createProvider } from '../providers/createProvider';
import type { ProviderState } from '../providers/ProviderState';
import { useUser } from '../providers/UserProvider';
import { useProviderState } from '../providers/useProviderState';
import { useSelector } from '../store/store';
import type { PinInput } from './useCreatePin';
import { useHasPin } from './useHasPin';
import type { RequestStatus } from './useRequestStatus';

const initial = {
  hasPin: false,
  hasPinStatus: 'idle' as RequestStatus,
  /** As the programme has told it */
  pin: undefined as string | undefined,
  isPinVisible: false,
  /** One that waits to be saved */
  tempPinInput: undefined as PinInput | undefined,
};

const createOperations = (self: ProviderState<typeof initial>) => ({
  setHasPin: (hasPin: boolean) => self.change({ hasPin }),
  setHasPinStatus: (hasPinStatus: RequestStatus) => self.change({ hasPinStatus }),
  setPin: (pin: string) => self.change({ pin }),
  clearPin: () => self.change({ pin: undefined, isPinVisible: false }),
  setTempPinInput: (tempPinInput: PinInput) => self.change({ tempPinInput }),
  clearTempPinInput: () => self.change({ tempPinInput: undefined }),
  togglePinVisibility: () => self.change({ isPinVisible: !self.read().isPinVisible }),
});

function usePinValue() {
  const { setHasPinStatus, ...shared } = useProviderState(initial, createOperations);
  const { CPF_c, OriginPartner_c } = useUser().user;
  const { pin4digits } = useSelector(state => state.configFeatureReducer.configFeature);
  const { checkHasPin } = useHasPin({
    onSuccess(hasPin) {
      shared.setHasPin(hasPin);
      setHasPinStatus('success');
    },
    onError() {
      shared.setHasPin(false);
      setHasPinStatus('error');
    },
  });
  const check = useEffectEvent(() => {
    setHasPinStatus('loading');
    void checkHasPin(OriginPartner_c);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the switch may come after the member
  useEffect(() => {
    if (CPF_c) check();
  }, [CPF_c, pin4digits]);
  return shared;
}

/** The member's PIN, for as long as they are the member. It is kept nowhere else. */
export const [PinProvider, usePinContext] = createProvider(usePinValue);
