import { flag } from '~/platform/readers';
import { Container } from '../../container';
import { type DocumentSnapshot, EnvironmentService, FirestoreService } from '../../environment';
import { getCurrentBaseUrl } from '../baseUrl';
import { RequestCancelled } from '../RequestFailure';
import { preparingLink } from './preparingLink';

const COLLECTION = 'sensedia-api-gateway';

const environment = Container.get(EnvironmentService);
const documents = Container.get(FirestoreService);
const documentId = environment.getString('ENVIRONMENT');
const baseUrl = environment.getString('BASE_URL');
const brandDomain = `.${environment.getString('APP_NAME').toLowerCase()}.${environment.getString('BRAND_SITE_SUFFIX')}`;

const readEnabled = (document: DocumentSnapshot) => document.get('enabled', flag) ?? false;

let isEnabled: boolean | undefined;
documents.listen(COLLECTION, documentId, snapshot => {
  isEnabled = readEnabled(snapshot);
});

/** The gateway stands before the brand's own site alone; a developer's own address is always reached directly. */
const canUseGateway = () => baseUrl.includes(brandDomain) && getCurrentBaseUrl() === baseUrl;

const readGateway = () =>
  documents.get(COLLECTION, documentId).then(readEnabled, cause => {
    throw new RequestCancelled('Nobody says whether to take the gateway', { cause });
  });

/** Decides for each request whether it goes through the API gateway. */
export const useApiGatewayLink = preparingLink(async operation => {
  if (canUseGateway()) isEnabled ??= await readGateway();
  operation.setContext({ useApiGateway: canUseGateway() && isEnabled });
});
