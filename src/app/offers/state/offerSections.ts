import { isForWholePurchase } from '@zq-bc-coupon/business-impl/contracts';
import type { QueryData } from '~/app/core/graphql';
import { Localized } from '~/app/core/texts';

type AnsweredSection = NonNullable<QueryData<'list-zivo'>['zivoSections']>[number];
type AnsweredZivo = NonNullable<AnsweredSection['zivoList']>[number];

/** A personalised offer. One without a code stands for those that wait for the customer's consent. */
export interface Zivo extends Partial<AnsweredZivo> {
  /** Of its section, in analytics. */
  screenName?: string;
}

export interface ZivoSection extends Omit<AnsweredSection, 'zivoList'> {
  zivoList: readonly Zivo[];
}

/** What stands side by side on the offers page. */
export interface ZivoCardRow {
  items: readonly Zivo[];
  /** Its one card takes the whole width. */
  isCardApart: boolean;
  isVertical: boolean;
}

export interface FormattedZivoSection {
  title?: string;
  subtitle: string;
  /** Its place among all sections that the back end sent. */
  index: number;
  data: readonly ZivoCardRow[];
}

/** The back end's ids of the sections. */
export enum ZivoSectionIdType {
  PRA_VOCE = 28,
  SUGESTOES_PRA_VOCE = 29,
}

const texts = () => Localized.strings.zivo;

function displayTitle(title: string): string | undefined {
  const { sections, newSections } = texts();
  const { personalizedZivo, highlighted, mightLike } = sections.titles;
  const { forYou, superOffers, suggestionsForYou } = newSections.titles;
  const titles: Record<string, string> = {
    [personalizedZivo]: forYou,
    [highlighted]: superOffers,
    [mightLike]: suggestionsForYou,
  };
  return titles[title];
}

export const isSuggestions = (title?: string) => title === texts().newSections.titles.suggestionsForYou;

/** Customers with offers of their own are told that the suggestions come from the same source. */
function subtitleOf(title: string | undefined, agreement: boolean, hasOwnFirst: boolean): string {
  const { titles, subtitles } = texts().newSections;
  switch (title) {
    case titles.forYou:
      return subtitles.forYou;
    case titles.superOffers:
      return subtitles.superOffers;
    case titles.suggestionsForYou:
      if (!agreement) return subtitles.suggestionsForYouBlock;
      return hasOwnFirst ? subtitles.suggestionsForYouDH : subtitles.suggestionsForYouDontDH;
    default:
      return '';
  }
}

function withScreenName(title: string | undefined, zivoList: readonly Zivo[], agreement: boolean): Zivo[] {
  const screenName = `/${(title ?? '').toLowerCase().replaceAll(' ', '_')}`;
  const isLocked = isSuggestions(title) && !agreement;
  const shown = isLocked ? [zivoList[0] ?? {}] : zivoList;
  return shown.map(zivo => ({ ...zivo, screenName }));
}

/** Two cards a row, save those that take a whole one: coupons for all purchases, and what asks for the consent. */
export function toCardRows(
  zivoList: readonly Zivo[],
  { isLocked = false, isVertical = true } = {},
): ZivoCardRow[] {
  const isApart = ({ type }: Zivo) =>
    isLocked || (Boolean(type) && isForWholePurchase({ type: Number(type) }));
  const rows: ZivoCardRow[] = [];
  for (let place = 0; place < zivoList.length; ) {
    const isCardApart = isApart(zivoList[place] ?? {});
    const items = zivoList.slice(place, place + (isCardApart || !isVertical ? 1 : 2));
    rows.push({ items, isCardApart, isVertical });
    place += items.length;
  }
  return rows;
}

/** The sections as the offers page lists them. Without the customer's consent there are none of their own. */
export function formatSections(sections: readonly ZivoSection[]): FormattedZivoSection[] {
  const [first] = sections;
  if (!first) return [];
  const agreement = Boolean(first.agreement);
  const { forYou } = texts().newSections.titles;
  const hasOwnFirst = displayTitle(first.title) === forYou;
  return sections.flatMap((section, index) => {
    const title = displayTitle(section.title);
    if (title === forYou && !agreement) return [];
    const data = toCardRows(withScreenName(title, section.zivoList, agreement), {
      isLocked: isSuggestions(title) && !agreement,
    });
    return [{ title, subtitle: subtitleOf(title, agreement, hasOwnFirst), index, data }];
  });
}
