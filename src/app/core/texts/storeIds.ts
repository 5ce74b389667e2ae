import { buildEnvironment } from '~/platform/buildEnvironment';

/** The brands' apps in the App Store. */
export const { CALMIQUOR_APP_ID, CALMITOV_APP_ID } = buildEnvironment;
