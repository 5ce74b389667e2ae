/*
 * Gathers what is known about a search in one object shared by the whole module, and sends it as
 * an analytics event on request. Values stay there after sending, so a later event repeats what
 * nobody has overwritten.
 */
import { tagifyMiddleware, tagifyOptions } from '../analytics';
import { captureException } from '../logging';
import { validString } from '../validation';

interface SearchEventOptions {
  screen_name: string;
  search_term: string;
  /** How the search started. */
  search_category: string;
}

const searchEventOptions = {
  screen_name: '',
  search_term: '',
  search_category: '',
  event_source: 'sdk-firebase-migracao',
};

/** Notes how a search started; the screen that shows its outcome sends the event. */
export function setSearchEventOptions(options: Partial<SearchEventOptions>, takesScreenName = true): void {
  const screen_name = validString({ value: tagifyOptions.eventScreen, isScreenName: true });
  // The current screen comes last and so wins over a `screen_name` in the options; with
  // `takesScreenName` false, `Object.assign` skips the `false`.
  Object.assign(searchEventOptions, options, takesScreenName && { screen_name });
}

export function sendSearchEvent(options: Partial<SearchEventOptions> = {}): void {
  try {
    tagifyMiddleware('search', { ...searchEventOptions, ...options });
  } catch (error) {
    captureException(error);
  }
}
