import { fontStack } from '@zq-bc/design-system';
import type { Palette } from './palettes';

/** Each weight is a font of its own, under the name that the assets give its file. */
const family = (name: string, medium = 'Medium') => ({
  regular: fontStack(`${name}-Regular`),
  medium: fontStack(`${name}-${medium}`),
  bold: fontStack(`${name}-Bold`),
});

const families = {
  Inter: family('Inter'),
  OpenSans: family('OpenSans', 'SemiBold'),
  RedHatDisplay: family('RedHatDisplay'),
};

/** Screens ask for several families by name. A brand writes all its texts in one. */
export function createFontFamily(text: Palette['text']) {
  const primary = families[text];
  return {
    Inter: primary,
    OpenSans: primary,
    RedHatDisplay: primary,
    primary,
    secondary: { medium: primary.medium },
    chatbot: { regular: primary.regular, bold: primary.bold },
    zolt: { highlight: primary.medium },
    store: { accessory: primary, primary, secondary: primary },
    benvira: { primary, secondary: primary },
  };
}
