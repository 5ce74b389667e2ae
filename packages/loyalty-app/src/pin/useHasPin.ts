import { statusOf } from '../core/failures';
import { partnerInitials } from '../core/settings';
import { getState } from '../store/store';
import { usePinApi } from './usePinApi';
import { useRequestStatus } from './useRequestStatus';

interface Outcomes {
  onSuccess?: (hasPin: boolean) => void;
  onError?: (message: string) => void;
}

/** Whether somebody who came through this partner can have a PIN. */
export const isPinOffered = (isSwitchedOn: boolean, partnerCode?: string): boolean =>
  isSwitchedOn || partnerCode === partnerInitials.VLO;

/** Finds out whether the member has a PIN. */
export function useHasPin({ onSuccess, onError }: Outcomes = {}) {
  const api = usePinApi();
  const { status, follow, resetStatus } = useRequestStatus();

  async function ask(partnerCode?: string): Promise<boolean> {
    const { pin4digits } = getState().configFeatureReducer.configFeature;
    if (!isPinOffered(pin4digits, partnerCode)) return false;
    try {
      await api.get('pin/v1/pin4/has');
      return true;
    } catch (failure) {
      if (statusOf(failure) === 404) return false;
      throw failure;
    }
  }

  return {
    status,
    resetStatus,
    /** Takes the partner that the member came through, `OriginPartner_c`. */
    checkHasPin: (partnerCode?: string): Promise<void> =>
      follow(() => ask(partnerCode), {
        done: hasPin => onSuccess?.(hasPin),
        failed: () => onError?.('Erro ao verificar se tem senha de 4 dígitos. Tente novamente.'),
      }),
  };
}
