import { useReducer } from 'react';
import { getEnv } from './environment';
import { genericReducer } from './genericReducer';
import {
  type CardAnswer,
  type Credentials,
  createDefaultHeaders,
  type Exchange,
  readAnswer,
  requestIncidentCreation,
  validateAuthCode,
  validateDNA,
  withCredentials,
} from './service';
import { useDNA } from './useDNA';

type AuthView = 'PIN_VIEW' | 'TOKEN' | 'TRIES_ERROR' | 'GENERIC_ERROR' | 'SUCCESS';

interface CardState {
  headerTitle: string;
  headerText?: string;
  isLoading: boolean;
  view: AuthView;
  pin: string;
  isPinVisible: boolean;
  codeExpirationTime: number;
  maskedPhone: string;
  transactionId: string;
  retryAfter: number;
  incidentLookup: string;
}

const pinHeader = {
  headerTitle: 'Senha de 4 dígitos',
  headerText: 'Utilize para trocar seus zolt por descontos no caixa.',
};

const initial: CardState = {
  ...pinHeader,
  isLoading: false,
  view: 'PIN_VIEW',
  pin: '',
  isPinVisible: false,
  codeExpirationTime: 0,
  maskedPhone: '',
  transactionId: '',
  retryAfter: 0,
  incidentLookup: '',
};

const errorHeader = { headerTitle: 'Senha 4 dígitos', headerText: undefined };

/** What an answer changes in the card. A code that isn't taken changes nothing: its field says so. */
function changesOf(answer: CardAnswer): Partial<CardState> {
  switch (answer.kind) {
    case 'pin':
      return { ...pinHeader, view: 'PIN_VIEW', pin: answer.pin, isPinVisible: true };
    case 'challenge':
      return {
        headerTitle: 'Insira o código de verificação',
        headerText: 'Você recebeu um número de 6 dígitos por SMS',
        view: 'TOKEN',
        ...answer.challenge,
      };
    case 'incident':
      return {
        headerTitle: 'Não reconheço esse número',
        headerText: undefined,
        view: 'SUCCESS',
        incidentLookup: answer.lookupname,
      };
    case 'tooManyTries':
      return { ...errorHeader, view: 'TRIES_ERROR', retryAfter: answer.retryAfter };
    case 'failed':
      return { ...errorHeader, view: 'GENERIC_ERROR' };
    default:
      return {};
  }
}

interface Member {
  credentials: Credentials;
  memberNumber: string;
  environment?: string;
}

/** What the PIN card shows, and what can be done with it. */
export function useAuthCard({ credentials, memberNumber, environment }: Member) {
  const env = getEnv(environment);
  const headers = withCredentials(createDefaultHeaders(), credentials);
  const { dna = '', isLoading: isRecognizing, error } = useDNA(headers, env);
  const [state, dispatch] = useReducer(genericReducer<CardState>, initial);

  /** Sends a request, and tells whether this has come of it. */
  const ask = async (wanted: CardAnswer['kind'], exchange: Promise<Exchange>): Promise<boolean> => {
    const answer = await readAnswer(await exchange);
    dispatch({ type: 'batch', payload: { isLoading: false, ...changesOf(answer) } });
    return answer.kind === wanted;
  };
  const wait = () => dispatch({ type: 'isLoading', payload: true });

  return {
    ...state,
    ...(error !== undefined && changesOf({ kind: 'failed' })),
    isRecognizing,
    daysToAnswer: env.INCIDENT_DAYS_WAIT_TIME,

    async onVisibilityRequest(): Promise<boolean> {
      if (state.pin) {
        dispatch({ type: 'isPinVisible', payload: !state.isPinVisible });
        return true;
      }
      wait();
      return ask('pin', validateDNA({ dna, memberNumber }, headers, env));
    },
    onTokenCompleted(code: string): Promise<boolean> {
      wait();
      const { transactionId } = state;
      return ask('pin', validateAuthCode({ code, memberNumber, transactionId }, headers, env));
    },
    /** Only where the device isn't trusted does another code go out. */
    onResendRequest: () => ask('challenge', validateDNA({ dna, memberNumber }, headers, env)),
    onIncidentRequest(): Promise<boolean> {
      wait();
      return ask('incident', requestIncidentCreation({ memberNumber }, headers, env));
    },
  };
}
