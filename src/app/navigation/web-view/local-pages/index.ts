import { type HelpPageKey, Localized } from '~/app/core/texts';
import type { AppTheme } from '~/app/core/theme';
import type { LocalPage } from './LocalPage';
import * as legal from './legal';
import * as programmes from './programmes';
import { renderLocalPage } from './renderLocalPage';
import * as shopping from './shopping';

const pages: Record<HelpPageKey, LocalPage> = { ...shopping, ...programmes, ...legal };

/** The text of one of the app's own web pages, found by its file name. */
export function localPage(fileName: string, brand: string, theme: AppTheme): string | undefined {
  const { help } = Localized.htmls;
  const key = (Object.keys(help) as HelpPageKey[]).find(each => help[each] === fileName);
  return key && renderLocalPage(pages[key](brand), theme);
}
