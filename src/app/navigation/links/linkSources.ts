import { Linking } from 'react-native';
import { Container } from '~/app/core/container';
import { EnvironmentService } from '~/app/core/environment';
import { onAppLink } from '~/app/core/navigation';
import { resolveLink } from '~/platform/attribution';
import { verifyIsUrlSite } from './verifyIsUrlSite';

const environment = Container.get(EnvironmentService);
const linkBase = `https://${environment.getString('DEEPLINK_URL_NAME')}${environment.getString('DEEPLINK_PATH_PREFIX')}`;
const homeLink = `${linkBase}home`;
const siteName = environment.getString('DEEPLINK_URL_NAME_SITE');

const attributionBase = `https://${environment.getString('DEEPLINK_APPSFLYER_URL')}`;

/** A link that starts the app keeps its first screen waiting. */
const TIME_LIMIT = 5_000;

/** What the app's own links begin with. */
export const linkPrefixes = [
  `${environment.getString('DEEPLINK_SCHEMA')}://`,
  linkBase,
  attributionBase,
  `${environment.getString('DEEPLINK_APPSFLYER_SCHEMA')}://`,
];

/** An attribution link names its page, or the service knows which one it stands for. */
async function resolve(link: string): Promise<string> {
  return (link.startsWith(attributionBase) && (await resolveLink(link, TIME_LIMIT))) || link;
}

/** Only addresses of the brand's site need translating; the resolver would send others back here for ever. */
async function toAppLink(given: string): Promise<string | undefined> {
  const link = await resolve(given);
  const isSiteLink = link.includes(siteName) && !linkPrefixes.some(prefix => link.startsWith(prefix));
  return isSiteLink ? verifyIsUrlSite(link, linkBase, homeLink, siteName) : link;
}

/** The link that started the app. */
export async function getInitialLink(): Promise<string | undefined> {
  const link = await Linking.getInitialURL();
  return link ? toAppLink(link) : undefined;
}

/** Reports links that come while the app runs, from outside or from one of its own screens. */
export function onLink(listener: (link: string) => void): () => void {
  const open = async (url: string) => {
    const link = await toAppLink(url);
    if (link) listener(link);
  };
  const subscription = Linking.addEventListener('url', ({ url }) => open(url));
  const stop = onAppLink(open);
  return () => {
    subscription.remove();
    stop();
  };
}
