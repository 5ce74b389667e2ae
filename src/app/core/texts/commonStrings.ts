import { errors, general } from './groups/general';

export const commonStrings = { errors, general };

export type Strings = typeof commonStrings;
