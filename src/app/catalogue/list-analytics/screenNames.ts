import { removeSpecialCaracters } from '~/app/core/format';

/** Kinds of personalised offers, by the number that leads an offer's code. */
export enum ZIVO_TYPE {
  KILLER = 27,
  RELATIONSHIP = 3,
  PEOPLE_LIKE_ME = 5,
}

const offerPaths: Record<number, string> = {
  [ZIVO_TYPE.RELATIONSHIP]: '/pra_voce',
  [ZIVO_TYPE.PEOPLE_LIKE_ME]: '/sugestoes_pra_voce',
  [ZIVO_TYPE.KILLER]: '/super_ofertas',
};

/** The screen of an offer's products, by the offer's code. */
export function getOfferScreenName(zivoCode?: string | null): string {
  const kind = Number.parseInt(zivoCode?.split('_')[0] ?? '', 10);
  return `/ofertas${offerPaths[kind] ?? ''}/detalhe_oferta`;
}

/** A category's name as part of a screen name: "Saúde e Bem-estar" is "saude_e_bemestar". */
export const toCategorySlug = (name: string) => removeSpecialCaracters(name.toLowerCase());

/** The screen of a search's results, or of a category's products. */
export const getResultsScreenName = (categoryName?: string) =>
  categoryName ? `/categoria/${toCategorySlug(categoryName)}` : '/busca';
