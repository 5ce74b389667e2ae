import { ApolloClient } from '@apollo/client';
import { forgetChanges } from '@zq-bc/ports';
import { Container } from '../container';
import { resetWithCustomer } from '../customerState';
import { EnvironmentService } from '../environment';
import { ApolloClientBuilderService } from './ApolloClientBuilderService';
import { getCurrentBaseUrl, setCurrentBaseUrl } from './baseUrl';
import { apolloErrorsLink } from './links/apolloErrorsLink';
import { appendTokenLink } from './links/appendTokenLink';
import { cleanTypenameApolloLink } from './links/cleanTypenameApolloLink';
import { logRequestLink } from './links/logRequestLink';
import { networkErrorsLink } from './links/networkErrorsLink';
import { retokenLink } from './links/retokenLink';
import { sensediaAppendTokenLink } from './links/sensediaAppendTokenLink';
import { sessionIdLink } from './links/sessionIdLink';
import { useApiGatewayLink } from './links/useApiGatewayLink';
import { forgetAnswers } from './operations';

/** Requests run through the links from first to last, answers and failures from last to first. */
const links = [
  useApiGatewayLink,
  cleanTypenameApolloLink,
  networkErrorsLink,
  apolloErrorsLink,
  sessionIdLink,
  retokenLink,
  appendTokenLink,
  sensediaAppendTokenLink,
  logRequestLink,
];

/** Puts a new client in the container. Whoever holds an earlier one keeps it. */
function configureApolloClient(): void {
  Container.set(ApolloClient, Container.get(ApolloClientBuilderService).build(getCurrentBaseUrl(), links));
  resetWithCustomer(forgetAnswers);
  resetWithCustomer(hasExpired => forgetChanges(hasExpired));
}

export function configureClients(): void {
  reconfigureClients(Container.get(EnvironmentService).getString('BASE_URL'));
}

/** Sends the requests of everything that is made from now on to another back end. */
export function reconfigureClients(url: string): void {
  setCurrentBaseUrl(url);
  configureApolloClient();
}
