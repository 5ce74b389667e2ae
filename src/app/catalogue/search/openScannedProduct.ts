import { Navigation } from '~/app/core/navigation';
import { searchEvents } from './searchEvents';

/** The scanner needs this long to fade out. */
const FADE = 1000;

/** Opens the product whose barcode was read; its page tells how the search went. */
export function openScannedProduct(ean: number): void {
  setTimeout(() => {
    searchEvents.codeSearched();
    Navigation.push('ProductDetailPage', { ean });
  }, FADE);
}
