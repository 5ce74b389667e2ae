import { Linking } from 'react-native';
import { Container } from '~/app/core/container';
import { EnvironmentService } from '~/app/core/environment';
import { onAppLink } from '~/app/core/navigation';
import { verifyIsUrlSite } from './verifyIsUrlSite';

const environment = Container.get(EnvironmentService);
const linkBase = `https://${environment.getString('DEEPLINK_URL_NAME')}${environment.getString('DEEPLINK_PATH_PREFIX')}`;
const homeLink = `${linkBase}home`;
const siteName = environment.getString('DEEPLINK_URL_NAME_SITE');

/** What the app's own links begin with. */
export const linkPrefixes = [
  `${environment.getString('DEEPLINK_SCHEMA')}://`,
  linkBase,
  `https://${environment.getString('DEEPLINK_APPSFLYER_URL')}`,
  `${environment.getString('DEEPLINK_APPSFLYER_SCHEMA')}://`,
];

/** Only addresses of the brand's site need translating; the resolver would send others back here for ever. */
async function toAppLink(link: string): Promise<string | undefined> {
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
