import { act, screen, waitFor } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { FlashMessageService } from '~/app/core/messages';
import { Navigation } from '~/app/core/navigation';
import * as speech from '~/platform/speech';
import { renderComponent } from '~/testing/renderComponent';
import { SearchVoice } from './SearchVoice';

jest.mock('~/platform/speech', () => ({
  checkSpeechPermissions: jest.fn(),
  requestMicrophone: jest.fn(),
  requestRecognition: jest.fn(),
  listen: jest.fn(),
}));
const { checkSpeechPermissions, requestMicrophone, requestRecognition, listen } = jest.mocked(speech);

const onClose = jest.fn();
const show = jest.spyOn(FlashMessageService, 'show').mockReturnValue(undefined);
const listening = { stop: jest.fn(), destroy: jest.fn() };
beforeEach(() => {
  jest.clearAllMocks();
  listen.mockReturnValue(listening);
});

const messages = () => show.mock.calls.map(([{ message }]) => message);
const MICROPHONE = expect.stringMatching(/ o microfone$/);
const RECOGNITION = expect.stringMatching(/ o reconhecimento de voz$/);

type Answer = speech.PermissionAnswer;
interface Case {
  before: [microphone: Answer, recognition: Answer];
  answers?: [microphone?: Answer, recognition?: Answer];
  listens?: boolean;
  told?: unknown[];
}

test.each<Case>([
  { before: ['granted', 'granted'], listens: true },
  { before: ['denied', 'denied'], answers: ['granted', 'granted'], listens: true },
  { before: ['denied', 'granted'], answers: ['blocked'], told: [MICROPHONE] },
  { before: ['denied', 'granted'], answers: ['denied'] },
  { before: ['blocked', 'blocked'], told: [MICROPHONE] },
  { before: ['unavailable', 'granted'], told: [MICROPHONE] },
  { before: ['denied', 'blocked'], answers: ['blocked'], told: [RECOGNITION, MICROPHONE] },
  { before: ['granted', 'unavailable'] },
])('on an iPhone: %j', async ({ before, answers = [], listens = false, told = [] }) => {
  checkSpeechPermissions.mockResolvedValue({ microphone: before[0], recognition: before[1] });
  requestMicrophone.mockResolvedValue(answers[0] ?? 'denied');
  requestRecognition.mockResolvedValue(answers[1] ?? 'denied');
  await renderComponent(<SearchVoice onClose={onClose} />);
  await waitFor(() =>
    expect(screen.queryByText(/Diga o nome/) !== null || onClose.mock.calls.length > 0).toBe(true),
  );
  expect(screen.queryByText(/Diga o nome/) !== null).toBe(listens);
  expect(onClose).toHaveBeenCalledTimes(listens ? 0 : 1);
  expect(messages()).toEqual(told);
});

test.each<[Answer[], boolean, unknown[]]>([
  [['granted'], true, []],
  [['denied', 'granted'], true, []],
  [['denied', 'denied'], false, []],
  [['denied', 'blocked'], false, [MICROPHONE]],
  [['blocked'], false, [MICROPHONE]],
])('on Android the answers %j', async (answers, listens, told) => {
  const system = jest.replaceProperty(Platform, 'OS', 'android');
  for (const answer of answers) requestMicrophone.mockResolvedValueOnce(answer);
  await renderComponent(<SearchVoice onClose={onClose} />);
  await waitFor(() => expect(requestMicrophone).toHaveBeenCalledTimes(answers.length));
  await waitFor(() => expect(screen.queryByText(/Diga o nome/) !== null).toBe(listens));
  expect(onClose).toHaveBeenCalledTimes(listens ? 0 : 1);
  expect(messages()).toEqual(told);
  system.restore();
});

describe('while it listens', () => {
  const push = jest.spyOn(Navigation, 'push').mockImplementation();
  const pass = (time: number) => act(async () => jest.advanceTimersByTime(time));
  const say = (text: string) => act(async () => listen.mock.lastCall?.[1].onResult(text));
  beforeEach(async () => {
    jest.useFakeTimers();
    checkSpeechPermissions.mockResolvedValue({ microphone: 'granted', recognition: 'granted' });
  });
  afterEach(() => jest.useRealTimers());

  test('it shows what it heard, stops, and searches for it', async () => {
    await renderComponent(<SearchVoice onClose={onClose} />);
    await pass(999);
    expect(listen).not.toHaveBeenCalled();
    await pass(1);
    expect(listen).toHaveBeenCalledWith('pt-BR', expect.anything());
    await pass(20_000);
    await say('dipirona');
    expect(screen.getByText('dipirona')).toBeOnTheScreen();
    await pass(2000);
    expect(listening.stop).toHaveBeenCalledTimes(1);
    await pass(2999);
    expect(push).not.toHaveBeenCalled();
    await pass(1);
    expect(onClose).toHaveBeenCalledTimes(1);
    expect(push).toHaveBeenCalledWith('SearchResultsPage', { term: 'dipirona', isVoiceSearch: true });
  });

  test.each([500, 1500, 4000])('closed after %i ms it neither listens on nor searches', async time => {
    const { unmount } = await renderComponent(<SearchVoice onClose={onClose} />);
    await pass(time);
    const wasListening = listen.mock.calls.length;
    if (wasListening) await say('dipirona');
    await unmount();
    await pass(10_000);
    expect(listening.destroy).toHaveBeenCalledTimes(wasListening);
    expect(listen).toHaveBeenCalledTimes(wasListening);
    expect(push).not.toHaveBeenCalled();
  });
});
