import type { Listening, PermissionAnswer, SpeechHandlers } from './speech';

interface BrowserRecogniser extends EventTarget {
  lang: string;
  start(): void;
  stop(): void;
  abort(): void;
}
type ResultEvent = Event & { results: SpeechRecognitionResultList };
type ErrorEvent = Event & { error: string };

const findRecogniser = (): (new () => BrowserRecogniser) | undefined => {
  const browser = globalThis as unknown as Record<string, new () => BrowserRecogniser>;
  return browser.SpeechRecognition ?? browser.webkitSpeechRecognition;
};

const answers: Record<PermissionState, PermissionAnswer> = {
  granted: 'granted',
  prompt: 'denied',
  denied: 'blocked',
};

/** A browser without a recogniser won't get one by being asked. */
const recognition = (): PermissionAnswer => (findRecogniser() ? 'granted' : 'blocked');

export async function checkSpeechPermissions() {
  let microphone: PermissionAnswer = 'denied';
  try {
    const devices = await navigator.mediaDevices.enumerateDevices();
    if (!devices.some(({ kind }) => kind === 'audioinput')) {
      return { microphone: 'unavailable', recognition: recognition() } as const;
    }
    const { state } = await navigator.permissions.query({ name: 'microphone' as PermissionName });
    microphone = answers[state];
  } catch {
    // Not every browser tells before it is asked for the microphone itself.
  }
  return { microphone, recognition: recognition() };
}

export async function requestMicrophone(): Promise<PermissionAnswer> {
  try {
    const stream = await navigator.mediaDevices.getUserMedia({ audio: true });
    for (const track of stream.getTracks()) track.stop();
    return 'granted';
  } catch (error) {
    return (error as DOMException).name === 'NotAllowedError' ? 'blocked' : 'unavailable';
  }
}

export const requestRecognition = async (): Promise<PermissionAnswer> => recognition();

/** Listens until something was said. */
export function listen(language: string, { onResult, onFailure }: SpeechHandlers): Listening {
  const Recogniser = findRecogniser();
  if (!Recogniser) throw new Error('This browser recognises no speech');
  const recogniser = new Recogniser();
  recogniser.lang = language;
  let isOver = false;
  const on = <Name extends Event>(name: string, handle: (event: Name) => void) =>
    recogniser.addEventListener(name, event => {
      if (!isOver) handle(event as Name);
    });
  on<ResultEvent>('result', ({ results }) => {
    const text = results[results.length - 1]?.[0]?.transcript;
    if (!text) return;
    isOver = true;
    onResult(text);
  });
  on<ErrorEvent>('error', ({ error }) => {
    if (error === 'no-speech') return;
    isOver = true;
    onFailure();
  });
  // Browsers give up after some seconds of silence, customers don't.
  on('end', () => recogniser.start());
  recogniser.start();
  return {
    stop() {
      isOver = true;
      recogniser.stop();
    },
    destroy() {
      isOver = true;
      recogniser.abort();
    },
  };
}
