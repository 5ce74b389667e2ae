/*
 * Names the section ids, section types and offer types, and picks offers from a list by activation
 * or by type. Both filters return a new array with the same objects in it and leave the list they
 * were given as it is.
 */
import type { Offer } from './contracts';

/** The back end's ids of the sections. */
export enum OfferSectionIdType {
  SUPER_OFFERS = 27,
  FOR_YOU = 28,
  SUGGESTIONS_FOR_YOU = 29,
}

/**
 * Names and values differ: `HIGHLIGHTED` is 'EM_DESTAQUE' at run time, so a raw type has to be
 * compared with the values.
 */
export enum OfferSectionType {
  UNKNOWN = 'UNKNOWN',
  HIGHLIGHTED = 'EM_DESTAQUE',
  PERSONALIZED_OFFERS = 'OFERTAS_PERSONALIZADAS',
  YOU_MIGHT_LIKE = 'O_QUE_VOCE_PODE_GOSTAR',
}

/** What an offer gives, and for what. */
export enum OfferType {
  UNKNOWN = 'UNKNOWN',
  LMPM_GRM_PORCENTAGEM = 'LMPM_GRM_PORCENTAGEM',
  COMBINADA_ITEM_PORCENTAGEM = 'COMBINADA_ITEM_PORCENTAGEM',
  MARCA_PORCENTAGEM = 'MARCA_PORCENTAGEM',
  ITEM_PORCENTAGEM = 'ITEM_PORCENTAGEM',
  GRM_PORCENTAGEM = 'GRM_PORCENTAGEM',
  LMPM_ITEM_PORCENTAGEM = 'LMPM_ITEM_PORCENTAGEM',
  COMBINADA_GRM_PORCENTAGEM = 'COMBINADA_GRM_PORCENTAGEM',
  DE_POR = 'DE_POR',
  LMPM_GRM_VALOR = 'LMPM_GRM_VALOR',
  COMBINADA_ITEM_VALOR = 'COMBINADA_ITEM_VALOR',
  LMPM_ITEM_VALOR = 'LMPM_ITEM_VALOR',
  COMBINADA_GRM_VALOR = 'COMBINADA_GRM_VALOR',
  GANHOU_ITEM = 'GANHOU_ITEM',
  GANHOU_VALOR = 'GANHOU_VALOR',
  GASTE_E_GANHE_ITEM = 'GASTE_E_GANHE_ITEM',
  GASTE_E_GANHE_VALOR = 'GASTE_E_GANHE_VALOR',
}

/** Picks offers, in their order. */
export class OfferFilters {
  /**
   * Takes anything with the flag, not just an `Offer`. `null` and a missing flag count as not
   * activated.
   */
  filterActivatedOffers = <Entry extends { isActivated?: boolean | null }>(
    offers: readonly Entry[],
  ): Entry[] => offers.filter(({ isActivated }) => isActivated);

  /**
   * The comparison is exact, including case, and an empty `types` gives an empty list.
   */
  filterByType = (offers: readonly Offer[], types: readonly string[]): Offer[] =>
    offers.filter(({ type }) => types.includes(type));
}
