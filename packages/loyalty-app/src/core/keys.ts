/** Noted once somebody has passed the introduction on this device. */
export const firstAccessKey = '@FIRST_ACCESS';
/** Noted once the guided tour was finished or skipped, in the programme's own app and inside a shop. */
export const tourKey = '@TOUR';
export const tourKeyEmbedded = '@TOUR_EMBEDDED';
/** Goes on with the number of a member who has accepted Kepcoin's terms: several may use one phone. */
export const kepCoinAgreeTermsOfUseKey = '@AGREE_KEP_COIN_TERMS_OF_USE_';
