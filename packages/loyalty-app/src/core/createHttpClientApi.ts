import { memberHeaders, onMemberRefused } from './clients';
import { RestClient } from './RestClient';

interface ClientSettings {
  baseURL?: string;
  apimKey?: string;
  /** For the app inside a shop; the programme's own knows the member's. */
  authorizationToken?: string;
  partner?: string;
  /** In milliseconds; 0 waits as long as it takes. */
  timeout?: number;
  contentType?: string;
}

/** Makes a client of its own for another of the programme's services. Whatever it refuses fails with a `TransportError`. */
export function createHttpClientApi({
  baseURL = '',
  apimKey,
  authorizationToken,
  partner,
  timeout = 3000,
  contentType = 'application/json',
}: ClientSettings): RestClient {
  const client = new RestClient({
    timeout,
    headers: memberHeaders,
    async onRefused(refusal, repeat) {
      try {
        return await onMemberRefused(refusal, repeat);
      } catch (failure) {
        throw failure === refusal.response ? refusal : failure;
      }
    },
  });
  client.defaults.baseURL = baseURL;
  Object.assign(client.defaults.headers, {
    'Content-Type': contentType,
    ...(apimKey && { 'Ocp-Apim-Subscription-Key': apimKey }),
    ...(authorizationToken && { Authorization: authorizationToken }),
    ...(partner && { OriginApp: partner }),
  });
  return client;
}
