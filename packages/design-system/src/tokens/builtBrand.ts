/*
 * Compares the app name in the Expo config; a missing config counts as not Calmitov.
 */
import Constants from 'expo-constants';

export const isCalmitov = Constants.expoConfig?.extra?.environment?.APP_NAME === 'CALMITOV';
