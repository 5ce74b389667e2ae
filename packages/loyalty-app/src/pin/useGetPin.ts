import { statusOf } from '../core/failures';
import { type Outcome, toFailed } from '../core/outcome';
import type { CodeProof } from '../core/protectedRequest';
import type { Answer } from '../core/RestClient';
import { findTrust, isHeld, type TrustOutcomes, tellVerdict } from './pinVerdict';
import { usePinApi } from './usePinApi';
import { useRequestStatus } from './useRequestStatus';

interface Outcomes extends TrustOutcomes {
  onPinReceived?: (pin: string) => void;
  onError?: (message: string) => void;
}

/** Fetches the member's PIN. */
export function useGetPin({ onPinReceived, onError, ...trustOutcomes }: Outcomes = {}) {
  const api = usePinApi();
  const { status, follow, resetStatus } = useRequestStatus();

  async function getPin(proof?: CodeProof): Promise<Outcome> {
    const send = async () => api.post('pin/v1/pin4/retrieve', { fraudAnalysisData: await findTrust(proof) });
    const failed = (failure: unknown): Outcome => {
      onError?.(
        statusOf(failure) === 404 ? 'Pin não encontrado.' : 'Erro ao recuperar pin. Tente novamente.',
      );
      return toFailed(failure);
    };
    const done = (answer: Answer): Outcome => {
      if (isHeld(answer))
        return tellVerdict(
          answer,
          { origin: 'pinGet', hasCode: Boolean(proof), repeat: getPin },
          trustOutcomes,
        );
      if (typeof answer.data === 'string') onPinReceived?.(answer.data);
      return { kind: 'done', status: answer.status, data: undefined };
    };
    return (await follow(send, { done, failed })) ?? toFailed(undefined);
  }

  return { status, getPin, resetStatus };
}
