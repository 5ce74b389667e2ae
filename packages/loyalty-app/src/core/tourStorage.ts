import { tourKey, tourKeyEmbedded } from './keys';
import { isStandAlone } from './settings';
import { type Storage, storage } from './storage';

/** Notes that the member has seen or skipped the guided tour. */
export const tourStorage = (): Storage => storage(isStandAlone() ? tourKey : tourKeyEmbedded);
