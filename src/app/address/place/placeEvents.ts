import { type SelectedAddress, SelectedAddressType } from '~/app/core/address';
import { ANALYTICS_STRINGS, sendEvent } from '~/app/core/analytics';

const send = (eventAction: string, eventLabel?: string) =>
  sendEvent(ANALYTICS_STRINGS.GLOBAL_ADDRESS.EVENT, {
    screenName: '/compra',
    eventCategory: 'home',
    eventAction,
    eventLabel,
  });

const choices = {
  [SelectedAddressType.USER_ADDRESS]: 'selecao_endereco_cadastrado',
  [SelectedAddressType.USER_LOCATION]: 'selecao_localizacao',
  [SelectedAddressType.ZIPCODE_SEARCH]: 'selecao_endereco_preenchimento_cep',
};

/** What analytics hears of the place where the customer wants to be served. */
export const placeEvents = {
  /** The customer wants to name a place, or another one than before. */
  asked: (hasPlace: boolean) => send('clicou', hasPlace ? 'alterar_cep' : 'inserir_cep'),
  chosen: ({ type, zipCode }: SelectedAddress) => send(choices[type], zipCode),
};
