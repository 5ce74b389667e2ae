import { useRef } from 'react';
import { isMaintenance } from '../core/clients';
import { answerOf, isNo } from '../core/failures';
import { type Outcome, toFailed } from '../core/outcome';
import type { CodeProof } from '../core/protectedRequest';
import type { Answer } from '../core/RestClient';
import { findTrust, isHeld, type PinVerdict, type TrustOutcomes, tellVerdict } from './pinVerdict';
import { usePinApi } from './usePinApi';
import { useRequestStatus } from './useRequestStatus';

export const CREATE_PIN_ERROR_MESSAGE = 'Erro ao criar senha de 4 dígitos';
export const PREVIOUS_PASSWORD_ERROR_MESSAGE = 'A nova senha deve ser diferente da anterior';

export const isPreviousPasswordError = (message: unknown): boolean =>
  message === PREVIOUS_PASSWORD_ERROR_MESSAGE;

export interface PinInput {
  pin: string;
  action: 'create' | 'update';
}

interface Outcomes extends TrustOutcomes {
  onSuccess: () => void;
  onError?: (message: string) => void;
}

const detailOf = (failure: unknown) => Object(answerOf(failure)?.data).detail;

/** Saves a new PIN with the programme. */
export function useCreatePin({ onSuccess, onError, ...trustOutcomes }: Outcomes) {
  const api = usePinApi();
  const { status, follow, resetStatus } = useRequestStatus();
  /** The PIN that was sent without a clear answer, and may have been saved */
  const unsettled = useRef<string>(undefined);

  /**
   * Who got no clear answer asks again, though not while the service is closed. That the PIN is the one before then means that
   * it had been saved.
   */
  async function save(pin: string, send: () => Promise<Answer>, isRepeated = false): Promise<Answer> {
    try {
      return await send();
    } catch (failure) {
      const answer = answerOf(failure);
      if (answer && isNo(answer)) {
        if (unsettled.current !== pin || !isPreviousPasswordError(detailOf(failure))) throw failure;
        return { ...answer, status: 204, data: undefined };
      }
      unsettled.current = pin;
      if (isRepeated || isMaintenance(answer?.status)) throw failure;
      return save(pin, send, true);
    }
  }

  async function createPin({ pin, action }: PinInput, proof?: CodeProof): Promise<Outcome> {
    const send = async () => {
      const body = { pin, fraudAnalysisData: await findTrust(proof) };
      const method = action === 'update' ? 'put' : 'post';
      const answer = await save(pin, () => api[method]('pin/v1/pin4', body));
      const { dnaValidationResult }: PinVerdict = Object(answer.data);
      const isSaved = [201, 204].includes(answer.status) && dnaValidationResult !== 'unknown';
      if (!isSaved && !isHeld(answer)) throw answer;
      return answer;
    };
    const failed = (failure: unknown): Outcome => {
      onError?.(
        isPreviousPasswordError(detailOf(failure))
          ? PREVIOUS_PASSWORD_ERROR_MESSAGE
          : CREATE_PIN_ERROR_MESSAGE,
      );
      return toFailed(failure);
    };
    const done = (answer: Answer): Outcome => {
      if (isHeld(answer)) {
        const repeat = (code: CodeProof) => createPin({ pin, action }, code);
        return tellVerdict(answer, { origin: 'pinCreate', hasCode: Boolean(proof), repeat }, trustOutcomes);
      }
      onSuccess();
      return { kind: 'done', status: answer.status, data: undefined };
    };
    return (await follow(send, { done, failed })) ?? toFailed(undefined);
  }

  return { status, createPin, resetStatus };
}
