import { ApolloLink } from '@apollo/client';
import { tap } from 'rxjs';
import { Container } from '../../container';
import { getBenefitCartToken, UserProvider } from '../../session';
import { AnswerUnheard, RequestCancelled } from '../RequestFailure';
import { mentionsToken, toKey } from '../toKey';
import { addHeaders } from './preparingLink';

/**
 * Fills in the tokens that a request names; the cart's and the laboratory programme's are always the session's own.
 * An answer that comes when its customer is gone is dropped.
 */
export const appendTokenLink = new ApolloLink((operation, forward) => {
  const session = Container.get(UserProvider);
  const customer = session.getCustomerId();
  const key = toKey(operation);
  const changesCart = operation.operationType === 'mutation' && key.includes('"cartToken');
  const isPersonal = customer !== undefined && (mentionsToken(key) || changesCart);
  appendTokens(operation, key, session);
  return forward(operation).pipe(
    tap(({ errors }) => {
      if (!isPersonal || session.getCustomerId() === customer) return;
      const Dropped = errors?.length ? RequestCancelled : AnswerUnheard;
      throw new Dropped('The customer has logged out');
    }),
  );
});

function appendTokens(operation: ApolloLink.Operation, key: string, session: UserProvider): void {
  const token = session.getToken();
  const { cartToken = null, pbmToken } = session.getTokenData() ?? {};
  const variables = { ...operation.variables };

  if (mentionsToken(key) && operation.operationName !== 'Login') variables.token ||= token;
  if (key.includes('cartToken')) variables.cartToken = cartToken;
  if (key.includes('pbmToken')) variables.pbmToken = pbmToken;
  operation.variables = variables;

  const benefitCartToken = getBenefitCartToken();
  if (token && benefitCartToken) addHeaders(operation, { 'x-benvira-session': benefitCartToken });
}
