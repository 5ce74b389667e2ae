import * as analytics from '~/platform/analytics';
import { validString } from '../validation';

interface TagifyOptions {
  /** Path of the screen in front. */
  eventScreen: string;
  itemListNameEventSearch?: string;
}

export const tagifyOptions: TagifyOptions = { eventScreen: '' };

export function setTagifyOptions(change: Partial<TagifyOptions>): void {
  Object.assign(tagifyOptions, change);
}

/** Sends a commerce event as it is, with the name of the screen in front. */
export function tagifyMiddleware(eventName: string, params?: object): void {
  const screen_name = validString({ value: tagifyOptions.eventScreen, isScreenName: true });
  analytics.logEvent(eventName, { screen_name, ...params });
}
