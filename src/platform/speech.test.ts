const mockHandlers = new Map<string, (event?: unknown) => void>();
const mockRecogniser = {
  start: jest.fn(),
  stop: jest.fn(),
  abort: jest.fn(),
  addListener: (name: string, handle: () => void) => {
    mockHandlers.set(name, handle);
    return { remove: () => mockHandlers.delete(name) };
  },
};
jest.mock('expo-speech-recognition', () => ({ ExpoSpeechRecognitionModule: mockRecogniser }));

const { listen } = require('./speech') as typeof import('./speech');
const tell = (name: string, event?: unknown) => mockHandlers.get(name)?.(event);

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

test("silence doesn't end the listening, but a result, a failure and its owner do", () => {
  const hears = { onResult: jest.fn(), onFailure: jest.fn() };
  const endAnd = (start: number) => {
    tell('end');
    jest.advanceTimersByTime(1000);
    expect(mockRecogniser.start).toHaveBeenCalledTimes(start);
  };
  const listening = listen('pt-BR', hears);
  tell('error', { error: 'no-speech' });
  endAnd(2);
  tell('result', { isFinal: false, results: [{ transcript: 'dipi' }] });
  endAnd(3);
  tell('result', { isFinal: true, results: [{ transcript: 'dipirona' }, { transcript: 'de pirona' }] });
  endAnd(3);
  expect(hears.onResult.mock.calls).toEqual([['dipirona']]);

  listen('pt-BR', hears);
  tell('error', { error: 'network' });
  endAnd(4);
  expect(hears.onFailure).toHaveBeenCalledTimes(1);

  listening.destroy();
  expect(mockRecogniser.abort).toHaveBeenCalledTimes(1);
});
