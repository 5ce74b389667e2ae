import type { AcceleratorItem, AcceleratorsNavigation } from '@zq-bc-loyalty/business-impl/contracts';
import { Navigation } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';

export class AcceleratorsNavigationImpl implements AcceleratorsNavigation {
  navigateToAccelerators(item: AcceleratorItem): void {
    console.log('AcceleratorsNavigation', item);
    try {
      const { type, id, backgroundBlackFridayUrl, ...filters } = item;
      const params = {
        ...filters,
        zoltAcceleratorId: type === 'category' ? null : id,
        hideSearchBar: true,
        hideFiltersButton: true,
        isBlackFriday: Boolean(backgroundBlackFridayUrl),
        hideBrand: true,
      };
      const { title: text } = Localized.strings.zolt.search_results;
      Navigation.navigate('SearchResultsPageZolt', { ...params, topBar: { title: { text } } });
    } catch (error) {
      console.log('AcceleratorsNavigation', error);
    }
  }
}
