/** The brands' apps in the App Store. */
export const CALMIQUOR_APP_ID = '1000000001';
export const CALMITOV_APP_ID = '1000000002';
