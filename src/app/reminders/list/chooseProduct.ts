import { Navigation } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';

/** A reminder begins with its product, which the customer picks in the search. */
export function chooseProduct(): void {
  Navigation.showModal('SearchResultsPage', {
    hidePrice: true,
    onTapGoToReminder: true,
    searchPlaceholder: Localized.strings.reminder.search.placeholder,
    zoltAcceleratorId: null,
  });
}
