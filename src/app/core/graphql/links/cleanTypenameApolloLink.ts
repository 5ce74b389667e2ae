import { omitDeep } from '../omitDeep';
import { preparingLink } from './preparingLink';

/** Records that came from the back end may go back as variables; their type names may not. */
export const cleanTypenameApolloLink = preparingLink(operation => {
  operation.variables = omitDeep(operation.variables, '__typename');
});
