import { DeviceEventEmitter } from 'react-native';
import { findSiteRoute } from './findSiteRoute';

/** The platform's event for a link that comes in while the app runs. */
const INCOMING_LINK = 'url';

/**
 * Turns an address of the brand's web site into a link of the app. Any other link goes back to the platform as a new
 * incoming one, and the answer is nothing.
 */
export async function verifyIsUrlSite(
  link: string,
  appLinkBase: string,
  fallback: string,
  siteName: string,
): Promise<string | undefined> {
  if (!link.includes(siteName)) {
    DeviceEventEmitter.emit(INCOMING_LINK, { url: link });
    return undefined;
  }
  const [address = '', ...query] = link.split('?');
  const [key, value = ''] = query.join('?').split('=');
  const sitePath = address.split(`${siteName}/`)[1];

  if (sitePath?.includes('campanhas/')) return `${appLinkBase}hotpage?url=/${sitePath}`;
  if (key === 'w') return `${appLinkBase}searchresults?term=${value}`;
  if (!sitePath) return fallback;

  const route = await findSiteRoute(sitePath);
  if (route?.type === 'product') return `${appLinkBase}product?sku=${route.sku ?? ''}`;
  if (route?.type === 'category') return `${appLinkBase}searchresults?categoryId=${route.id ?? ''}`;
  if (route?.type === 'collection') return `${appLinkBase}collection?id=${route.id ?? ''}`;
  return fallback;
}
