import { Localized } from '~/app/core/texts';
import { hues } from '~/app/core/theme';

const colors = { heat: hues.heat, blackfriday: hues.heat, cyberweek: hues.cyberweek };

const isKnown = (type?: string): type is keyof typeof colors => Boolean(type && Object.hasOwn(colors, type));

/** What the season's tag says, for the kinds of season that have one. */
export const getMechanicTag = (type?: string) =>
  isKnown(type)
    ? { ...Localized.strings.automationTestId.mechanicsBlackFriday[type], color: colors[type] }
    : undefined;
