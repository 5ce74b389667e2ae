import { formatDecimal } from '~/app/core/format';
import { Localized } from '~/app/core/texts';

/** "1 dose", "1,5 doses" */
export const dosesText = (dose: number): string =>
  `${formatDecimal(dose)} ${Localized.strings.adherence.homeAdherence.dosage(dose)}`;
