import { render } from '@testing-library/react-native';
import axios, { type InternalAxiosRequestConfig } from 'axios';
import { createBackend } from '../../../backend/createBackend';
import { issueToken } from '../../../backend/tokens';
import { readBuildEnvironment } from '../../../environment';
import App from '../src';
import { lendPlatform, type Platform, type TextStore } from '../src/platform';
import { screenOptions } from '../src/routes/Routes';

// Else screens would still be moving after their test.
screenOptions.animation = 'none';

/** The local back end, inside the test's own process. It starts anew before every test. */
export const backend = createBackend();

const inMemory = (): TextStore & { clear(): void } => {
  const texts = new Map<string, string>();
  return {
    get: async key => texts.get(key),
    set: async (key, text) => void texts.set(key, text),
    remove: async key => void texts.delete(key),
    clear: () => texts.clear(),
  };
};

const store = inMemory();
const secrets = inMemory();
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
  const data = await answer.text();
  const isJson = answer.headers.get('content-type')?.includes('json');
  return {
    status: answer.status,
    statusText: '',
    data: isJson ? JSON.parse(data) : data,
    headers: {},
    config,
  };
}

export function lendTestPlatform(changes: Partial<Platform> = {}): void {
  lendPlatform({
    settings: readBuildEnvironment({}),
    store,
    secrets,
    WebView: () => null,
    onBackButton(listener) {
      backListeners.push(listener);
      return () => void backListeners.splice(backListeners.indexOf(listener), 1);
    },
    onScreenClosed() {},
    getFingerprint: async () => 'device',
    createId: () => 'install',
    getIpAddress: async () => '10.0.0.1',
    ...host,
    ...changes,
  });
}

beforeEach(() => {
  backend.reset();
  store.clear();
  secrets.clear();
  requests.length = 0;
  axios.defaults.adapter = send;
  lendTestPlatform();
});

/** Opens the programme as the shop does, for one of the local back end's customers. */
export function openProgramme(email: string, initialRoute?: string, initialRouteParams?: object) {
  const customer = backend.state.customers.find(({ user }) => user.email === email);
  if (!customer) throw new Error(`Nobody has the address ${email}`);
  const { id, cpf } = customer.user;
  return render(
    <App
      jwtToken={`Bearer ${issueToken('loyalty', String(id), 60_000)}`}
      memberNumber={cpf}
      partner="CT"
      environment="staging"
      onGoBack={host.onGoBack}
      analyticsZQFunction={host.analyticsZQFunction}
      initialRoute={initialRoute}
      initialRouteParams={initialRouteParams}
    />,
  );
}
