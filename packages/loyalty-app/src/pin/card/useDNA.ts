import { useEffect, useEffectEvent, useState } from 'react';
import { platform } from '../../platform';
import { find } from '../../providers/apiConfig';
import { type CardEnvironment, getEnv } from './environment';
import {
  type CardAnswer,
  type Credentials,
  createDefaultHeaders,
  getZoltConfigs,
  type HeaderSet,
  readAnswer,
  validateDNA,
  withCredentials,
} from './service';

/** The fingerprint's key is one of the programme's settings. */
async function findFingerprint(headers: HeaderSet, env?: CardEnvironment): Promise<string> {
  const [response, error] = await getZoltConfigs(headers, env);
  if (!response?.ok)
    throw error ?? new Error(`The programme's settings were answered with ${response?.status}`);
  const { appConfiguration } = Object(await response.json());
  return platform().getFingerprint(find(appConfiguration, 'sec4uSdkSecretKey', 'key'));
}

/** What tells this device from others. */
export const getDNA = (credentials: Credentials, env?: CardEnvironment): Promise<string> =>
  findFingerprint(withCredentials(createDefaultHeaders(), credentials), env);

interface Asker {
  credentials: Credentials;
  memberNumber: string;
  environment?: string;
  /** Stands in for the device's own fingerprint. */
  dna?: string;
}

/** Asks for the PIN from this device. One that isn't trusted has a code sent. */
export async function askFromDevice({
  credentials,
  memberNumber,
  environment,
  dna,
}: Asker): Promise<CardAnswer> {
  const env = getEnv(environment);
  const headers = withCredentials(createDefaultHeaders(), credentials);
  try {
    const fingerprint = dna ?? (await getDNA(credentials, env));
    return await readAnswer(await validateDNA({ dna: fingerprint, memberNumber }, headers, env));
  } catch {
    return { kind: 'failed' };
  }
}

interface Fingerprint {
  dna?: string;
  isLoading: boolean;
  error?: unknown;
}

/** The same, asked for once, when a component is first shown. */
export function useDNA(headers: HeaderSet, env?: CardEnvironment): Fingerprint {
  const [fingerprint, setFingerprint] = useState<Fingerprint>({ isLoading: true });
  const begin = useEffectEvent(() =>
    findFingerprint(headers, env).then(
      dna => setFingerprint({ dna, isLoading: false }),
      error => setFingerprint({ error, isLoading: false }),
    ),
  );
  useEffect(() => void begin(), []);
  return fingerprint;
}
