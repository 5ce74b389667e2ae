import { Container } from '../../container';
import { CrashlyticsService } from '../../logging';
import { preparingLink } from './preparingLink';

/** Leaves a line with the document's name for the next crash report. */
export const logRequestLink = preparingLink(({ query, operationName }) => {
  Container.get(CrashlyticsService).logApiCall(query.loc?.source.name ?? operationName);
});
