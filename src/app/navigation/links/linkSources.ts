import { windowsAtRest } from '@zq-bc/design-system';
import { Linking } from 'react-native';
import { Container } from '~/app/core/container';
import { EnvironmentService } from '~/app/core/environment';
import { captureException } from '~/app/core/logging';
import { Navigation, onAppLink } from '~/app/core/navigation';
import { resolveLink } from '~/platform/attribution';
import { openBrowserTab } from '~/platform/browserTab';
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

/** An address of the brand's site, which needs translating; the resolver would send others back here for ever. */
const isSiteLink = (link: string) =>
  link.includes(siteName) && !linkPrefixes.some(prefix => link.startsWith(prefix));

const isFrontPage = (link: string) => /^https?:\/\/[^/]+\/?$/.test(link);

/**
 * The app's own link for an address of the brand's site. What only the site has, such as its privacy policy, opens in the
 * browser and leaves the open pages as they are.
 */
async function translate(link: string): Promise<string | undefined> {
  if (!isSiteLink(link)) return link;
  const page = await verifyIsUrlSite(link, linkBase, isFrontPage(link) ? homeLink : link, siteName);
  if (page !== link) return page;
  // Nothing can lie over an app that is still starting, nor over the window that the link stood in.
  const open = () => windowsAtRest().then(() => openBrowserTab(link));
  Navigation.whenReady(() => void open().catch(captureException));
  return undefined;
}

/** The link that started the app. */
export async function getInitialLink(): Promise<string | undefined> {
  const given = await Linking.getInitialURL();
  return given ? translate(await resolve(given)) : undefined;
}

/** Reports links that come while the app runs, from outside or from one of its own screens. */
export function onLink(listener: (link: string) => void): () => void {
  const open = async (given: string) => {
    const link = await translate(await resolve(given));
    if (link) listener(link);
  };
  const subscription = Linking.addEventListener('url', ({ url }) => open(url));
  const stop = onAppLink(open);
  return () => {
    subscription.remove();
    stop();
  };
}
