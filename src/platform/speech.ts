import {
  type ExpoSpeechRecognitionErrorCode,
  ExpoSpeechRecognitionModule as recogniser,
} from 'expo-speech-recognition';

type Response = Awaited<ReturnType<typeof recogniser.getSpeechRecognizerPermissionsAsync>>;

/** Denied means that the customer may still be asked, blocked that only the phone's settings change it. */
export type PermissionAnswer = 'granted' | 'denied' | 'blocked' | 'unavailable';

export interface SpeechHandlers {
  /** What was said, once the speaker has paused. */
  onResult: (text: string) => void;
  /** Nothing can be heard: the recogniser is off. */
  onFailure: () => void;
}

export interface Listening {
  stop: () => void;
  /** Also forgets the handlers. */
  destroy: () => void;
}

function answerOf(response: Response): PermissionAnswer {
  if (response.granted) return 'granted';
  if (response.restricted) return 'unavailable';
  return response.canAskAgain ? 'denied' : 'blocked';
}

export const checkSpeechPermissions = async (): Promise<
  Record<'microphone' | 'recognition', PermissionAnswer>
> => {
  const [microphone, recognition] = await Promise.all([
    recogniser.getMicrophonePermissionsAsync(),
    recogniser.getSpeechRecognizerPermissionsAsync(),
  ]);
  return { microphone: answerOf(microphone), recognition: answerOf(recognition) };
};

export const requestMicrophone = async (): Promise<PermissionAnswer> =>
  answerOf(await recogniser.requestMicrophonePermissionsAsync());

export const requestRecognition = async (): Promise<PermissionAnswer> =>
  answerOf(await recogniser.requestSpeechRecognizerPermissionsAsync());

const silences: ExpoSpeechRecognitionErrorCode[] = ['no-speech', 'speech-timeout'];
/** The recogniser needs a moment before it can begin again. */
const PAUSE = 300;

/** Listens until something was said. */
export function listen(language: string, { onResult, onFailure }: SpeechHandlers): Listening {
  let isOver = false;
  let pause: ReturnType<typeof setTimeout> | undefined;
  const start = () => recogniser.start({ lang: language });
  const listeners = [
    recogniser.addListener('result', ({ isFinal, results }) => {
      const text = results[0]?.transcript;
      if (!isFinal || !text) return;
      isOver = true;
      onResult(text);
    }),
    recogniser.addListener('error', ({ error }) => {
      if (isOver || silences.includes(error)) return;
      isOver = true;
      onFailure();
    }),
    // Phones give up after some seconds of silence, customers don't.
    recogniser.addListener('end', () => {
      if (!isOver) pause = setTimeout(start, PAUSE);
    }),
  ];
  const stop = () => {
    isOver = true;
    clearTimeout(pause);
    recogniser.stop();
  };
  start();
  return {
    stop,
    destroy() {
      isOver = true;
      clearTimeout(pause);
      recogniser.abort();
      for (const listener of listeners) listener.remove();
    },
  };
}
