import { openAddress } from '@zq-bc/ports';
import { Container } from '~/app/core/container';
import { EnvironmentService } from '~/app/core/environment';
import { Navigation, openAppLink } from '~/app/core/navigation';
import { code, filledText, or, record, text } from '~/platform/readers';

/** Where a banner may lead. Empty texts are fields that are not set. */
interface BannerTarget {
  collectionId: string;
  term: string;
  categoryId: string;
  sku: string;
  url: string;
}

/** What an ad of the banner template carries. */
export interface BannerFields extends BannerTarget {
  image: { uri: string; width: string; height: string };
  expiration: string;
  creativeId: string;
  /** What the picture shows, where the advertiser tells it. */
  altText: string;
}

const anyText = or(text, '');

export const bannerTarget = {
  collectionId: or(code, ''),
  term: anyText,
  categoryId: or(code, ''),
  sku: or(code, ''),
  url: anyText,
};

export const bannerFields = record<BannerFields>({
  ...bannerTarget,
  image: record({ uri: filledText, width: or(code, '328'), height: or(code, '100') }),
  expiration: anyText,
  creativeId: anyText,
  altText: anyText,
});

/** Opens the first thing that a banner names. */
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
    openAddress(url);
  }
}
