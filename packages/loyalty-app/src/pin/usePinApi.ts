import { createHttpClientApi } from '../core/createHttpClientApi';
import type { RestClient } from '../core/RestClient';
import { BASE_URL_PIN, getPINOcpApimSubscriptionKey, toBearer } from '../core/settings';
import { platform } from '../platform';
import { useParams } from '../providers/ParamsProvider';

/** The service that keeps the PINs, asked in the member's name. */
export function usePinApi(): RestClient {
  const { partner, jwtToken } = useParams();
  return createHttpClientApi({
    baseURL: BASE_URL_PIN[platform().settings.ENV],
    apimKey: getPINOcpApimSubscriptionKey(),
    // The programme's own app adds the member's token by itself.
    authorizationToken: jwtToken && toBearer(jwtToken),
    timeout: 0,
    partner,
  });
}
