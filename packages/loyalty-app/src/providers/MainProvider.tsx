import { useState } from 'react';
import { apiClient, cardGatewayClient, cartClient, cryptoCatalogClient, cryptoClient } from '../core/clients';
import {
  BASE_URL,
  BASE_URL_KEP_CATALOG,
  BASE_URL_KEP_COIN,
  BASE_URL_NOT_LOGGED,
  getKepCoinOcpApimSubscriptionKey,
  getSubscriptionKey,
  partnerInitials,
  toBearer,
} from '../core/settings';
import { platform } from '../platform';
import { setMember } from '../store/setMember';
import { useAuth } from './AuthProvider';
import { createProvider } from './createProvider';

function useMainValue() {
  const { memberNumber, accessTokenSec4u, isLogged } = useAuth();
  const [memberNumberContext, setMemberNumberContext] = useState('');

  /** Tells the clients where to ask, and in whose name. */
  function applyConfig(jwtToken = '', partner = '', environment = '', member = ''): void {
    const isOwnApp = partner === partnerInitials.ZOLT;
    const current = isOwnApp ? memberNumber : member;
    setMember(current);
    setMemberNumberContext(current);

    const isVisitor = isOwnApp && (!accessTokenSec4u || isLogged === false);
    const baseURL = (isVisitor ? BASE_URL_NOT_LOGGED : BASE_URL)[environment] ?? '';
    const Authorization = toBearer(isOwnApp ? accessTokenSec4u : jwtToken);
    const programme = { 'Ocp-Apim-Subscription-Key': getSubscriptionKey(), OriginApp: partner };
    const crypto = {
      'Ocp-Apim-Subscription-Key': getKepCoinOcpApimSubscriptionKey(),
      'Content-Type': 'application/json',
      OriginApp: partner,
      Authorization,
    };
    const defaults = [
      [apiClient, baseURL, { ...programme, Authorization }],
      [cartClient, baseURL, programme],
      [cryptoClient, BASE_URL_KEP_COIN[environment], crypto],
      [cryptoCatalogClient, BASE_URL_KEP_CATALOG[environment], crypto],
      [
        cardGatewayClient,
        `${platform().settings.ZOLT_CARD_GATEWAY_URL}core/v5/`,
        { 'Content-Type': 'application/json' },
      ],
    ] as const;
    for (const [client, address = '', headers] of defaults) {
      client.defaults.baseURL = address;
      Object.assign(client.defaults.headers, headers);
    }
  }

  return { memberNumberContext, applyConfig };
}

/** `MainContext` holds the member number that the paths of members begin with. */
export const [MainProvider, useMain, MainContext] = createProvider(useMainValue);
