import { Localized } from '~/app/core/texts';

const colors = { heat: '#3BA4B7', blackfriday: '#3BA4B7', cyberweek: '#BE7DFF' };

const isKnown = (type?: string): type is keyof typeof colors => Boolean(type && Object.hasOwn(colors, type));

/** What the season's tag says, for the kinds of season that have one. */
export const getMechanicTag = (type?: string) =>
  isKnown(type)
    ? { ...Localized.strings.automationTestId.mechanicsBlackFriday[type], color: colors[type] }
    : undefined;
