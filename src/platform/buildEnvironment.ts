import Constants from 'expo-constants';
import type { BuildEnvironment } from '../../environment';

function withOrigin(settings: BuildEnvironment): BuildEnvironment {
  const origin = globalThis.location?.origin ?? '';
  const entries = Object.entries(settings).map(([key, value]) => [key, value.replace(/^\{origin\}/, origin)]);
  return Object.fromEntries(entries);
}

/** The settings that this build was made with. */
export const buildEnvironment = withOrigin(Constants.expoConfig?.extra?.environment);
