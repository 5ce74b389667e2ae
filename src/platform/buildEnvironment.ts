import Constants from 'expo-constants';
import type { BuildEnvironment } from '../../environment';

/** The settings that this build was made with. */
export const buildEnvironment: BuildEnvironment = Constants.expoConfig?.extra?.environment;
