import { Linking } from 'react-native';
import { Container } from '~/app/core/container';
import { EnvironmentService } from '~/app/core/environment';
import { captureException } from '~/app/core/logging';
import { Navigation, openAppLink } from '~/app/core/navigation';

/** What an ad of the banner template carries. Empty texts are fields that are not set. */
export interface BannerFields {
  image: { uri: string; width: string; height: string };
  collectionId: string;
  term: string;
  categoryId: string;
  sku: string;
  url: string;
  expiration: string;
  creativeId: string;
}

/** Opens the first thing that a banner names. */
type BannerTarget = Pick<BannerFields, 'collectionId' | 'term' | 'categoryId' | 'sku' | 'url'>;

export function openBanner({
  collectionId,
  term,
  categoryId,
  sku,
  url,
  expiration,
}: BannerTarget & { expiration?: string }): void {
  if (collectionId) {
    Navigation.navigate('CollectionPage', { collectionId: Number(collectionId), expiration });
  } else if (term) {
    Navigation.navigate('SearchResultsPage', { categoryId: null, campaignId: null, term, expiration });
  } else if (categoryId) {
    const params = { categoryId: Number(categoryId), campaignId: null, term: null, expiration };
    Navigation.navigate('SearchResultsPage', params);
  } else if (sku) {
    Navigation.navigate('ProductDetailPage', { sku: Number(sku), skuString: sku, expiration });
  } else if (url.includes(Container.get(EnvironmentService).getString('DEEPLINK_URL_NAME'))) {
    void openAppLink(url);
  } else if (url) {
    Linking.openURL(url).catch(captureException);
  }
}
