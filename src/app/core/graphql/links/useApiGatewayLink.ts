import { Container } from '../../container';
import { EnvironmentService, FirestoreService } from '../../environment';
import { getCurrentBaseUrl } from '../baseUrl';
import { RequestCancelled } from '../RequestFailure';
import { preparingLink } from './preparingLink';

const COLLECTION = 'sensedia-api-gateway';

const environment = Container.get(EnvironmentService);
const documents = Container.get(FirestoreService);
const documentId = environment.getString('ENVIRONMENT');
const baseUrl = environment.getString('BASE_URL');
const brandDomain = `.${environment.getString('APP_NAME').toLowerCase()}.${environment.getString('BRAND_SITE_SUFFIX')}`;

let gateway: { enabled?: unknown } | undefined;
documents.listen(COLLECTION, documentId, snapshot => {
  gateway = snapshot.data();
});

/** The gateway stands before the brand's own site alone; a developer's own address is always reached directly. */
const canUseGateway = () => baseUrl.includes(brandDomain) && getCurrentBaseUrl() === baseUrl;

const readGateway = () =>
  documents.read(COLLECTION, documentId).catch(cause => {
    throw new RequestCancelled('Nobody says whether to take the gateway', { cause });
  });

/** Decides for each request whether it goes through the API gateway. */
export const useApiGatewayLink = preparingLink(async operation => {
  if (canUseGateway()) gateway ??= await readGateway();
  operation.setContext({ useApiGateway: canUseGateway() && gateway?.enabled === true });
});
