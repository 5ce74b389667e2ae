import { isStandAlone } from './settings';
import { type Storage, storage } from './storage';

export const tourKey = '@TOUR';
export const tourKeyEmbedded = '@TOUR_EMBEDDED';

/** Notes that the member has seen or skipped the guided tour. */
export const tourStorage = (): Storage => storage(isStandAlone() ? tourKey : tourKeyEmbedded);
