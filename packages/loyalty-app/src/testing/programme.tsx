import { act, render, waitFor } from '@testing-library/react-native';
import axios, { type InternalAxiosRequestConfig } from 'axios';
import { type ReactNode, useImperativeHandle } from 'react';
import { type Backend, createBackend } from '../../../../backend/createBackend';
import { issueToken } from '../../../../backend/tokens';
import { readBuildEnvironment } from '../../../../environment';
import type { Challenge } from '../core/hostKits';
import { navigationRef, reset } from '../core/navigation';
import { lendPlatform, type Platform, type TextStore } from '../platform';
import { AppProvider } from '../providers/AppProvider';
import { App } from '../root/App';
import { ParamsController } from '../root/ParamsController';
import { screenOptions } from '../routes/screenOptions';

// Else screens would still be moving after their test.
screenOptions.animation = 'none';

/** The local back end, inside the test's own process. It starts anew before every test. */
export const backend: Backend = createBackend();

export const caetano = '27182818205';
export const teodoro = '31622776631';

const texts = new Map<string, string>();
const store: TextStore = {
  get: async key => texts.get(key),
  set: async (key, text) => void texts.set(key, text),
  remove: async key => void texts.delete(key),
};

const backListeners: (() => boolean)[] = [];

/** What the programme has told whoever shows it. */
export const host = {
  onGoBack: jest.fn(),
  onTokenRefused: jest.fn(),
  reportAnalytics: jest.fn(),
  reportCrash: jest.fn(),
  analyticsZQFunction: jest.fn(),
};

/** Android's back button, or a browser's Escape key. */
export const pressBack = () => backListeners.findLast(listener => listener());

/** What the programme was asked, such as "GET members/27182818205", with the headers. */
export const requests: { asked: string; headers: Record<string, unknown>; body?: unknown }[] = [];

/** What the answers lack from now on: records have gaps. */
let gap: RegExp | undefined;
export const leaveOut = (part?: RegExp): void => {
  gap = part;
};

async function send(config: InternalAxiosRequestConfig) {
  const { method = 'get', url = '', params, data: body } = config;
  const headers = { ...config.headers };
  requests.push({
    asked: `${method.toUpperCase()} ${url.replace(/^.*?\/(zolt|v1|v5)\//, '')}`,
    headers,
    body,
  });
  const query = params ? `?${new URLSearchParams(params)}` : '';
  const answer = await backend.fetch(url + query, { method, headers: headers as never, body });
  const text = await answer.text();
  const data = gap ? text.replace(gap, '') : text;
  return { status: answer.status, statusText: '', data, headers: Object.fromEntries(answer.headers), config };
}

export function lendTestPlatform(changes: Partial<Platform> = {}): void {
  lendPlatform({
    settings: readBuildEnvironment({}),
    store,
    secrets: store,
    WebView: () => null,
    onBackButton(listener) {
      backListeners.push(listener);
      return () => void backListeners.splice(backListeners.indexOf(listener), 1);
    },
    onScreens: () => {},
    getFingerprint: async () => 'fingerprint',
    createId: () => crypto.randomUUID(),
    getIpAddress: async () => '192.0.2.10',
    isConnected: async () => true,
    onConnectivityChange: () => () => {},
    ...host,
    ...changes,
  });
}

beforeEach(() => {
  backend.reset();
  texts.clear();
  requests.length = 0;
  leaveOut();
  for (const told of Object.values(host)) told.mockClear();
  axios.defaults.adapter = send;
  lendTestPlatform();
});

function tokenOf(cpf: string): string {
  const customer = backend.state.customers.find(({ user }) => user.cpf === cpf);
  return issueToken('loyalty', String(customer?.user.id), 3_600_000);
}

/** Opens the programme as the shop does, at any of its screens. */
export const openProgramme = (cpf = caetano, initialRoute?: string, initialRouteParams?: object) =>
  render(
    <App
      jwtToken={`Bearer ${tokenOf(cpf)}`}
      memberNumber={cpf}
      partner="CT"
      environment="staging"
      onGoBack={host.onGoBack}
      analyticsZQFunction={host.analyticsZQFunction}
      initialRoute={initialRoute}
      initialRouteParams={initialRouteParams}
    />,
  );

/** Starts the programme's own app, as this phone remembers it. */
export async function startOwnApp(signInPages?: Platform['signInPages']) {
  lendTestPlatform({ settings: { ...readBuildEnvironment({}), DIST: 'app' }, signInPages });
  const view = await render(
    <AppProvider>
      <App environment="staging" onGoBack={host.onGoBack} Recaptcha={Recaptcha} />
    </AppProvider>,
  );
  await waitFor(() => expect(navigationRef.isReady()).toBe(true));
  return view;
}

/** Takes everybody for a person. */
const Recaptcha: Challenge = ({ ref, onVerify }) => {
  useImperativeHandle(ref, () => ({ open: () => onVerify('a person') }));
  return null;
};

/** Opens a screen of the programme's own app, over its home, for a member who has signed in on this phone. */
export async function openOwnApp(screen: string, params?: object, cpf = caetano) {
  texts.set('@accessTokenSec4u', tokenOf(cpf));
  texts.set('@memberNumber', cpf);
  const view = await startOwnApp();
  await act(async () => reset({ index: 1, routes: [{ name: 'Home' }, { name: screen, params }] }));
  return view;
}

/** Waits for a screen, and until it has come to rest. "Home" is that of both apps. */
export async function arriveAt(name: string): Promise<void> {
  const current = () => navigationRef.getCurrentRoute()?.name.replace('HomePage', 'Home');
  await waitFor(() => expect(current()).toBe(name), { timeout: 3000 });
  await act(async () => new Promise(resolve => setTimeout(resolve, 0)));
}

const inProgramme = (children: ReactNode, cpf: string) => (
  <AppProvider>
    <ParamsController jwtToken={tokenOf(cpf)} member={cpf} partner="CT" environment="staging" />
    {children}
  </AppProvider>
);

/** Draws a part of the programme for a member, within all that its screens share. */
export async function renderInProgramme(element: ReactNode, cpf = caetano) {
  const view = await render(inProgramme(element, cpf));
  return {
    ...view,
    /** The same, for somebody else on the same phone */
    changeMember: (other: string) => view.rerender(inProgramme(element, other)),
  };
}

interface ProbeProps<Value> {
  useValue: () => Value;
  result: { current: Value };
}

function Probe<Value>({ useValue, result }: ProbeProps<Value>) {
  result.current = useValue();
  return null;
}

/** What a hook of the programme's gives, as it is now */
export async function renderProgrammeHook<Value>(useValue: () => Value, cpf = caetano) {
  const result = {} as { current: Value };
  const probe = <Probe useValue={useValue} result={result} />;
  return { result, ...(await renderInProgramme(probe, cpf)) };
}
