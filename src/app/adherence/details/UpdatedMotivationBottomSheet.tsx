import { Localized } from '~/app/core/texts';
import { HomeSheet } from '../sheet/HomeSheet';

/** Says that the medicine has another care. */
export function UpdatedMotivationBottomSheet() {
  const { title, closeButton } = Localized.strings.adherence.bottomSheets.updateMotive;
  return <HomeSheet title={title} closeButton={closeButton} />;
}
