import { render } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { type Backend, createBackend } from '../../../../backend/createBackend';
import { issueToken } from '../../../../backend/tokens';
import { readBuildEnvironment } from '../../../../environment';
import { lendPlatform, type TextStore } from '../platform';
import { AppProvider } from '../providers/AppProvider';
import { ParamsController } from '../root/ParamsController';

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

beforeEach(() => {
  backend.reset();
  texts.clear();
  globalThis.fetch = backend.fetch as typeof fetch;
  lendPlatform({
    settings: readBuildEnvironment({}),
    store,
    secrets: store,
    WebView: () => null,
    onBackButton: () => () => {},
    onScreenClosed: () => {},
    getFingerprint: async () => 'fingerprint',
    createId: () => crypto.randomUUID(),
    getIpAddress: async () => '192.0.2.10',
    onTokenRefused: () => {},
    reportAnalytics: () => {},
    reportCrash: () => {},
  });
});

function inProgramme(children: ReactNode, cpf: string) {
  const customer = backend.state.customers.find(({ user }) => user.cpf === cpf);
  const token = issueToken('loyalty', String(customer?.user.id), 3_600_000);
  return (
    <AppProvider>
      <ParamsController jwtToken={token} member={cpf} partner="CT" environment="staging" />
      {children}
    </AppProvider>
  );
}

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
