import type { AcceleratorItem } from '@zq-bc-loyalty/business-impl/contracts';
import { Navigation } from '~/app/core/navigation';

/** Opens the products with which a member earns more points. */
export function openAccelerator(item: AcceleratorItem): void {
  const { id, type, title, subtitle, points, amountValue, validityEndDate, image, ...scope } = item;
  const { backgroundBlackFridayUrl, ...rest } = scope;
  Navigation.push('SearchResultsPageZolt', {
    ...rest,
    title: title ?? undefined,
    points: points ?? undefined,
    amountValue: amountValue ?? undefined,
    zoltAcceleratorId: type === 'category' ? null : id,
    isBlackFriday: Boolean(backgroundBlackFridayUrl),
    hideSearchBar: true,
    hideFiltersButton: true,
  });
}
