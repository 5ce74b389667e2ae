import { Container } from '~/app/core/container';
import { EnvironmentService } from '~/app/core/environment';

interface SiteRoute {
  type?: string;
  sku?: string | number;
  id?: string | number;
  url?: string;
}

/** A link that starts the app keeps its first screen waiting. */
const TIME_LIMIT = 5_000;
const query = 'query getRoutes($url: String!) { routes(url: $url) { sku type url id } }';

/** Asks the brand's site what one of its addresses shows. Nothing when it doesn't answer or doesn't know. */
export async function findSiteRoute(url: string): Promise<SiteRoute | undefined> {
  try {
    const answer = await fetch(Container.get(EnvironmentService).getString('SITE_GRAPHQL_URL'), {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify({ operationName: 'getRoutes', query, variables: { url } }),
      signal: AbortSignal.timeout(TIME_LIMIT),
    });
    return (await answer.json()).data.routes ?? undefined;
  } catch {
    return undefined;
  }
}
