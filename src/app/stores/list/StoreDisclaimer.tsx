/*
 * Draws one centred, secondary-style text from the store list's strings between two small
 * separators.
 */
import { VBox, VSeparator } from '~/app/components/layout';
import { BodySecondary } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';

export const StoreDisclaimer = () => (
  <VBox>
    <VSeparator small />
    <BodySecondary center>{Localized.strings.storesList.map.disclaimer}</BodySecondary>
    <VSeparator small />
  </VBox>
);
